import { useEffect, useState } from 'react';
// Imported here so that the notice "no connection" has been fetched before the network goes.
import '@/components/ui/AlertLayer';
import '@/components/ui/NoInterNetPopup';
import { IncomingCall } from '@/components/consultations/room/incoming/IncomingCall';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { InAppUpdate } from '@/platform/inAppUpdate';
import { PageDrawer } from '@/platform/pdf/PageDrawer';
import { onChangedElsewhere } from '@/platform/storage';
import { NetworkLog } from './NetworkLog';
import { startObservers } from './startObservers';
import { BackInFront } from './startup/BackInFront';
import { RemoteConfigInBackground } from './startup/remoteConfig';
import { StorageKeys } from '@/common/storageKeys';
import { RestartPrompt } from './updates/RestartPrompt';
import { ScriptUpdates } from './updates/ScriptUpdates';

/** What goes along with every screen: observers, updates and, for testers, the list of requests. */
export default function Attendants() {
  const [isUpdateInstalled, setIsUpdateInstalled] = useState(false);
  useEffect(() => {
    startObservers();
    return InAppUpdate.onInstalled(() => setIsUpdateInstalled(true));
  }, []);
  // Somebody signed in or out in another tab: nothing of the last user may stay, not even where they were.
  useEffect(() => onChangedElsewhere(StorageKeys.userLoggedIn, () => window.location.replace('/')), []);

  return (
    <>
      {AppConfig.APP_ENV !== AppEnv.PROD && <NetworkLog />}
      <RemoteConfigInBackground />
      <BackInFront />
      <IncomingCall />
      <PageDrawer />
      <ScriptUpdates />
      <RestartPrompt visible={isUpdateInstalled} />
    </>
  );
}
