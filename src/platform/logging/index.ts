import { Dimensions } from 'react-native';
import { onSignOut } from '@/common/session';
import { crashReporting } from '@/platform/crashReporting';
import { isTablet } from '@/platform/device/installation';
import { maskSecrets } from '@/platform/localServices/maskSecrets';
import { osName } from '@/platform/os';
import { storage } from '@/platform/storage';

const screen = Dimensions.get('screen');
// Reports go by the first number of a run, also after a sign-out; the log lines stay with their user.
let reportUserId = '';
onSignOut(crashReporting.forgetUser);

async function identify() {
  reportUserId ||= (await storage.get('phoneNumber')) ?? '';
  return reportUserId;
}

// One report after the other, so that each carries its own issue id.
let lastReport: Promise<void> = Promise.resolve();

/** Why something failed. Calls that record their failures themselves wrap the reason. */
export const reasonOf = (failure: unknown) => (failure as { error?: unknown } | null)?.error ?? failure;

/** Records a failure with the crash-reporting service. Never fails itself. */
export function CommonBugFender(issueId: string, error: unknown): Promise<void> {
  lastReport = lastReport.then(async () => {
    try {
      await crashReporting.setUserId(await identify());
      await crashReporting.setKey('issueId', issueId);
      await crashReporting.log(issueId);
      await crashReporting.recordError(reasonOf(error));
      await crashReporting.setKey('issueId', '');
    } catch {
      // What records failures must not cause one.
    }
  });
  return lastReport;
}

/** Adds a line that travels with the next report. */
export async function CommonLogEvent(tag: string, detail: unknown): Promise<void> {
  try {
    void crashReporting.setUserId(await identify());
    await crashReporting.log(`${tag} - ${JSON.stringify(detail, maskSecrets)}`);
  } catch {
    // A log line that cannot be written must not disturb the caller.
  }
}

export const setBugFenderLog = CommonLogEvent;

export const isIos = () => osName === 'ios';
export const isAndroid = () => osName === 'android';
export const isIphone5s = () => screen.height === 568;
export const DeviceHelper = () => ({
  isIphoneX: () => isIos() && !isTablet && (screen.height >= 812 || screen.width >= 812),
});
