/*
 * Tests the status badge, the collector's card and notices, and the rule for who in a family can
 * receive an order. Components are rendered and pressed as a user would, while noticeOf,
 * isBadgeBelowName and patientRows are called directly. Alert and Linking are replaced by spies
 * where a press could reach them, so their calls can be counted.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { patientRows } from '@/components/shared/people/sheet/patientRows';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { AgentDetailsCard } from './AgentDetailsCard';
import { isBadgeBelowName, noticeOf } from './collector';
import { OrderStatusBadge } from './OrderStatusBadge';

// Puts the real Alert and Linking methods back, so spies and their call counts do not leak into
// the next test.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['PHLEBO_CHECK_IN', false, 'Velora Agent on the way', '#FFF0B3'],
  ['PICKUP_CONFIRMED', false, 'Velora Agent Is On The Way', '#FFF0B3'],
  ['SAMPLE_NOT_COLLECTED_IN_LAB', true, '2nd Sample Pending', '#FFF0B3'],
  ['REFUND_REQUEST_INITIATED', false, 'Refund Request Initiated', '#E3FCEF'],
  ['ORDER_CANCELLED', false, 'Order Cancelled', '#FFEBE6'],
])('badge of %s', async (status, isOther, label, backgroundColor) => {
  // The red background from the caller must lose to the colour that belongs to the status.
  await render(
    <OrderStatusBadge titleText={status} customText={isOther} containerStyle={{ backgroundColor: 'red' }} />,
  );
  expect(screen.getByText(label).parent).toHaveStyle({ backgroundColor });
});

test('what there is no word for leaves no trace', async () => {
  await render(
    <>
      <OrderStatusBadge titleText="DEPT_RECEIVED" />
      <InfoMessage content="" />
    </>,
  );
  // Null means that nothing at all was rendered; even an empty wrapper would fail here.
  expect(screen.toJSON()).toBeNull();
});

const list = AppRoutes.YourOrdersTest;

test('tells of calls before the collector sets out, then of the arrival', () => {
  // allowCalling is left out, so the notice about calls falls back to allowCallingETAText.
  const collector = {
    allowCallingETAText: 'Calls from 6 AM',
    checkinDateTime: '2030-05-01T09:30:00',
    phleboTrackLink: 'x',
  };
  expect(noticeOf(collector, 'PICKUP_REQUESTED', list)).toEqual({ kind: 'call', text: 'Calls from 6 AM' });
  // Only the shape of the time is matched, not its value.
  expect(noticeOf(collector, 'PHLEBO_CHECK_IN', list)).toMatchObject({
    text: expect.stringMatching(/^Velora Agent will arrive by \d+:\d\d [AP]M$/),
  });
  // The message replaces the arrival time only when the flag and the text are both set.
  const late = { ...collector, isPhleboETAElapsed: true, phleboETAElapsedMessage: 'Any minute now' };
  expect(noticeOf(late, 'PHLEBO_CHECK_IN', list)).toMatchObject({ text: 'Any minute now' });
  // A tracking link alone gives no notice; an arrival time is required.
  expect(noticeOf({ phleboTrackLink: 'x' }, 'PHLEBO_CHECK_IN', list)).toBeUndefined();
  // The order's own page is ruled out before the status is looked at.
  expect(noticeOf(late, 'PHLEBO_CHECK_IN', AppRoutes.TestOrderDetails)).toBeUndefined();
  const named = (name: string) => ({ phleboOTP: '1234', diagnosticPhlebotomists: { name } });
  // The limit is 16 characters and the comparison is strict, so a name of 16 stays beside the
  // badge and one of 17 moves it below.
  expect([16, 17].map((length) => isBadgeBelowName(named('a'.repeat(length)), false))).toEqual([false, true]);
});

test('opens no tracking page of a stranger but says so, and calls only when that is possible', async () => {
  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const call = jest.fn();
  // Builds the same card each time with only allowCalling changed, so a difference in behaviour
  // can come from nothing else.
  const card = (allowCalling: boolean) => (
    <AgentDetailsCard
      phleboDetailsObject={{
        allowCalling,
        checkinDateTime: '2030-05-01T09:30:00',
        phleboTrackLink: 'https://strange.example/track',
        diagnosticPhlebotomists: { name: 'Ravi', mobile: '9000000000', rating: 4.5 },
      }}
      orderId={7}
      orderLevelStatus="PHLEBO_CHECK_IN"
      isDiagnosticOrvanaSubscription={false}
      source={list}
      onPressCallOption={call}
    />
  );
  await render(card(false));
  await fireEvent.press(screen.getByTestId('button-profilePic'));
  await fireEvent.press(screen.getByText('TRACK VELORA AGENT'));
  expect(call).not.toHaveBeenCalled();
  expect(open).not.toHaveBeenCalled();
  // Two presses lead to one alert in all.
  expect(tell).toHaveBeenCalledTimes(1);
  // Updates the mounted card in place. The call count is still zero at this point, so the last
  // expectation concerns only the press that follows.
  await screen.rerender(card(true));
  await fireEvent.press(screen.getByTestId('button-profilePic'));
  expect(call).toHaveBeenCalledWith('Ravi', '9000000000');
});

test('an order goes only to whom its tests are for', () => {
  const of = (id: string, gender: string, dateOfBirth: string | null = '1980-01-01') => ({
    id,
    uhid: id,
    gender,
    dateOfBirth,
  });
  // Ten years before today, which keeps the child a child in any year.
  const born = new Date();
  born.setFullYear(born.getFullYear() - 10);
  const family = [
    of('mother', 'FEMALE'),
    of('father', 'MALE'),
    of('other', 'OTHER', null),
    of('child', 'FEMALE', born.toISOString().slice(0, 10)),
    { ...of('stranger', 'FEMALE'), uhid: '' },
  ];
  // Collects the ids of rows that are shown but disabled; a person without a row does not appear
  // in the result.
  const barred = (rules: Parameters<typeof patientRows>[1]) =>
    patientRows(family, rules).flatMap(({ patient, isDisabled }) => (isDisabled ? patient.id : []));
  const items = [{ itemObj: { gender: 'F' } }];
  // The father is barred by gender and the child by age, although her gender fits. The person with
  // gender OTHER and no date of birth stays selectable.
  expect(barred({ isForOrder: true, items })).toEqual(['father', 'child']);
  // isUnrestricted lifts both bars, and outside an order neither applies.
  expect(barred({ isForOrder: true, items, isUnrestricted: true })).toEqual([]);
  expect(barred({ isForOrder: false, items })).toEqual([]);
  // Five people give four rows, so one is left out altogether and not merely disabled.
  expect(patientRows(family, { isForOrder: false })).toHaveLength(4);
});
