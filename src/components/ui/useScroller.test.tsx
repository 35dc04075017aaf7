/*
 * Runs the same checks on the page, the list and the long list, since all three should treat names
 * and the keyboard alike. Each is found by its test ID, and its props or its answer to events are
 * looked at.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, type ScrollViewProps } from 'react-native';
import * as os from '@/platform/os';
import { FlashList } from './FlashList';
import { FlatList } from './FlatList';
import { ScrollView } from './ScrollView';

/**
 * Lists cannot do without data and a renderer; empty ones will do, as only the scroller itself
 * matters here.
 */
const none = { data: [], renderItem: () => null };
const scrollers = [
  ['a page', (props: ScrollViewProps) => <ScrollView {...props} />],
  ['a list', (props: ScrollViewProps) => <FlatList {...none} {...props} />],
  ['a long list', (props: object) => <FlashList {...none} {...props} />],
] as const;

test.each(scrollers)('screen readers say the name of %s', async (_, Scroller) => {
  await render(<Scroller testID="scroller" aria-label="Offers" />);
  // What the phone is given: it knows no other name.
  expect(screen.getByTestId('scroller')).toHaveProp('accessibilityLabel', 'Offers');
});

test.each(scrollers)('in browsers only a finger on %s closes the keyboard', async (_, Scroller) => {
  // Has to come before rendering, because `useScroller` picks its handlers by the target while it
  // renders.
  const target = jest.replaceProperty(os, 'target', 'web');
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await render(<Scroller testID="scroller" keyboardDismissMode="on-drag" />);
  const list = screen.getByTestId('scroller');
  const scroll = () =>
    fireEvent.scroll(list, {
      nativeEvent: {
        contentOffset: { x: 0, y: 10 },
        contentSize: { width: 100, height: 900 },
        layoutMeasurement: { width: 100, height: 300 },
      },
    });
  // The scroller's own dismissing is off, so a call seen below comes from the scroll handler.
  expect(list).toHaveProp('keyboardDismissMode', 'none');
  await scroll();
  expect(dismiss).not.toHaveBeenCalled();
  await fireEvent(list, 'touchStart', {});
  await scroll();
  expect(dismiss).toHaveBeenCalled();
  // Forgets the calls made while the finger was down, so that the last check sees only the scroll
  // after it was lifted.
  dismiss.mockClear();
  await fireEvent(list, 'touchEnd', {});
  await scroll();
  expect(dismiss).not.toHaveBeenCalled();
  target.restore();
});
