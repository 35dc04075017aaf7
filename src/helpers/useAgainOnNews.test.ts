/*
 * Drives the hook through a mocked useIsInFront, so that news can arrive while the page of a
 * failed request is hidden.
 */
import { act, renderHook } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { useAgainOnNews } from './useAgainOnNews';
import { useIsInFront } from './useIsInFront';

jest.mock('./useIsInFront');

test('what has failed is repeated once when its page comes to the front again, if the connection has been back', async () => {
  const repeat = jest.fn();
  const page = await renderHook(() => useAgainOnNews(true, repeat));
  const show = async (isInFront: boolean) => {
    jest.mocked(useIsInFront).mockReturnValue(isInFront);
    await page.rerender({});
  };
  await show(true);
  await show(false);
  await act(() => tellNews());
  expect(repeat).not.toHaveBeenCalled();
  await show(true);
  // Leaving and returning without fresh news must not repeat: the first repeat stored the current
  // news count.
  await show(false);
  await show(true);
  expect(repeat).toHaveBeenCalledTimes(1);
});
