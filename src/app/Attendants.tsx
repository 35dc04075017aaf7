import { useEffect, useState } from 'react';
// What tells that the network is gone must be here by then.
import '@/components/ui/AlertLayer';
import '@/components/ui/NoInterNetPopup';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { InAppUpdate } from '@/platform/inAppUpdate';
import { NetworkLog } from './NetworkLog';
import { startObservers } from './startObservers';
import { BackInFront } from './startup/BackInFront';
import { RemoteConfigInBackground } from './startup/remoteConfig';
import { RestartPrompt } from './updates/RestartPrompt';
import { ScriptUpdates } from './updates/ScriptUpdates';

/** What goes along with every screen: observers, updates and, for testers, the list of requests. */
export default function Attendants() {
  const [isUpdateInstalled, setIsUpdateInstalled] = useState(false);
  useEffect(() => {
    startObservers();
    return InAppUpdate.onInstalled(() => setIsUpdateInstalled(true));
  }, []);

  return (
    <>
      {AppConfig.APP_ENV !== AppEnv.PROD && <NetworkLog />}
      <RemoteConfigInBackground />
      <BackInFront />
      <ScriptUpdates />
      <RestartPrompt visible={isUpdateInstalled} />
    </>
  );
}
