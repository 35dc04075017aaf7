/*
 * Draws the header within the providers it needs and checks where its buttons lead. Requests to
 * navigate are caught on the message bus and collected in `requests`, so no real screens are
 * needed. The list and the subscriptions are shared by the tests and renewed before each one.
 */
import { configureStore } from '@reduxjs/toolkit';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { Provider } from 'react-redux';
import { PubSubTypes } from '@/common/pubSubTypes';
import { getNetStatus } from '@/helpers/netStatus';
import { onBackPress } from '@/platform/back';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { DeliveryPlaceContext, SelectedPatientContext } from '@/providers/kitContexts';
import { passTime } from '../../../jest/passTime';
import { TabHeader } from './TabHeader';
import { UIElementsProvider } from './UIElements';

// The connection is there by default; a test that needs it gone queues its own answer.
jest.mock('@/helpers/netStatus', () => ({ getNetStatus: jest.fn(async () => true) }));

/**
 * Both reducers ignore the action, so the cart stays empty throughout.
 */
const store = configureStore({
  reducer: { pharmacyCart: () => ({ serverCartItems: [] }), orvanaMembership: () => ({}) },
});
const requests: unknown[] = [];
let unsubscribe: (() => void)[];
beforeEach(() => {
  // Emptied in place, because the array is a constant that the subscriptions push to.
  requests.length = 0;
  // A request with a name is noted by that name, such as "HOME"; one without a payload is noted by
  // its topic.
  unsubscribe = [PubSubTypes.Back, PubSubTypes.Navigation].map((topic) =>
    subscribe<{ name: string } | undefined>(topic, (request) => requests.push(request?.name ?? topic)),
  );
});
// Also ends what a test has added to the list itself, such as its back key listener.
afterEach(() => unsubscribe.forEach((end) => end()));

type Given = { uhid?: string; place?: string };
/**
 * Without a `place` the delivery context is null, and without a `uhid` the patient has no hospital
 * ID.
 */
const draw = (props: ComponentProps<typeof TabHeader>, { uhid, place }: Given = {}) =>
  render(
    <Provider store={store}>
      <NavigationContainer>
        <UIElementsProvider>
          <SelectedPatientContext value={{ id: '1', uhid }}>
            <DeliveryPlaceContext value={place ? { displayName: place } : null}>
              <TabHeader {...props} />
            </DeliveryPlaceContext>
          </SelectedPatientContext>
        </UIElementsProvider>
      </NavigationContainer>
    </Provider>,
  );

// Only `isBack` changes the target. `showBackArrow` and `hideHomeIcon` alter the picture alone, so
// the button still leads home.
test.each([
  [{ isBack: true }, 'Back'],
  [{ showBackArrow: true }, 'HOME'],
  [{ hideHomeIcon: true }, 'HOME'],
])('%j: the button and the back key lead to %s, one step at a time', async (props, target) => {
  // Returns true, as a listener does that has dealt with the key. It is registered before the
  // header, and must stay uncalled because the header takes the key first.
  const navigatorGoesBack = jest.fn(() => true);
  unsubscribe.push(onBackPress(navigatorGoesBack));
  passTime();
  await draw(props);
  await fireEvent.press(screen.getByTestId('button-logoOrBAck'));
  expect(requests).toEqual([target]);
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  // One more entry for the key, not two: the press and the key each cause a single request.
  expect(requests).toEqual([target, target]);
  expect(navigatorGoesBack).not.toHaveBeenCalled();
  expect(await storage.get('signUp')).toBe('true');
});

test('who has no hospital ID completes the profile in place of choosing a patient', async () => {
  const onPatientSelect = jest.fn();
  // This form draws nothing but the button it is given, so the button's text can be looked up
  // directly.
  const props = { onPatientSelect, SignUpForm: ({ btn }: { btn: ReactNode }) => btn };
  const { unmount } = await draw(props);
  expect(screen.getByText('Add Patient')).toBeOnTheScreen();
  // The first header has to go before the second is drawn, or both would be mounted at once.
  await unmount();
  await draw(props, { uhid: 'VH.1' });
  await fireEvent.press(screen.getByText('Select Patient'));
  expect(onPatientSelect).toHaveBeenCalledTimes(1);
});

// Fifteen characters fit as they are; of sixteen, the first fifteen are kept and three dots
// follow.
test.each([
  ['Fifteen letters', 'FIFTEEN LETTERS'],
  ['Sixteen letters!', 'SIXTEEN LETTERS...'],
])('the delivery place %s shows as %s and opens without a connection', async (place, shown) => {
  jest.mocked(getNetStatus).mockResolvedValueOnce(false);
  const onLocationPress = jest.fn();
  await draw({ locationVisible: true, onLocationPress }, { place });
  await fireEvent.press(screen.getByText(shown));
  expect(onLocationPress).toHaveBeenCalledTimes(1);
});

test('a place can only be chosen with a connection', async () => {
  const onLocationPress = jest.fn();
  await draw({ locationVisible: true, onLocationPress });
  // Clears answers that an earlier test queued but did not use up, then queues two: no connection
  // for the first press, a connection for the second. It comes after drawing, so that drawing
  // cannot consume them.
  jest.mocked(getNetStatus).mockReset().mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await fireEvent.press(screen.getByTestId('button-locationSearchHeader'));
  expect(await screen.findByText('Oops!')).toBeOnTheScreen();
  expect(onLocationPress).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId('button-locationSearchHeader'));
  // The handler runs only after the connection check has resolved, hence the wait.
  await waitFor(() => expect(onLocationPress).toHaveBeenCalledTimes(1));
});
