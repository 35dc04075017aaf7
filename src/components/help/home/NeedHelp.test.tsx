/*
 * Runs the help home page against a signed-in test account and checks where each tap leads and
 * with which parameters. The first test walks through topics, orders and earlier enquiries, the
 * second changes data while another page is open, and the last makes the topics fail to load. All
 * of them open the page through show, and the first two wait with hasLoaded before they press
 * anything.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { SEND_HELP_EMAIL } from '@/graphql/documents/help/tickets';
import {
  CANCEL_MEDICINE_ORDER_OMS,
  GET_MEDICINE_ORDER_CANCEL_REASONS_V2,
  GET_MEDICINE_ORDERS_OMS__LIST,
} from '@/graphql/documents/pharmacy/orders';
import { disturb, familyOf } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { press } from '../testFrame';
import { NeedHelp } from './NeedHelp';

const { HelpChatScreen, MyOrdersHelpScreen, NeedHelpDiagnosticsOrder, NeedHelpQueryDetails } = AppRoutes;
/**
 * The routes that the taps in these tests are expected to reach.
 */
const ways = [HelpChatScreen, MyOrdersHelpScreen, NeedHelpDiagnosticsOrder, NeedHelpQueryDetails];
const show = (mobile: string) => showWidget(mobile, NeedHelp, ways);
/**
 * Resolves once nothing labelled as loading is left. The heading alone is not enough, because
 * topics can be drawn while other loads still run.
 */
const hasLoaded = () => waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());

test('leads to the orders of a topic, to the issues of an order or topic, and to earlier enquiries', async () => {
  const mobile = '9829000101';
  await show(mobile);
  await screen.findByText('SELECT THE CATEGORY YOU HAVE AN ISSUE WITH');
  await hasLoaded();
  await press('Lab Tests');
  // The same matcher serves queries and buCategories, since the page passes its loaded topics
  // under both names.
  const topics = expect.arrayContaining([expect.objectContaining({ codeKey: 'lab_tests' })]);
  expect(await whereItLed()).toEqual([
    MyOrdersHelpScreen,
    expect.objectContaining({
      queries: topics,
      buCategories: topics,
      queryIdLevel1: 'lab_tests',
      sourcePage: 'Need Help Home - Bu Module',
    }),
  ]);
  // This topic has a route of its own, unlike the one before, which goes to the list of orders
  // first.
  await press('Reports of Lab Tests');
  expect((await whereItLed())?.[0]).toBe(NeedHelpDiagnosticsOrder);
  await press('Orvana Membership');
  expect((await whereItLed())?.[0]).toBe(NeedHelpQueryDetails);
  // An order skips the choice of topic: its line of business alone supplies the key and name
  // expected below.
  await press(/Dr\. /);
  expect(await whereItLed()).toEqual([
    NeedHelpQueryDetails,
    expect.objectContaining({
      queryIdLevel1: 'doctor_appointments',
      queryName1: 'Appointments',
      orderDetail: expect.objectContaining({ BU: 'Doctor Appointments' }),
    }),
  ]);
  await toldBy(mobile, 'Need Help Home Viewed', { 'Navigation Source': 'My Account' });

  await press('View previous enquiries');
  await press(/My report is delayed/);
  // The source differs from that of a ticket opened on the home view, so this also proves that the
  // list was showing.
  expect(await whereItLed()).toEqual([
    HelpChatScreen,
    expect.objectContaining({ sourcePage: 'Previous Enquires' }),
  ]);
  // The month labels are the headings that match, three capitals and two digits, so the tickets
  // must span two months.
  expect(screen.getAllByRole('heading', { name: /^[A-Z]{3} \d\d$/ })).toHaveLength(2);
  // Going back from the list returns to the ways to help and does not leave the page.
  await press('Back');
  await screen.findByText('SELECT THE CATEGORY YOU HAVE AN ISSUE WITH');
});

/**
 * Cancels the second order of the account's list, with the first reason of the first bucket
 * offered for it. The assertions rely on test data with at least two orders and one reason;
 * otherwise this throws before the mutation.
 */
async function cancelAnOrder({ client }: Awaited<ReturnType<typeof signInForTests>>) {
  const { data } = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables: {} });
  const [, placed] = data.getMedicineOrdersOMSList!.medicineOrdersList!;
  const orderNo = placed!.orderAutoId!;
  const asked = await client.query({
    query: GET_MEDICINE_ORDER_CANCEL_REASONS_V2,
    variables: { getMedicineOrderCancelReasonsV2Input: { orderId: orderNo } },
  });
  const [bucket] = asked.data.getMedicineOrderCancelReasonsV2!.cancellationReasonBuckets!;
  const cancelReasonCode = bucket!.reasons![0]!.reasonCode;
  const variables = { medicineOrderCancelOMSInput: { orderNo, cancelReasonCode } };
  await client.mutate({ mutation: CANCEL_MEDICINE_ORDER_OMS, variables });
}

test('what was asked and cancelled meanwhile shows on the way back', async () => {
  const mobile = '9729000102';
  await show(mobile);
  await screen.findByText('SELECT THE CATEGORY YOU HAVE AN ISSUE WITH');
  await hasLoaded();
  // Proves that the order starts out as placed, so the later check for its cancelled state shows a
  // real change.
  screen.getByText('Order placed');
  await press('Medicines');
  await screen.findByText('Elsewhere');
  const user = await signInForTests(mobile);
  const { client } = user;
  // Both changes go straight through a client, not through the page, so the page has to pick them
  // up by loading again.
  await cancelAnOrder(user);
  const patientId = (await (await familyOf(mobile))())[0]?.id ?? '';
  // The reason given here comes back as the category of the ticket, which the last check of this
  // test relies on.
  const HelpEmailInput = { patientId, category: 'Medicines', reason: 'A strip is missing', comments: 'One' };
  await client.mutate({ mutation: SEND_HELP_EMAIL, variables: { HelpEmailInput } });
  await whereItLed();
  await screen.findByText('Order cancelled');
  expect(screen.queryByText('Order placed')).toBeNull();
  await press(/Medicines: A strip is missing/);
  expect(await whereItLed()).toEqual([
    HelpChatScreen,
    expect.objectContaining({ ticket: expect.objectContaining({ category: 'A strip is missing' }) }),
  ]);
});

test('says when the topics cannot be loaded', async () => {
  // Only the load of the topics is disturbed, and that one failure must be enough to bring up the
  // alert.
  disturb('getHelpTicketCategoriesV2', 'noConnection');
  await show('9829000103');
  expect(await screen.findByText('Uh oh.. :(')).toBeOnTheScreen();
});
