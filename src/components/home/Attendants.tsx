/*
 * Runs home's background hooks and renders the notification listener and the update popup. It has
 * to be mounted below a provider of HomeContext, because useHome throws without one.
 */
import { usePaymentNews } from '@/components/shared/payment/usePaymentNews';
import { UpdateAppPopup } from '@/components/shared/homePages/UpdateAppPopup';
import { useCallToken } from '@/components/shared/homePages/useCallToken';
import { useDeprecatedVersion } from '@/components/shared/homePages/useDeprecatedVersion';
import { useHome } from './HomeContext';
import { usePatientChange } from './loads/usePatientChange';
import { useReorder } from './programmes/useReorder';
import { NotificationListener } from './pushMessages/NotificationListener';

/** Everything that runs beside home once its first screenful shows. */
export function Attendants() {
  // This hook and the next three hand nothing back here: they are called for their effects, so
  // mounting this component is what starts them.
  usePatientChange(useHome());
  useCallToken();
  useReorder();
  usePaymentNews();
  const depricatedAppData = useDeprecatedVersion();
  return (
    <>
      <NotificationListener />
      <UpdateAppPopup depricatedAppData={depricatedAppData} />
    </>
  );
}
