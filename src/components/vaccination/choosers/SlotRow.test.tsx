/*
 * Checks what a slot row shows and whether it can be pressed, and that the slot chooser accepts a
 * slot without an end time.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from '@/components/ui/Text';
import { SlotRow } from './SlotRow';
import { VaccineSlotChooser } from './VaccineSlotChooser';

/**
 * Has neither a price nor an end time; the cases add or override only what they are about.
 */
const slot = { id: '1', session_name: '9:00 AM', vaccine_type: 'COVAXIN', available_for_booking: true };

test.each([
  ['a price as it stands', { selling_price: 780.5 }, ['COVAXIN', ' ₹ 780.5'], 1],
  ['nothing where it is free', { selling_price: 0 }, ['COVAXIN'], 1],
  ['nothing of being full where nobody says so', { available_for_booking: null }, ['COVAXIN'], 1],
  ['that it is full', { selling_price: 780, available_for_booking: false }, ['Slot Full'], 0],
])('a slot tells %s', async (_, more, details, choices) => {
  const choose = jest.fn();
  await render(<SlotRow slot={{ ...slot, ...more } as never} onPress={choose} />);
  // The pattern picks out the details and skips the session name. Children may be one text or
  // several pieces, so they are flattened and joined before the comparison.
  expect(screen.getAllByText(/COVAXIN|₹|Full/).map(({ props }) => [props.children].flat().join(''))).toEqual(
    details,
  );
  // The press is tried on a full slot too, where the expected number of calls is 0.
  await userEvent.press(screen.getByText('9:00 AM'));
  expect(choose).toHaveBeenCalledTimes(choices);
});

test('a slot that does not tell when it ends is not called too late', async () => {
  const choose = jest.fn();
  await render(
    <VaccineSlotChooser vaccineSlotList={[slot as never]} onVaccineSlotChoosed={choose}>
      <Text>Slots</Text>
    </VaccineSlotChooser>,
  );
  // The menu is closed at first; its rows can be found only after this press.
  await userEvent.press(screen.getByText('Slots'));
  await userEvent.press(await screen.findByText('9:00 AM'));
  expect(choose).toHaveBeenCalledWith(slot);
});
