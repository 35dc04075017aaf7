/*
 * Plays through what the help page does for medicine orders at different statuses: cancelling,
 * telling of a delay, returning and refunding. `openFor` signs in with a number, finds that user's
 * order at the wanted status and opens the page with it. The tests then tap issues by their
 * visible names and check either the text that appears or, through `whereItLed`, the route and its
 * parameters. The last test calls `delayMessage` directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, DeviceEventEmitter } from 'react-native';
import { AppRoutes } from '@/common/routes';
import type { IssuesParams } from '@/components/shared/help/params';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { SAVE_RETURN_REQUEST } from '@/graphql/documents/pharmacy/returns';
import { disturb } from '../../../../jest/showScreen';
import { showWidget, whereItLed } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { NeedHelpQueryDetails } from '../issues/NeedHelpQueryDetails';
import { askForTickets } from '../shared/conversations';
import { press } from '../testFrame';
import { delayMessage } from './model';

/**
 * Replaces the native alert, so that a failure can be checked by the arguments it was called with.
 */
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const { HelpChatScreen, NeedHelpContentView, ReturnMedicineOrder } = AppRoutes;

type ReturnParams = {
  orderId: number;
  returnOrderItemDetails: { medicineOrderLineItems: { medicineSku: string }[] };
};

/**
 * The given parameters come last, so a test can reopen the page with exactly those that an earlier
 * tap produced.
 */
const open = (mobile: string, params: object) =>
  showWidget(
    mobile,
    NeedHelpQueryDetails,
    [AppRoutes.NeedHelpQueryDetails, HelpChatScreen, NeedHelpContentView, ReturnMedicineOrder],
    undefined,
    { queryIdLevel1: 'medicines', queryName1: 'Medicines', ...params },
  );

/**
 * Adds `BU` to the listed order, since the page chooses the status and issues of an order by it.
 * The signed-in client is returned so that a test can ask for or change data as the same user.
 */
async function openFor(mobile: string, status: string, more: IssuesParams = {}) {
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables: {} });
  const orders = data.getMedicineOrdersOMSList!.medicineOrdersList!;
  const order = orders.find(({ currentStatus }) => currentStatus === status)!;
  await open(mobile, { orderDetail: { ...order, BU: 'Medicines' }, ...more });
  return client;
}

test('an order is cancelled with a reason, and then help tells of its refund', async () => {
  const mobile = '9800320701';
  const disconnect = () => disturb('query getMedicineOrderOMSDetailsWithAddress', 'noConnection');
  // Cuts off the query for the order's details alone; the other requests still get through.
  let reconnect = disconnect();
  const refetchOrders = jest.fn();
  const client = await openFor(mobile, 'ON_HOLD', { refetchOrders });
  await press('I want to cancel my order');
  await waitFor(() => expect(told).toHaveBeenCalledWith('Uh oh.. :(', expect.any(String), expect.any(Array)));
  // Not being able to load the order must not be shown as a refusal to cancel it.
  expect(screen.queryByText(/reject the delivery at your doorstep/)).toBeNull();
  reconnect();

  await press('I want to cancel my order');
  await screen.findByText('SUBMIT REQUEST');
  // The back button closes the sheet and brings the list back, which the next tap on the same
  // issue depends on.
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await press('I want to cancel my order');
  // Picks one reason and then another, as a user does who changes their mind before sending.
  for (const name of ['I ordered by mistake', 'Wrong address'])
    await fireEvent.press(await screen.findByRole('radio', { name }));
  // The details fail again just as the request is sent. The cancellation itself goes through, so
  // the page must still say that it was accepted and show the order as cancelled.
  reconnect = disconnect();
  await press('SUBMIT REQUEST');
  await screen.findByText(/Your cancellation request has been accepted/);
  expect(refetchOrders).toHaveBeenCalled();
  await screen.findByText('Order cancelled');
  reconnect();

  await press('I need to know my refund status');
  const [name, params] = (await whereItLed())!;
  expect(name).toBe(AppRoutes.NeedHelpQueryDetails);
  // The tap is followed by hand: the first page is taken down and a new one is opened with the
  // parameters that were caught, which makes it the refund page.
  await screen.unmount();
  await open(mobile, params as object);
  await screen.findByText('Refund Details');
  expect(screen.getByText(/^Refund of Amount Rs \d/)).toBeOnTheScreen();
  expect(screen.queryByText('SELECT YOUR ISSUE')).toBeNull();
  await press('My issue is still not resolved');
  await fireEvent.changeText(screen.getByPlaceholderText('Tell us what went wrong...'), 'Nothing came');
  await press('RAISE AN ENQUIRY');
  await whereItLed();
  // The refund page was opened without a `queryName2`, so the name in the ticket has to come from
  // the tree.
  expect((await askForTickets(client))[0]).toMatchObject({
    category: 'I need to know my refund status',
    subject: 'I need to know my refund status',
  });
});

