/*
 * Drives changes of orders through the screen, from the button on the card to the message at the
 * end, while `disturb` spoils or replaces single answers of the back end. The tests cover moves
 * whose answer is lost, an order cancelled elsewhere meanwhile, a move in place of a cancellation,
 * and cancellations that succeed or are refused. Each test shows the orders of a different number.
 * The presses follow the order of the sheets, so a new step between them has to be added here too.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { diagnosticCancelOrder, getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { disturb } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { toldBy } from '../../../../../jest/showWidget';
import { press, showOrders } from './testFrame';

const change = /^RESCHEDULE \| CANCEL/;
const choose = (name: string) => press(name, 'radio');

/** Answers a change in place of the back end, and keeps what was asked. */
function answer(name: string, given: object) {
  // Handed out while still empty and filled as requests arrive, so it should be read only after
  // the outcome is on the screen.
  const asked: object[] = [];
  disturb(name, (request) => {
    asked.push((JSON.parse(request) as { variables: object }).variables);
    // `name` is both the operation and the field of its answer, so this works only for calls where
    // the two are the same.
    return { data: { [name]: given } };
  });
  return asked;
}

async function pickTime(time: string) {
  const days = await screen.findAllByTestId('button-testSlotSelection');
  // The fifth day on offer, so the picker has to show at least five.
  await fireEvent.press(days[4]!);
  // The visit of today, behind it, may be at the same time.
  await choose(time);
  await press('DONE');
}

test('moves everybody who was booked for a visit, also when the answer is lost', async () => {
  const mobile = '9805100028';
  await showOrders(mobile);
  // With this answer lost, the success can only be learnt by asking for the order afterwards.
  disturb('rescheduleDiagnosticsOrderv2', 'lostAnswer');
  await press(change);
  await press('PROCEED TO RESCHEDULE');
  await screen.findByText('1 orders will be Rescheduled');
  await press('CONTINUE');
  await choose('I could not fast before the test');
  await press('RESCHEDULE NOW');
  await pickTime('10:00 AM - 10:30 AM');
  await screen.findByText(/^Your order has been rescheduled for \d{4}-\d\d-\d\d, 10:00 AM!$/);
  // More than one match is needed, since the orders of the others on this visit must show the new
  // time as well.
  await waitFor(() => expect(screen.getAllByText('10:00 AM - 10:30 AM').length).toBeGreaterThan(1));
  await toldBy(mobile, 'Diagnostic order rescheduled', {
    'Reschedule reason': 'I could not fast before the test',
    'Slot Time': '10:00 AM',
  });
});

test('an order that was cancelled on another phone is not told as moved with the others of its visit', async () => {
  const mobile = '9805100091';
  await showOrders(mobile);
  await press(change);
  await press('PROCEED TO RESCHEDULE');
  await press('CONTINUE');
  await choose('I could not fast before the test');
  await press('RESCHEDULE NOW');
  // A second client for the same number plays the other phone, so the screen under test does not
  // learn of the cancellation.
  const { client } = await signInForTests(mobile);
  const { data } = await act(() => getDiagnosticsOrder(client, mobile, 50, 1));
  // Picks an order whose visit is shared by several people.
  const order = data.getDiagnosticOrdersListByMobile!.ordersList!.find(
    (one) => one?.attributesObj?.isMultiUhid,
  )!;
  const reason = 'Changed my mind';
  const cancelled = {
    orderIds: [order.id],
    patientId: order.patientId,
    reason,
    allowCancellationRequest: true,
  };
  // Has to happen after the sheets were opened and before the slot is sent, so that the move
  // starts from an outdated order.
  await act(() => diagnosticCancelOrder(client, cancelled));
  await pickTime('10:00 AM - 10:30 AM');
  expect(await screen.findByText(/^This order was cancelled meanwhile/)).toBeOnTheScreen();
});

