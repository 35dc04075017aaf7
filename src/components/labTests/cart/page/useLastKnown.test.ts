/*
 * Takes one rendered hook through loading and settled answers and checks what it holds after each.
 */
import { renderHook } from '@testing-library/react-native';
import { useLastKnown } from './useLastKnown';

test('keeps each answer until the next one is there, also that which comes after a failure', async () => {
  // Each render without a value makes a new empty array; comparing by content keeps the hook from
  // setting state again and again.
  const { result, rerender } = await renderHook(
    ({ value = [], isLoading = false }: { value?: string[]; isLoading?: boolean }) =>
      useLastKnown(value, isLoading),
    { initialProps: { isLoading: true } },
  );
  await rerender({ value: ['first'] });
  expect(result.current).toEqual(['first']);
  await rerender({ isLoading: true });
  expect(result.current).toEqual(['first']);
  // Loading is over, so the empty list now counts as an answer and replaces 'first'.
  await rerender({});
  expect(result.current).toEqual([]);
  await rerender({ value: ['second'] });
  expect(result.current).toEqual(['second']);
});
