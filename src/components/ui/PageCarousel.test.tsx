/*
 * Drives a carousel of two pages with fake timers and made-up scroll events, and checks the
 * positions it scrolls to and the pages it reports.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { PageCarousel } from './PageCarousel';

const WIDTH = 300;
/**
 * Only watches: the real scrollTo still runs.
 */
const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo' as never) as jest.SpyInstance;
const turned = jest.fn();

/** Before the first page stands a copy of the last one. */
const swipeTo = (page: number) =>
  fireEvent.scroll(screen.getByLabelText('Offers'), {
    nativeEvent: { contentOffset: { x: (page + 1) * WIDTH, y: 0 } },
  });

test('pages turn by themselves, and go round in both directions', async () => {
  jest.useFakeTimers();
  await render(
    <PageCarousel
      data={['a', 'b']}
      name="Offers"
      width={WIDTH}
      interval={1000}
      onTurn={turned}
      renderItem={(name) => <Text>{name}</Text>}
    />,
  );
  await act(() => jest.advanceTimersByTime(1000));
  // One copy stands in front, so page 1 lies at (1 + 1) * 300 = 600.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * WIDTH, animated: true });
  await swipeTo(1);
  // Page 2 is the copy of page 0 behind the last one, hence the reported 0.
  await swipeTo(2);
  expect(turned.mock.calls).toEqual([[1], [0]]);
  // Longer than the 150 ms of stillness after which the original takes the copy's place, without
  // animation.
  await act(() => jest.advanceTimersByTime(200));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: WIDTH, animated: false });

  await swipeTo(0);
  // The copy in front of the first page, at x = 0, stands for page 1.
  await swipeTo(-1);
  expect(turned).toHaveBeenLastCalledWith(1);
  await act(() => jest.advanceTimersByTime(200));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * WIDTH, animated: false });

  // No page turns under a finger, nor right after it has let go.
  scrollTo.mockClear();
  await fireEvent(screen.getByLabelText('Offers'), 'scrollBeginDrag');
  await act(() => jest.advanceTimersByTime(5000));
  await fireEvent(screen.getByLabelText('Offers'), 'scrollEndDrag');
  // The interval starts anew on letting go: nothing may happen after 900 ms, and the turn comes at
  // 1000.
  await act(() => jest.advanceTimersByTime(900));
  expect(scrollTo).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(100));
  expect(scrollTo).toHaveBeenCalled();
  jest.useRealTimers();
});
