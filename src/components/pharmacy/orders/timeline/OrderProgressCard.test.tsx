/*
 * Tests how a step of the timeline is drawn, first through lookOf alone and then through a
 * rendered card. The table builds a list of steps, picks one by its index and compares just the
 * listed parts of its look. The last test renders a cancelled step to check its date, its time and
 * the link inside its message.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { lookOf, PLANNED, type Place, type Step } from './model';
import { OrderProgressCard } from './OrderProgressCard';

/**
 * The index serves as id and as last digit of the hour, so the steps lie an hour apart from 10:00
 * on; this holds for up to ten steps.
 */
const steps = (...codes: string[]): Step[] =>
  codes.map((orderStatus, at) => ({ id: `${at}`, orderStatus, statusDate: `2024-03-05T1${at}:00:00` }));
const planned: Step = { id: PLANNED, orderStatus: 'DELIVERED', statusDate: '2024-03-07T10:00:00' };

/**
 * The date is taken from the step at the index, since lookOf finds a step among its namesakes by
 * date.
 */
const place = (allStatusesList: Step[], at: number, given: Partial<Place>): Place => ({
  status: '',
  currentStatus: '',
  allStatusesList,
  statusDate: allStatusesList[at]?.statusDate,
  isStatusDone: true,
  whenShowStatus: () => false,
  ...given,
});

const out = { status: 'Out for Delivery', currentStatus: 'Out for Delivery' };
/**
 * "Out for Delivery" occurs at 10:00 and at 12:00. The step at index 0 is the earlier namesake,
 * with a solid line and 7 dashes; the one at index 2 is the latest, with a dashed line and 10.
 */
const attempted = [...steps('OUT_FOR_DELIVERY', 'DELIVERY_ATTEMPTED', 'OUT_FOR_DELIVERY'), planned];
/**
 * Here the last step that is done is ORDER_VERIFIED, so on hold the dashes start below it and the
 * line below ORDER_PLACED stays solid.
 */
const held = [...steps('ORDER_PLACED', 'ORDER_VERIFIED'), planned];
const hold = { status: 'Order Verified', currentStatus: 'On Hold' };
const shipped = { status: 'Shipped', currentStatus: 'Shipped', whenShowStatus: () => true };
const cancelled = {
  status: 'Order Cancelled',
  currentStatus: 'Order Cancelled',
  nextItemStatus: 'NOT_EXIST',
};

test.each<[string, Place, Partial<ReturnType<typeof lookOf>>]>([
  [
    'the earlier of two',
    place(attempted, 0, out),
    { isLatest: false, marker: 'dot', line: 'solid', dashes: 7 },
  ],
  [
    'the later of two',
    place(attempted, 2, out),
    { isLatest: true, marker: 'current', line: 'dashed', dashes: 10 },
  ],
  [
    'a planned one',
    place(held, 2, { status: 'Order Delivered', isStatusDone: false }),
    { marker: 'ring', line: 'dashed' },
  ],
  ['the last before a hold', place(held, 1, hold), { marker: 'dot', line: 'dashed', dashes: 10 }],
  ['one long before a hold', place(held, 0, { ...hold, status: 'Order Placed' }), { line: 'solid' }],
  ['one with a courier', place([...steps('SHIPPED'), planned], 0, shipped), { hasCourier: true, dashes: 10 }],
  [
    'a cancellation',
    place(steps('CANCELLED'), 0, cancelled),
    { marker: 'dot', line: 'none', isFailure: true },
  ],
  [
    'one of an unreadable time',
    place([{ orderStatus: 'OUT_FOR_DELIVERY', statusDate: 'soon' }, planned], 0, out),
    { isLatest: false, marker: 'dot', line: 'solid' },
  ],
])('the look of a step: %s', (_, given, expected) => expect(lookOf(given)).toMatchObject(expected));

test('an address in a message is a link', async () => {
  const onPress = jest.fn();
  await render(
    <OrderProgressCard
      {...place(steps('CANCELLED'), 0, cancelled)}
      date="5 March, 2024"
      time="10:00 AM"
      showCurrentStatusDesc
      getOrderDescription={{ description: 'Chat with us at https://chat.example/7 for help', onPress }}
      renderCourierTrackingCta={() => null}
      reUploadPrescription={() => {}}
    />,
  );
  // Both texts come from the step's statusDate, which is why "10:00" appears and not the "10:00
  // AM" of the time prop.
  expect(screen.getByText('MAR 5')).toBeTruthy();
  expect(screen.getByText('10:00')).toBeTruthy();
  expect(screen.getByText('Chat with us at Click Here for help')).toBeTruthy();
  await userEvent.press(screen.getByText('Click Here'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