test('an order on its way is not cancelled, and help tells when it comes', async () => {
  await openFor('9800320702', 'OUT_FOR_DELIVERY');
  // The message is built before the article opens and travels in its parameters, with
  // OUT_FOR_DELIVERY turned into 'Out For Delivery'.
  await press('My order is delayed');
  expect(await whereItLed()).toEqual([
    NeedHelpContentView,
    expect.objectContaining({
      isTatBreached: false,
      orderDelayedMessage: expect.stringMatching(
        /status is "Out For Delivery"\. You will .* by \d+\w\w \w+ before/,
      ),
    }),
  ]);
  await press('I want to cancel my order');
  await screen.findByText(/can no longer be cancelled/);
  // The refusal takes the place of the whole list, so neither the other issues nor the entry for
  // an unlisted one may remain.
  for (const name of ['My order is delayed', 'My issue is not listed'])
    expect(screen.queryByRole('button', { name })).toBeNull();
});

test('a delivered order leads to its return by the rules', async () => {
  const client = await openFor('9800320703', 'DELIVERED');
  await press('I would like to return the order');
  await screen.findByText(/You can return unopened medicines/);
  await press('CONTINUE');
  const [name, params] = (await whereItLed())!;
  expect(name).toBe(ReturnMedicineOrder);

  // Uses the order number and the first returnable item handed to the return page to file a real
  // return, without going through that page.
  const { orderId: orderAutoId, returnOrderItemDetails: returnable } = params as ReturnParams;
  const medicineSku = returnable.medicineOrderLineItems[0]!.medicineSku;
  const returnLineItems = [{ medicineSku, quantity: 1, reasonCode: 'OTHER' }];
  await client.mutate({
    mutation: SAVE_RETURN_REQUEST,
    variables: { orderAutoId, refundType: 'PREPAID', returnLineItems },
  });
  // With a return on record, the same tap must lead to a notice to confirm and not to the return
  // policy again.
  await press('I would like to return the order');
  await press('OK');
  expect(screen.queryByText('Return Policy')).toBeNull();
});

// The page has no return to offer at this status, so the tap unfolds the enquiry form in place and
// opens no overlay.
test('an order that cannot be sent back any more leads to an enquiry', async () => {
  await openFor('9800320704', 'RETURN_REFUND_INITIATED');
  await press('I would like to return the order');
  await screen.findByPlaceholderText('Tell us what went wrong...');
  expect(screen.queryByText('Return Policy')).toBeNull();
});

test('what was bought in a store leads to the answer on its return', async () => {
  await openFor('9800320706', 'PURCHASED_IN_STORE');
  await press('How do I return an item to the store?');
  expect((await whereItLed())![0]).toBe(NeedHelpContentView);
});

// A missed delivery is refused with its own advice, the text that the first test makes sure is
// absent after a failed load.
test('who has missed a delivery is told to refuse the next one', async () => {
  await openFor('9800320705', 'DELIVERY_ATTEMPTED');
  await press('I want to cancel my order');
  expect(await screen.findByText(/please reject the delivery at your doorstep/)).toBeOnTheScreen();
});

// The first row is late and gets the other text. In the second, 19:30 is told as 07:30 PM. The
// third has neither time, so the sentence that would name one is cut out and no gap is left.
test.each([
  [{ isLate: true, orderTat: '2024-03-05T19:30:00' }, /^Your order status is "On Hold"\. Due to heavy/],
  [{ isLate: false, orderTat: '2024-03-05T19:30:00' }, /by 5th March before 07:30 PM\. We are/],
  [{ isLate: false, orderTat: null }, /^Your order status is "On Hold"\. We are/],
])('about an order with %j', (delay, text) => {
  expect(delayMessage({ status: 'ON_HOLD', etd: null, ...delay })).toMatch(text);
});
