/*
 * Tests the slot picker on screen against a simulated back end, and its model functions directly.
 * `offer` sets the answers by distance from today and records the requested dates in `asked`,
 * `show` renders the overlay and collects calls of `onSchedule` in `choices`, and `dayCell` finds
 * a day to tap. `offer` has to come before `show`, because the picker asks for slots as soon as it
 * is drawn. All days are relative to the current date, so no fixed calendar day is built in.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { tellNews } from '@/common/news';
import { dayOf } from '@/helpers/days';
import * as alerts from '@/platform/alerts';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { bookableDays, daySlotsOf, phasesOf, slotText, type SlotInfo } from './model';
import { TestSlotSelectionOverlay, type TestSlotSelectionOverlayProps } from './TestSlotSelectionOverlay';

const HYDERABAD = 9;
const inDays = (days: number) => dayjs().add(days, 'day').toDate();

const slotInput: TestSlotSelectionOverlayProps['slotInput'] = {
  addressObject: {
    addressLine1: '12 Lake View Road',
    addressLine2: '',
    zipcode: '500033',
    landmark: '',
    latitude: 17.43,
    longitude: 78.4,
    city: 'Hyderabad',
    state: 'Telangana',
    patientAddressID: undefined,
  },
  lineItems: [],
  total: 0,
  serviceabilityObj: { cityID: HYDERABAD, stateID: 1 },
};

/**
 * Dates requested since the last `offer`, in order; each `offer` starts a new list.
 */
let asked: string[];
/** Answers for the days of a table, by how many days they are away; a text fails. */
function offer(byDay: Record<number, string[] | 'failure'>, more: object = {}) {
  asked = [];
  return disturb('getCustomizedSlotsv2', (request) => {
    const { selectedDate } = (JSON.parse(request) as { variables: { selectedDate: string } }).variables;
    asked.push(selectedDate);
    // The requested date becomes a distance in whole days from the start of today, so tomorrow is
    // looked up under 1. A day missing from the table answers with no slots.
    const times = byDay[dayjs(selectedDate).diff(dayjs().startOf('day'), 'day')] ?? [];
    // The failure comes as a GraphQL error inside an answer, not as a rejected request.
    if (times === 'failure') return { errors: [{ message: 'NOT_NOW' }] };
    const available_slots = times.map((slotDisplayTime) => ({
      slotDetail: { slotDisplayTime, internalSlots: [`hub ${slotDisplayTime}`] },
      isPaidSlot: slotDisplayTime === '06:30 AM',
    }));
    return {
      data: {
        getCustomizedSlotsv2: { available_slots, distanceCharges: 75.5, slotDurationInMinutes: 30, ...more },
      },
    };
  });
}

type Choice = Parameters<TestSlotSelectionOverlayProps['onSchedule']>;
let choices: Choice[];
/**
 * Starts a new list of choices at each call. `more` is spread last, so a test can replace any
 * default, such as `date`.
 */
const show = (mobile: string, more: Partial<TestSlotSelectionOverlayProps> = {}) => {
  choices = [];
  return showTo(mobile, () => (
    <TestSlotSelectionOverlay
      slotInput={slotInput}
      date={inDays(0)}
      maxDate={inDays(3)}
      isFocus
      onSchedule={(...choice) => choices.push(choice)}
      {...more}
    />
  ));
};
/**
 * Finds the cell by its two-digit date. That is unambiguous because the strip covers at most eight
 * consecutive days here, too few for a date to repeat.
 */
const dayCell = (days: number) => {
  const cell = screen
    .getAllByTestId('button-testSlotSelection')
    .find((one) => within(one).queryByText(dayjs().add(days, 'day').format('DD')));
  if (!cell) throw new Error(`No cell for the day in ${days} days`);
  return cell;
};

// Today and tomorrow are empty, so the picker should settle on the third day without a tap.
test('passes over empty days, and tells each tapped time with its day and charge', async () => {
  offer({ 0: [], 1: [], 2: ['06:30 AM', '01:00 PM'] });
  await show('9800000611', { cityIdToPass: HYDERABAD });
  await screen.findByText('06:30 AM - 07:00 AM');
  // One request for each day, in order, stopping at the first day that has slots.
  expect(asked).toEqual([0, 1, 2].map((days) => dayOf(inDays(days))));
  expect(dayCell(2)).toBeChecked();
  expect(screen.getByText('Paid Slot - Additional charge of ₹75.5 will be levied')).toBeOnTheScreen();
  // 06:30 AM is in the morning and 01:00 PM in the afternoon; the empty evening gets no tab.
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  // The back end takes bookings for a week ahead.
  await waitFor(() => expect(screen.getAllByTestId('button-testSlotSelection')).toHaveLength(8));

  await fireEvent.press(screen.getByText('06:30 AM - 07:00 AM'));
  // Without `isReschdedule` the tap itself is the choice, so no further button is pressed.
  const [day, slot, duration] = choices[0]!;
  expect([dayOf(day), duration]).toEqual([dayOf(inDays(2)), 30]);
  expect(slot.slotInfo).toEqual({
    startTime: '06:30 AM',
    endTime: '06:30 AM',
    isPaidSlot: true,
    internalSlots: ['hub 06:30 AM'],
    distanceCharges: 75.5,
  });

  // Whoever taps a day sees that one, also the first, which was passed over.
  await fireEvent.press(dayCell(0));
  await screen.findByText('Sorry! No Slots are Available');
  expect(dayCell(0)).toBeChecked();
  // Three requests came from passing over the empty days, and the fourth from the tap: today is
  // asked for again although it has been answered before.
  expect(asked).toHaveLength(4);
});

