/*
 * Checks that overlapping runs send one change, and that a failure is kept only until the next
 * run.
 */
import { act, renderHook } from '@testing-library/react-native';
import { SaveError } from './settle';
import { useSaving } from './useSaving';

test('a second tap in the same moment sends nothing, and a failure leaves the way open', async () => {
  const { result } = await renderHook(() => useSaving());
  const { run } = result.current;
  let sent = 0;
  const pay = async () => {
    sent++;
    throw new SaveError('notSaved');
  };
  // Both calls come from the same render, where isBusy is still false; the ref set by the first
  // stops the second.
  await act(() => Promise.all([run('Pay', pay), run('Pay', pay)]));
  expect(sent).toBe(1);
  expect(result.current).toMatchObject({ isBusy: false, error: { outcome: 'notSaved' } });
  await act(() => result.current.run('Pay', async () => {}));
  expect(result.current).toMatchObject({ isBusy: false, error: undefined });
});
