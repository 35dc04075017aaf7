/*
 * Starts looking for script updates once, when the component mounts, and keeps what they report in
 * one piece of state for `CodePushInfoUi`. Status and progress arrive through separate callbacks;
 * both pass through `show`, which drops them in production, so the state stays empty there.
 */
import { useEffect, useState } from 'react';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { target } from '@/platform/os';
import { startUpdates } from '@/platform/updates';
import { CodePushInfoUi, type CodePushInfo } from './CodePushInfoUi';

const { CODE_PUSH_DEPLOYMENT_KEY_ANDROID, CODE_PUSH_DEPLOYMENT_KEY_IOS } = AppConfig.Configuration;
const isSilent = AppConfig.APP_ENV === AppEnv.PROD;

/** Looks for script updates on every resume. Outside production it shows what they are doing. */
export function ScriptUpdates() {
  const [codePushInfo, setCodePushInfo] = useState<CodePushInfo>({});
  useEffect(() => {
    const show = (part: CodePushInfo) => {
      // Merged over the last state, because each report carries only its own part: a new progress
      // must not wipe out the status.
      if (!isSilent) setCodePushInfo((info) => ({ ...info, ...part }));
    };
    // What `startUpdates` returns is handed to React as the cleanup of this effect.
    return startUpdates({
      deploymentKey: target === 'android' ? CODE_PUSH_DEPLOYMENT_KEY_ANDROID : CODE_PUSH_DEPLOYMENT_KEY_IOS,
      asksFirst: !isSilent,
      onStatus: (syncStatus) => show({ syncStatus }),
      onProgress: (downloadProgress) => show({ downloadProgress }),
    });
  }, []);
  return <CodePushInfoUi codePushInfo={codePushInfo} />;
}
