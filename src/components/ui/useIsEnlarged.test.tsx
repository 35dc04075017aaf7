/*
 * Renders a one-line text at two window widths, on either side of `SMALLEST_WIDTH`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { Text } from './Text';

test('a name is cut short on a phone, and never on a page that the user has enlarged', async () => {
  const show = (width: number) =>
    act(() => Dimensions.set({ window: { ...Dimensions.get('window'), width } } as never));
  await show(360);
  await render(<Text numberOfLines={1}>Dr. Karthik Subramanian</Text>);
  expect(screen.getByText(/Karthik/)).toHaveProp('numberOfLines', 1);
  // 195 is below the limit of 320 and 360 is not, so the mounted text has to drop its limit when
  // the window changes.
  await show(195);
  expect(screen.getByText(/Karthik/)).not.toHaveProp('numberOfLines', 1);
});
