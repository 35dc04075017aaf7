/*
 * Checks the button's guard against repeated presses, on a faked clock, and its disabled state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

test('a burst of presses counts once, until a second has passed without one', async () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  await render(<Button title="PAY" onPress={onPress} />);
  const button = screen.getByTestId('button-PAY');
  // Presses come 900 ms apart. Each restarts the wait, so the later four are ignored although 3600
  // ms pass between first and last.
  for (let press = 0; press < 5; press++) {
    await fireEvent.press(button);
    await act(() => jest.advanceTimersByTime(900));
  }
  expect(onPress).toHaveBeenCalledTimes(1);
  // 900 + 100 makes exactly 1000 ms since the last press, which is enough.
  await act(() => jest.advanceTimersByTime(100));
  await fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a disabled button does nothing', async () => {
  const onPress = jest.fn();
  await render(<Button title="PAY" disabled onPress={onPress} />);
  await fireEvent.press(screen.getByTestId('button-PAY'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('button-PAY')).toBeDisabled();
});
