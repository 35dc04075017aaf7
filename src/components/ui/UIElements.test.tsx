/*
 * Drives UIElementsProvider from outside the tree, with the functions that a screen gets from its
 * context. Screen hands the context value to a mock on each render and ui reads the latest one, so
 * a test calls ui again after a change instead of keeping an old value. Before each test a new
 * provider is mounted, with no alert and no loader. The tests then follow the queue of alerts, the
 * ways to close them, the loader's hold on touches, the end of a session and the media volume.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { forgetUser } from '@/common/session';
import type { VeloraClient } from '@/graphql/client/client';
import { ClientProvider } from '@/graphql/client/context';
import { storage } from '@/platform/storage';
import { mediaVolume, setMediaVolume } from '@/platform/sound';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { UIElementsProvider, useUIElements } from './UIElements';
import type { UIElements } from './UIElementsContext';

const reach = jest.fn<void, [UIElements]>();
/**
 * Before the body of a test runs, beforeEach has rendered Screen, so there is a last call to read.
 */
const ui = () => reach.mock.lastCall![0];
const pressScreen = jest.fn();

function Screen() {
  reach(useUIElements());
  return (
    <Touchable testID="on-screen" onPress={pressScreen}>
      <Text>Screen</Text>
    </Touchable>
  );
}

/**
 * Emits the event that React Native's BackHandler listens to on Android, so the handlers for the
 * back key run without a device.
 */
const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

beforeEach(async () => {
  // The mock belongs to the module and would otherwise carry its count from one test into the
  // next.
  pressScreen.mockClear();
  await render(
    <ClientProvider value={{} as VeloraClient}>
      <UIElementsProvider>
        <Screen />
      </UIElementsProvider>
    </ClientProvider>,
  );
});

test('an alert closes the keyboard, shows its texts and goes with OK, GOT IT', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await act(() => ui().showVelAlert({ title: 'Hi', description: 'Booked' }));
  expect(dismiss).toHaveBeenCalled();
  expect(screen.getByText('Booked')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('button-alert'));
  expect(screen.queryByText('Booked')).toBeNull();
});

test('an action of its own for OK leaves closing to the caller', async () => {
  const onPressOk = jest.fn();
  await act(() => ui().showVelAlert({ title: 'Hi', onPressOk }));
  await fireEvent.press(screen.getByTestId('button-alert'));
  expect(onPressOk).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Hi')).toBeOnTheScreen();
});

