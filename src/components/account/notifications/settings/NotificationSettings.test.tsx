/*
 * Runs the settings screen for a signed-in test family and then asks the back end what it holds
 * for the patient. A failed load, a changed switch and the hardware back key are each played
 * through to the point where the screen is left. Each test signs in with its own mobile number, so
 * settings saved by one do not show up in another.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, DeviceEventEmitter } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { GET_NOTIFICATION_SETTINGS } from '@/graphql/documents/account/notificationSettings';
import { subscribe } from '@/platform/bus';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { NotificationSettings } from './NotificationSettings';

afterEach(() => jest.restoreAllMocks());

const isLoaded = () => waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
const leave = () => fireEvent.press(screen.getByTestId('button-logoOrBAck'));

/**
 * Asks with a client from a separate sign-in, so the answer does not come from the screen's own
 * state.
 */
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
  // The query has to work again before savedFor, which sends the same one.
  recover();
  expect(await savedFor(mobile, id)).toBeNull();
});

test('leaving saves the settings', async () => {
  const mobile = '9700300003';
  const family = await showTo(mobile, NotificationSettings);
  const [{ id }] = await family();
  // Toggling does nothing until the settings are loaded, so an earlier press would leave nothing
  // to find below.
  await isLoaded();
  await fireEvent.press(screen.getByRole('switch', { name: 'Payment Notifications' }));
  await leave();
  await waitFor(async () =>
    expect(await savedFor(mobile, id)).toMatchObject({
      paymentNotification: true,
      playNotificationSound: false,
    }),
  );
});

test('only the second press of the back key leaves', async () => {
  const left = jest.fn();
  const stop = subscribe(PubSubTypes.Back, left);
  await showTo('9700390000', NotificationSettings);
  const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await pressBack();
  await isLoaded();
  expect(left).not.toHaveBeenCalled();
  await pressBack();
  await waitFor(() => expect(left).toHaveBeenCalledTimes(1));
  stop();
});