// The times of the first day must vanish when the second one fails, or the user could book a time
// under the wrong day.
test('shows no times of another day while a day cannot be loaded', async () => {
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  offer({ 0: ['01:00 PM'], 1: 'failure' });
  await show('9800000612');
  await screen.findByText('01:00 PM - 01:30 PM');
  await fireEvent.press(dayCell(1));
  await waitFor(() => expect(told).toHaveBeenCalled());
  expect(screen.queryByText('01:00 PM - 01:30 PM')).toBeNull();
  // The new answers have to be in place before the news is told, because the news makes the picker
  // load the failed day again.
  offer({ 1: ['05:00 PM'] });
  // The connection is back.
  tellNews();
  await screen.findByText('05:00 PM - 05:30 PM');
});

test('moves a visit on "DONE" only, and not to the time that it has', async () => {
  offer({ 1: ['09:00 AM', '09:30 AM'], 2: ['09:00 AM'] });
  // Tomorrow at 09:00 local time, which matches the slot "09:00 AM" of that day. It should be
  // hidden there, but remain on offer the day after.
  const slotBooked = dayjs().add(1, 'day').hour(9).minute(0).second(0).toISOString();
  const onClose = jest.fn();
  const moving = { isReschdedule: true, showInOverlay: true, slotBooked, onClose };
  await show('9800000613', { date: inDays(1), ...moving });
  await screen.findByText('09:30 AM - 10:00 AM');
  expect(screen.queryByText('09:00 AM - 09:30 AM')).toBeNull();
  await fireEvent.press(screen.getByText('09:30 AM - 10:00 AM'));
  // Changing the day drops the choice of 09:30 AM, so the "DONE" pressed next must not report
  // anything.
  await fireEvent.press(dayCell(2));
  await fireEvent.press(await screen.findByText('DONE'));
  expect(choices).toEqual([]);
  // A tap only marks the time while a visit is being moved; the choice is reported by the "DONE"
  // that follows.
  await fireEvent.press(screen.getByText('09:00 AM - 09:30 AM'));
  expect(choices).toEqual([]);
  await fireEvent.press(screen.getByText('DONE'));
  expect(choices.map(([day, { key }]) => [dayOf(day), key])).toEqual([[dayOf(inDays(2)), '09:00 AM']]);

  // A tap beside the sheet must not close it, while the cross calls `onClose` once.
  await fireEvent.press(screen.getByTestId('overlay-backdrop'));
  expect(onClose).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId('button-cross'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

/**
 * A slot as the back end sends it; `hub` makes two slots with the same time distinguishable.
 */
const slot = (slotDisplayTime: string, hub = '') => ({
  slotDetail: { slotDisplayTime, internalSlots: [hub] },
  isPaidSlot: null,
});

// The times sit on the edges of the parts: 12:00 PM belongs to the afternoon and 05:00 PM to the
// evening, since each part includes its start but not its end. 05:30 AM and 11:00 PM fall outside
// all three.
test('shows each time once, in its part of the day', () => {
  const times = ['05:30 AM', '06:00 AM', '11:30 AM', '12:00 PM', '05:00 PM', '10:30 PM', '11:00 PM'];
  const { slots } = daySlotsOf({
    available_slots: [...times.map((time) => slot(time, 'first')), slot('12:00 PM', 'second')],
    distanceCharges: null,
    slotDurationInMinutes: null,
  });
  expect(phasesOf(slots).map((phase) => [phase.title, ...phase.slots.map(({ value }) => value)])).toEqual([
    ['Morning', '06:00 AM', '11:30 AM'],
    ['Afternoon', '12:00 PM'],
    ['Evening', '05:00 PM', '10:30 PM'],
  ]);
  // Of the two slots at noon the first one is kept, and a missing charge becomes 0.
  const noon = slots.find(({ key }) => key === '12:00 PM')?.slotInfo satisfies SlotInfo | undefined;
  expect(noon).toMatchObject({ internalSlots: ['first'], distanceCharges: 0 });
});

// 11:45 AM plus 30 minutes has to switch to PM. `bookableDays` counts today as well: 0 falls back
// to four days ahead and gives 5, while 6 gives 7.
test.each([
  [slotText('07:00 AM', 0), '07:00 AM'],
  [slotText('11:45 AM', 30), '11:45 AM - 12:15 PM'],
  [bookableDays(0).length, 5],
  [bookableDays(6).length, 7],
])('%s is %s', (shown, expected) => expect(shown).toBe(expected));
