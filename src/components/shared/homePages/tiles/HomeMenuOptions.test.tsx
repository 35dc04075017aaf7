/*
 * Checks which tiles show, what pressing them calls, which configured colours are accepted and how
 * the line about the balance reads.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppConfig } from '@/config/AppConfig';
import { HomeMenuOptions } from './HomeMenuOptions';
import { getHealthCreditsLine, menuTiles } from './tiles';

const press = jest.fn();
const actions = {
  onMecidineHomeIconPress: () => press('medicines'),
  onLabTestIconPress: () => press('tests'),
  onConsultIconPress: (...given: unknown[]) => press(...given),
};

test('shows the tiles of the first places, whatever their order, each with its own way', async () => {
  // A section name selects the compact form, so all four ids show, in the fixed order 1, 2, 3, 8.
  // Both consultation tiles are titled "Doctor"; the second is id 8, which adds true to the call.
  await render(<HomeMenuOptions {...actions} menuViewOptions={[8, 2, 1, 3]} sectionName="medicine" />);
  const tiles = screen.getAllByRole('button').map(({ props }) => props.testID as string);
  expect(tiles).toEqual([
    'button-Buy Medicines and Essentials',
    'button-Lab Tests',
    'button-Doctor',
    'button-Doctor',
  ]);
  await fireEvent.press(screen.getAllByTestId('button-Doctor')[1]!);
  expect(press).toHaveBeenLastCalledWith('Doctor', true);

  // Without a section name only the first three ids count: 8 is fourth and drops out, leaving one
  // "Doctor".
  await screen.rerender(<HomeMenuOptions {...actions} menuViewOptions={[3, 2, 1, 8]} />);
  expect(screen.getAllByTestId('button-Doctor')).toHaveLength(1);
});

// "teal" is refused and the earlier colour stays, "#AbC" is taken, and an empty title gives way to
// the built-in one.
test('takes colours from the operator only when they are colours', () => {
  const [tests] = menuTiles([2], false);
  const configured = AppConfig.Configuration.MEDICINE_CTA_CONFIG!;
  const replaced = jest.replaceProperty(AppConfig.Configuration, 'MEDICINE_CTA_CONFIG', [
    { ...configured[1]!, title: '', subtitle_color: 'teal', subtitle_card_color: '#AbC' },
  ]);
  expect(menuTiles([2], false)).toEqual([{ ...tests, title: 'Book Lab Tests', stripColor: '#AbC' }]);
  replaced.restore();
});

// The amount shows from 30 on; while loading, dashes take its place.
test.each([
  [29, false, 'Get 100% Genuine Medicines'],
  [30, false, '₹30 Health Credits Available'],
  [30, true, "₹-- Health Credits Available'"],
])('a balance of %d (loading: %s) reads %s', (balance, isLoading, line) => {
  expect(getHealthCreditsLine(balance, "Health Credits Available'", isLoading)).toBe(line);
});
