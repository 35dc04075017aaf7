import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { GET_NOTIFICATION_SETTINGS } from '@/graphql/documents/account/notificationSettings';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { NotificationSettings } from './NotificationSettings';

afterEach(() => jest.restoreAllMocks());

const leave = () => fireEvent.press(screen.getByTestId('button-logoOrBAck'));

async function savedFor(mobile: string, patient: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({ query: GET_NOTIFICATION_SETTINGS, variables: { patient } });
  return data.getPatientNotificationSettings?.notificationSettings;
}

test('settings that could not be loaded are never saved over', async () => {
  const mobile = '9700300002';
  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const recover = disturb('getPatientNotificationSettings', 'noConnection');
  const family = await showTo(mobile, NotificationSettings);
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  screen.getByText('Payment Notifications');
  expect(screen.queryByRole('switch')).toBeNull();
  const [{ id }] = await family();
  await leave();
  recover();
  expect(await savedFor(mobile, id)).toBeNull();
});

test('leaving saves the settings', async () => {
  const mobile = '9700300003';
  const family = await showTo(mobile, NotificationSettings);
  const [{ id }] = await family();
  await fireEvent.press(await screen.findByRole('switch', { name: 'Payment Notifications' }));
  await leave();
  await waitFor(async () =>
    expect(await savedFor(mobile, id)).toMatchObject({
      paymentNotification: true,
      playNotificationSound: false,
    }),
  );
});
