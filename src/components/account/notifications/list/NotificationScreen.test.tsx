/*
 * Runs the notification screen against entries put in the device's storage, and checks what it
 * opens, what it stores and what it shows when there are none.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ports } from '@/helpers/ports';
import { storage } from '@/platform/storage';
import { showTo } from '../../../../../jest/showScreen';
import { NotificationScreen } from './NotificationScreen';

const mobile = '9700000731';
const sent = (title: string, screenName: string) => ({
  _id: title,
  isActive: true,
  notificatio_details: {
    push_notification_content: JSON.stringify({
      title,
      message: '',
      cta: { actionLink: `vudovuderovozi://${screenName}` },
    }),
  },
});

test('a notification that is followed opens its screen, and alone counts as read', async () => {
  const pushTheView = jest.fn();
  ports.linkRouter = { pushTheView, handleOpenURL: (link) => ({ routeName: link.split('//')[1] }) };
  const entries = [sent('At your door', 'Medicine'), sent('Your report', 'Test')];
  await showTo(mobile, NotificationScreen, undefined, { allNotification: JSON.stringify(entries) });
  await fireEvent.press(await screen.findByText('GO TO TESTS'));
  expect(pushTheView).toHaveBeenCalledWith(expect.objectContaining({ routeName: 'Test' }));
  const stored = async () =>
    (JSON.parse((await storage.get('allNotification'))!) as typeof entries).map(({ isActive }) => isActive);
  // The write may finish after the press has returned, hence the waiting. The first entry has to
  // stay unread.
  await waitFor(async () => expect(await stored()).toEqual([true, false]));
  // Put back, since `ports` is shared by the tests of this file.
  ports.linkRouter = undefined;
});

test('without any it says so', async () => {
  await showTo(mobile, NotificationScreen);
  expect(await screen.findByText('No\u00a0notifications\u00a0available')).toBeOnTheScreen();
});
