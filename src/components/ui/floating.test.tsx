/*
 * Drives two scroll views and reads the shared scrolling state through a small component that
 * shows it as a word. Only the vertical page may change the word, and it changes back once the
 * page has rested.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useIsScrolling } from './floating';
import { ScrollView } from './ScrollView';
import { Text } from './Text';

const Float = () => <Text>{useIsScrolling() ? 'moving' : 'standing'}</Text>;

test('a page tells what floats over it that it moves, and a row of pictures does not', async () => {
  jest.useFakeTimers();
  await render(
    <>
      <ScrollView testID="page" onScroll={() => {}} />
      <ScrollView testID="pictures" horizontal onScroll={() => {}} />
      <Float />
    </>,
  );
  const scroll = (name: string) =>
    fireEvent.scroll(screen.getByTestId(name), { nativeEvent: { contentOffset: { x: 9, y: 9 } } });
  // The pictures go first: after the page has scrolled, "moving" would hide a wrong signal from
  // them.
  await scroll('pictures');
  expect(screen.getByText('standing')).toBeOnTheScreen();
  await scroll('page');
  expect(screen.getByText('moving')).toBeOnTheScreen();
  // Outlasts the 300 ms pause, whose end redraws the component.
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getByText('standing')).toBeOnTheScreen();
  jest.useRealTimers();
});
