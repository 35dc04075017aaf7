/*
 * Tests the account page on two points: how the back key differs from the arrow in the header, and
 * what is left on the device and in memory after signing out. Both tests show the page for a given
 * number, wait for the profile's name and then act on it. Navigation is checked through the
 * messages published on the bus.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { useAppCommonData } from '@/providers/AppCommonData';
import { Text } from '@/components/ui/Text';
import { cleverTap } from '@/platform/analytics';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { setRewardId } from '@/store/referralProgram/slice';
import { store } from '@/store/store';
import { disturb, showTo } from '../../../../jest/showScreen';
import { MyAccount } from './MyAccount';
import { keysOnDevice } from '../../../../jest/keysOnDevice';

/**
 * Collects the navigation requests of the whole file and is not emptied between tests. The
 * sign-out test expects exactly one entry, so a test before it that navigates would break it.
 */
const asked: unknown[] = [];
subscribe(PubSubTypes.Navigation, (request) => asked.push(request));

/**
 * Puts the page next to a text that fills and reads two lists of the shared app data. A press
 * stores one entry in each, so the text shows 1 + 1 = 2, and 0 once both have been cleared.
 */
function Shown() {
  const { isUHID, setisUHID, allNotifications, setAllNotifications } = useAppCommonData();
  return (
    <>
      <MyAccount />
      <Text
        testID="held"
        onPress={() => {
          setisUHID(['A']);
          setAllNotifications([{ _id: '1' }]);
        }}
      >
        {isUHID.length + allNotifications.length}
      </Text>
    </>
  );
}

test('the back key leaves the page once, and is no tap on the arrow of the header', async () => {
  const left = jest.fn();
  const stop = subscribe(PubSubTypes.Back, left);
  const event = jest.spyOn(cleverTap, 'event');
  await showTo('9700300006', MyAccount);
  await screen.findByText('Asha Rao');
  // Emits the event by which React Native announces the back key of the device.
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(left).toHaveBeenCalledTimes(1);
  expect(event).not.toHaveBeenCalledWith('Homepage logo Clicked', expect.anything());
  await fireEvent.press(screen.getByTestId('button-logoOrBAck'));
  expect(event).toHaveBeenCalledWith('Homepage logo Clicked', expect.anything());
  // Ends the subscription, so that later tests no longer reach this mock.
  stop();
});

test('whoever signs out leaves nothing behind, also when the back end cannot be told', async () => {
  await showTo('9700300005', Shown);
  await screen.findByText('Asha Rao');
  await fireEvent.press(screen.getByTestId('held'));
  expect(screen.getByTestId('held')).toHaveTextContent('2');
  // Puts something into the store and into storage first, so that the checks for emptiness below
  // have something to prove.
  store.dispatch(setRewardId('reward'));
  await storage.set('allNotification', '[]');

  // Makes the call that removes the device token fail for lack of a connection until reconnect is
  // called.
  const reconnect = disturb('deleteDeviceToken', 'noConnection');
  await fireEvent.press(screen.getByTestId('button-Logout'));
  await fireEvent.press(screen.getByTestId('button-CONFIRM'));
  // Signing out is asynchronous; the request to reset to Login is the sign that it has got far
  // enough for the checks below.
  await waitFor(() => expect(asked).toEqual([{ name: 'Login', isReset: true }]));
  reconnect();
  expect(await keysOnDevice()).toEqual([]);
  // Reports may remain, but not with the number in them. The check also passes when nothing is
  // stored, since the matcher accepts only strings.
  expect(await storage.get('unsentReports')).not.toEqual(expect.stringContaining('9700300005'));
  expect(screen.getByTestId('held')).toHaveTextContent('0');
  expect(store.getState().referralProgram.rewardId).toBe('');
});
