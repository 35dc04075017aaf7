import '@/common/builtins';
import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { AppRoot } from '@/app/AppRoot';
import { fetchHome } from '@/app/startup/fetchHome';
import { registerFonts } from '@/components/ui/fonts';
import { keepLaunchScreen } from '@/platform/launchScreen';
import type { CallNotice } from '@/platform/callScreen/types';
import { setBackgroundHandler } from '@/platform/push';
import { fetchForTapsFirst } from '@/platform/scripts';

// Warnings stand in the console; over the screens they would be in the way of testers.
LogBox.ignoreAllLogs();
fetchForTapsFirst();
keepLaunchScreen();
void registerFonts();
// Whoever opens home asks for it again, and learns of a failure.
fetchHome().catch(() => {});

setBackgroundHandler(async ({ data }) => {
  if (data?.type !== 'call_start' || !data.appointmentId) return;
  const { calls } = await import('@/app/startup/later');
  await (await calls()).ringBehindOthers(data as CallNotice);
});

require('./licences/bundled.txt');

registerRootComponent(AppRoot);
