/*
 * Checks that the sheet makes room for the keyboard on iOS just while the keyboard is shown and
 * the kind of sheet has fields.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { ShowBottomPopUp } from './ShowBottomPopUp';

test('fields move above the keyboard', async () => {
  const listeners = new Map<string, () => void>();
  // Keeps the listeners by event name so that the test can play the keyboard, and returns a real
  // subscription that can be removed on unmount.
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners.set(name, listener as () => void);
    return DeviceEventEmitter.addListener(name, () => {});
  });
  const page = (paymentMode: 'UPICOLLECT' | 'COD') => (
    <ShowBottomPopUp
      paymentMode={paymentMode}
      childComponent={<></>}
      onDismissPopUp={() => {}}
      UPIapps={[]}
      savedCards={[]}
    />
  );
  await render(page('UPICOLLECT'));
  await act(() => listeners.get('keyboardDidShow')!());
  screen.getByTestId('keyboardRoom');
  // The keyboard still counts as shown here, so the kind alone takes the room away.
  await screen.rerender(page('COD'));
  expect(screen.queryByTestId('keyboardRoom')).toBeNull();
  await screen.rerender(page('UPICOLLECT'));
  await act(() => listeners.get('keyboardDidHide')!());
  expect(screen.queryByTestId('keyboardRoom')).toBeNull();
});
