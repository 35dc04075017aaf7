import { renderHook } from '@testing-library/react-native';
import { useLastKnown } from './useLastKnown';

test('shows the first answer, and keeps each until the next one is there', async () => {
  const { result, rerender } = await renderHook(
    ({ question, value }: { question: string; value?: string }) => useLastKnown(question, value, !value),
    { initialProps: { question: 'one' } },
  );
  await rerender({ question: 'one', value: 'first' });
  expect(result.current).toBe('first');
  await rerender({ question: 'two' });
  expect(result.current).toBe('first');
  await rerender({ question: 'two', value: 'second' });
  expect(result.current).toBe('second');
});
