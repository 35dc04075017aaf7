import { fireEvent, type screen } from '@testing-library/react-native';
import { passTime } from './passTime';

type Find = () => ReturnType<typeof screen.getByText>;

/** Two quick taps at one place. The second meets what the first has brought there. */
export async function doubleTap(first: Find, second = first) {
  passTime();
  for (const find of [first, second]) {
    await fireEvent.press(find(), { nativeEvent: { pageX: 50, pageY: 50, timestamp: performance.now() } });
  }
}
