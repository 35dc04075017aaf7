import * as Notifications from 'expo-notifications';
import { initialAddress } from './addresses';

test('a tapped notification opens the application with its link, once', async () => {
  const link = 'vudovuderovozi://helpchatscreen?480101';
  const request = {
    identifier: 'answer-1',
    content: { title: 'Help', body: 'Your enquiry 480101 has an answer.', data: { link } },
    trigger: null,
  };
  jest
    .spyOn(Notifications, 'getLastNotificationResponse')
    .mockReturnValue({ notification: { request } } as unknown as Notifications.NotificationResponse);
  expect(await initialAddress()).toBe(link);
  // Some phones hand it out again when the application is started by its own symbol.
  expect(await initialAddress()).toBeNull();
});
