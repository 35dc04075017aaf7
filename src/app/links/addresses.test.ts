/*
 * Plays the notifications and addresses that a phone would deliver, and checks which of them count
 * as links to follow.
 */
import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';
import { initialAddress, onAddress } from './addresses';

// The spies sit on shared modules, so without this the answers of one test would reach the next.
afterEach(() => jest.restoreAllMocks());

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

test('a file shared into the application leaves open what is open', async () => {
  const listen = jest.spyOn(Linking, 'addEventListener');
  const heard = jest.fn();
  onAddress(heard);
  // The listener that `onAddress` registered, taken from the spy so that addresses can be sent to
  // it by hand.
  const tell = listen.mock.lastCall![1];
  tell({ url: 'vudovuderovozi://expo-sharing' });
  tell({ url: 'vudovuderovozi://consult' });
  // Comparing the whole list of calls also proves that the shared file's address was not passed
  // on.
  expect(heard.mock.calls).toEqual([['vudovuderovozi://consult']]);
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('vudovuderovozi://expo-sharing');
  expect(await initialAddress()).toBeNull();
});
