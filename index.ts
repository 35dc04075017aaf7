import { registerRootComponent } from 'expo';
import { AppRoot } from '@/app/AppRoot';
import { registerFonts } from '@/components/ui/fonts';
import { keepLaunchScreen } from '@/platform/launchScreen';
import { setBackgroundHandler } from '@/platform/push';

keepLaunchScreen();
void registerFonts();

setBackgroundHandler(async ({ data }) => {
  if (data?.type !== 'call_start') return;
  const { updateCallKitNotificationReceivedStatus } = await import('@/helpers/callStatus');
  updateCallKitNotificationReceivedStatus(data.appointmentId);
});

registerRootComponent(AppRoot);