test('actions stand in place of OK and do not close the alert by themselves', async () => {
  const onPress = jest.fn();
  await act(() =>
    ui().showVelAlert({
      title: 'Sure?',
      CTAs: [
        { text: 'YES', onPress },
        { text: 'NO', type: 'orange-link' },
      ],
    }),
  );
  expect(screen.queryByTestId('button-alert')).toBeNull();
  expect(screen.getByText('NO')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('button-YES'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // Without untilAnswered the provider hands the actions on unwrapped, so a press runs onPress and
  // leaves the alert in the queue.
  expect(screen.getByText('Sure?')).toBeOnTheScreen();
});

test('a second alert replaces the first, and the back key follows the second', async () => {
  const first = jest.fn();
  const second = jest.fn();
  await act(() => ui().showVelAlert({ title: 'First', onPressOutside: first }));
  await act(() => ui().showVelAlert({ title: 'Second', onPressOutside: second, unDismissable: true }));
  expect(screen.queryByText('First')).toBeNull();
  await pressBack();
  await fireEvent.press(screen.getByTestId('button-bottomPopup'));
  expect(screen.getByText('Second')).toBeOnTheScreen();
  // The back key and the tap beside the card both end in pressOutside, which does not close an
  // unDismissable alert but still runs its onPressOutside: 2 calls. The first alert was replaced
  // before either press: 0 calls.
  expect([first, second].map((run) => run.mock.calls.length)).toEqual([0, 2]);
  // Being unDismissable does not protect the second alert from being replaced; only untilAnswered
  // keeps a place in the queue.
  await act(() => ui().showVelAlert({ title: 'Third' }));
  await pressBack();
  expect(screen.queryByText('Third')).toBeNull();
});

test('what must be answered stays, and the next question waits for it', async () => {
  const update = jest.fn();
  await act(() =>
    ui().showVelAlert({
      title: 'Update',
      unDismissable: true,
      untilAnswered: true,
      CTAs: [{ text: 'UPDATE', onPress: update }],
    }),
  );
  // The queue goes from Update to Update, First. hideVelAlert keeps only what must be answered, so
  // First drops out, and Camera? then takes the second place. Pressing UPDATE removes Update
  // before its own onPress runs, which brings Camera? to the front.
  await act(() => ui().showVelAlert({ title: 'First' }));
  await act(() => ui().hideVelAlert());
  await act(() => ui().showVelAlert({ title: 'Camera?' }));
  expect(screen.getByText('Update')).toBeOnTheScreen();
  expect(screen.queryByText('Camera?')).toBeNull();
  await fireEvent.press(screen.getByTestId('button-UPDATE'));
  expect(update).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Camera?')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('button-alert'));
  expect(screen.queryByText('Camera?')).toBeNull();
});

test('what must be answered waits in line, and a message that comes twice is one', async () => {
  const doctor = (name: string) => ({ title: 'Hi', description: `${name} cannot come`, untilAnswered: true });
  // The third message has the title and description of the first, so it takes that one's place:
  // the queue holds Mehta and Rao, not three alerts.
  for (const name of ['Dr. Mehta', 'Dr. Rao', 'Dr. Mehta']) await act(() => ui().showVelAlert(doctor(name)));
  // This one need not be answered, but it still waits behind the two that must be.
  await act(() => ui().showVelAlert({ title: 'Your order is on its way' }));
  const pressOk = () => fireEvent.press(screen.getByTestId('button-alert'));
  for (const [text, close] of [
    ['Dr. Mehta cannot come', pressOk],
    ['Dr. Rao cannot come', pressBack],
    ['Your order is on its way', pressOk],
  ] as const) {
    expect(screen.getByText(text)).toBeOnTheScreen();
    await close();
  }
  expect(screen.queryByTestId('button-alert')).toBeNull();
});

test('nothing of the user is left over login when their session ends', async () => {
  // All these calls work on the context value of one render. The alerts are added by functional
  // updates, so the second still finds the first and queues behind it.
  await act(() => {
    ui().showVelAlert({ title: 'Hi Asha,', untilAnswered: true });
    ui().showVelAlert({ title: 'Your report is ready' });
    ui().setMedFeedback({ visible: true, title: 'Medicines — #7', subtitle: '', transactionId: '7' });
    ui().setLoading(true);
  });
  // The popup is loaded lazily, so its title may take a moment to appear.
  expect(await screen.findByText('Medicines — #7')).toBeOnTheScreen();
  await act(async () => void (await forgetUser()));
  // Signing out drops even an alert that must be answered, since only isForEverybody counts there.
  for (const text of ['Hi Asha,', 'Your report is ready', 'Medicines — #7'])
    expect(screen.queryByText(text)).toBeNull();
  expect(ui().loading).toBe(false);

  // An update concerns every user, so its alert outlives the session.
  await act(() => ui().showVelAlert({ title: 'Update', untilAnswered: true, isForEverybody: true }));
  await act(async () => void (await forgetUser()));
  expect(screen.getByText('Update')).toBeOnTheScreen();
});

test('the loader takes the touches of the screen but not those of an alert', async () => {
  await act(() => ui().setLoading(true));
  // While loading, the view around the screen has pointerEvents none, and fireEvent then does not
  // call the handler.
  await fireEvent.press(screen.getByTestId('on-screen'));
  expect(pressScreen).not.toHaveBeenCalled();

  await act(() => ui().showVelAlert({ title: 'Slow today' }));
  // The alert is drawn beside that view and not in it, so its button still takes the press.
  await fireEvent.press(screen.getByTestId('button-alert'));
  expect(screen.queryByText('Slow today')).toBeNull();

  await act(() => ui().setLoading(false));
  await fireEvent.press(screen.getByTestId('on-screen'));
  expect(pressScreen).toHaveBeenCalledTimes(1);
});

test('raising the volume again and again keeps the level from before the first time', async () => {
  await storage.remove('mediaVolume');
  await setMediaVolume(0.3);
  // The two calls overlap. If the second took the raised level for the one to restore, the volume
  // would end at 1 and not at 0.3.
  await Promise.all([ui().maxVolume(), ui().maxVolume()]);
  expect(await mediaVolume()).toBe(1);
  await ui().setPrevVolume();
  expect(await mediaVolume()).toBe(0.3);
  await setMediaVolume(0.6);
  // The first restore has used up the remembered 0.3, so another one without a raise leaves 0.6
  // alone.
  await ui().setPrevVolume();
  expect(await mediaVolume()).toBe(0.6);

  await ui().maxVolume();
  // The end of the session restores the level as well: it went from 0.6 to 1 and comes back to 0.6
  // without a call to setPrevVolume.
  await act(forgetUser);
  expect(await mediaVolume()).toBe(0.6);
});
