import { fireEvent, type screen } from '@testing-library/react-native';
import { passTime } from './passTime';

type Control = ReturnType<typeof screen.getByText>;

/** Taps always at the same place of the screen. */
export const tap = (control: Control) =>
  fireEvent.press(control, { nativeEvent: { pageX: 50, pageY: 50, timestamp: performance.now() } });

/** Two quick taps at one place. The second meets what the first has brought there. */
export async function doubleTap(first: () => Control, second = first) {
  passTime();
  await tap(first());
  await tap(second());
}
