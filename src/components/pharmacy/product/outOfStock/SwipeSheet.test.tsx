/*
 * Checks that a swipe calls the newest onClose, although the gesture handlers are created only
 * once.
 */
import { act, render } from '@testing-library/react-native';
import { PanResponder, Text, type GestureResponderEvent, type PanResponderGestureState } from 'react-native';
import { SwipeSheet } from './SwipeSheet';

test('a swipe down leads where the sheet leads by now', async () => {
  const create = jest.spyOn(PanResponder, 'create');
  const sheet = (onClose: () => void) => (
    <SwipeSheet name="Sizes" onClose={onClose} onGone={() => {}}>
      <Text>10 tablets</Text>
    </SwipeSheet>
  );
  const [before, now] = [jest.fn(), jest.fn()];
  const { rerender } = await render(sheet(before));
  await rerender(sheet(now));

  // Takes the handler from the first render, which is the one that could hold on to the old
  // callback.
  const release = create.mock.calls[0]![0].onPanResponderRelease!;
  const swipe = (dy: number) =>
    act(() => void release({} as GestureResponderEvent, { dy } as PanResponderGestureState));
  // 20 is below the distance of 50 that closes the sheet, and 80 is above it.
  await swipe(20);
  expect(now).not.toHaveBeenCalled();
  await swipe(80);
  expect(now).toHaveBeenCalledTimes(1);
  expect(before).not.toHaveBeenCalled();
});
