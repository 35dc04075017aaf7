import * as Notifications from 'expo-notifications';
import { onSignOut } from '@/common/session';

Notifications.setNotificationHandler({
  handleNotification: async ({ request: { trigger } }) => {
    // While the application is in front it answers the operator's messages itself.
    const isOurs = !(trigger && 'type' in trigger && trigger.type === 'push');
    return {
      shouldShowBanner: isOurs,
      shouldShowList: isOurs,
      shouldPlaySound: isOurs,
      shouldSetBadge: false,
    };
  },
});

// Notifications tell of doctors, orders and reports: the next user of the phone must not read them.
onSignOut(() => Notifications.dismissAllNotificationsAsync());

const CHANNEL = 'default';

/** Android shows the operator's messages in it too: with no banner, where it does not stand from the start. */
const channel = Notifications.setNotificationChannelAsync(CHANNEL, {
  name: 'General',
  importance: Notifications.AndroidImportance.HIGH,
});

/** Shows a notification of the application itself; the returned function takes it away. */
export async function notify(title: string, body: string, data?: Record<string, string>) {
  await channel;
  const id = await Notifications.scheduleNotificationAsync({
    content: { title, body, data },
    trigger: { channelId: CHANNEL },
  });
  return () => void Notifications.dismissNotificationAsync(id);
}
