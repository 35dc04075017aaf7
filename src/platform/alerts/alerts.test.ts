/*
 * Runs showAlert against a spy on the system's dialog and presses its buttons by calling the
 * onPress handed to that spy.
 */
import { Alert } from 'react-native';
import { forgetUser } from '@/common/session';
import { showAlert } from '.';

// The first test counts what the real sayOnce lets through.
jest.unmock('./sayOnce');

test('what several parts of a page have to say at once is said once, and again when it has been read', () => {
  const system = jest.spyOn(Alert, 'alert').mockImplementation();
  // spyOn returns a spy that already exists together with its earlier calls, which would spoil the
  // counts below.
  system.mockClear();
  const fail = () => showAlert('Uh oh.. :(', 'The network is gone.');
  fail();
  fail();
  showAlert('Uh oh.. :(', 'The card was refused.');
  // The repeated text is dropped; the other message makes a different key and is shown.
  expect(system).toHaveBeenCalledTimes(2);
  // OK runs the closed callback, which frees the text to be said again.
  system.mock.calls[0]![2]![0]!.onPress!();
  fail();
  expect(system).toHaveBeenCalledTimes(3);
});

test('what is still asked when the session ends leads nowhere', async () => {
  const system = jest.spyOn(Alert, 'alert').mockImplementation();
  const open = jest.fn();
  showAlert('Your order', 'was not placed', [{ text: 'VIEW', onPress: open }]);
  // Presses the same button before and after the session ends; only the first press may reach
  // open.
  const press = () => system.mock.lastCall![2]![0]!.onPress!();
  press();
  await forgetUser();
  press();
  expect(open).toHaveBeenCalledTimes(1);
});