test('a second move counts as done only when the visit is at the time that was chosen', async () => {
  await showOrders('9805100049');
  async function moveTo(time: string) {
    await press(change);
    await press('PROCEED TO RESCHEDULE');
    await press('CONTINUE');
    await choose('I could not fast before the test');
    await press('RESCHEDULE NOW');
    await pickTime(time);
    await screen.findByText(/^The connection was lost, so we cannot tell yet/);
    // The message must be closed before the card can be pressed for the second move.
    await press('OK, GOT IT');
  }
  disturb('rescheduleDiagnosticsOrderv2', 'lostAnswer');
  // The first move arrives, but neither its answer nor the question about the order gets through,
  // so the app cannot tell what happened.
  const restore = disturb('getDiagnosticOrderDetails', 'noConnection');
  await moveTo('10:00 AM - 10:30 AM');
  restore();
  // Now the question works again and the move does not. The order is found at 10:00 AM, moved
  // indeed but not to the 01:00 PM just chosen, and this must not pass for success.
  disturb('rescheduleDiagnosticsOrderv2', 'noConnection');
  await moveTo('01:00 PM - 01:30 PM');
  await waitFor(() => expect(screen.getAllByText('10:00 AM - 10:30 AM').length).toBeGreaterThan(1));
});

test('a visit that is moved in place of being cancelled takes the reason along', async () => {
  await showOrders('9800000752');
  // A refusal is enough here, as only what was asked matters.
  const asked = answer('rescheduleDiagnosticsOrderv2', { status: false, message: 'SLOT_ALREADY_BOOKED' });
  await press(change);
  await choose('Cancel Booking');
  await press('PROCEED TO CANCEL');
  // The same label stands on two sheets: the first press leaves the options, the second the
  // retention offer.
  await press('PROCEED TO CANCEL');
  await choose('I am not available at location');
  await press('RESCHEDULE');
  await press('CONTINUE');
  // No reason for moving is asked in between, because the one for cancelling is carried over.
  await pickTime('10:00 AM - 10:30 AM');
  await screen.findByText('Cannot book same slot');
  expect(asked).toMatchObject([{ reason: 'I am not available at location', source: 'MOBILE' }]);
});

test('cancels an order for a reason in own words', async () => {
  await showOrders('9800000753');
  await press(change);
  await choose('Cancel Booking');
  await press('PROCEED TO CANCEL');
  await screen.findByText('You are missing out on ₹100 Cashback if you cancel');
  await press('GO BACK');
  await press('PROCEED TO CANCEL');
  await press('PROCEED TO CANCEL');
  await choose('Others (Please specify)');
  const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Your reason'), text);
  // Ten characters as typed but eight once trimmed, so still below the shortest that is accepted.
  await write('Too late  ');
  expect(screen.getByRole('button', { name: 'CANCEL NOW' })).toBeDisabled();
  await write('The neighbour is ill');
  // Spied on only from here, so that the loads before the cancellation are not counted.
  const sent = jest.spyOn(globalThis, 'fetch');
  await press('CANCEL NOW');
  await screen.findByText('Your order has been cancelled successfully!');
  await screen.findByText(/^Order was cancelled : +The neighbour is ill$/);
  const bodies = sent.mock.calls.map(([, init]) => String(init?.body));
  // The list of orders is fetched again exactly once after the cancellation.
  expect(bodies.filter((body) => body.includes('getDiagnosticOrdersListByMobile'))).toHaveLength(1);
  sent.mockRestore();
});

test('says why an order still stands', async () => {
  await showOrders('9800000754');
  const asked = answer('cancelDiagnosticOrdersv2', { status: false, message: 'Somebody is at your door.' });
  await press(change);
  await choose('Cancel Booking');
  await press('PROCEED TO CANCEL');
  await press('PROCEED TO CANCEL');
  await choose('I found a better price');
  // A detail of the reason, which is expected below joined to it with a dash.
  await press('My doctor');
  await press('CANCEL NOW');
  await screen.findByText('Somebody is at your door.');
  expect(asked).toMatchObject([
    { cancellationDiagnosticsInput: { reason: 'I found a better price - My doctor', comment: '' } },
  ]);
});
