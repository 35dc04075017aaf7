import { NotificationListener } from '@/components/consultations/notifications/NotificationListener';
import { useHome } from './HomeContext';
import { useCallToken } from './loads/useCallToken';
import { useDeprecatedVersion } from './loads/useDeprecatedVersion';
import { usePatientChange } from './loads/usePatientChange';
import { useReorder } from './programmes/useReorder';
import { WhatWaits } from './sections/WhatWaits';
import { UpdateAppPopup } from './widgets/UpdateAppPopup';

/** What goes on beside the page, once its first sight stands. */
export function Attendants() {
  usePatientChange(useHome());
  useCallToken();
  useReorder();
  const depricatedAppData = useDeprecatedVersion();
  return (
    <>
      <WhatWaits />
      <NotificationListener />
      <UpdateAppPopup depricatedAppData={depricatedAppData} />
    </>
  );
}
