/*
 * Fills the cart of a mounted review page, presses its pay button and checks where the app went
 * and with what parameters. The page tests take their page and a view of the live cart from
 * `reviewer`, and wait with `payable` or inside `fill` until the button can be pressed. `disturb`
 * changes the answer of one named operation, so that lost answers and refusals can be played
 * through. The page tests each sign in with a mobile number of their own, which keeps their orders
 * apart. The table tests and the last one need no page: they call the functions of the refusal
 * module directly.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { updateAddress } from '@/components/shared/addresses/savedAddresses';
import { deleteProfile } from '@/components/shared/people/saving/changes';
import type { PaymentParams } from '@/components/shared/payment/types';
import {
  diagnosticOrderDetails,
  diagnosticPaymentSettings,
  getDiagnosticsOrder,
} from '@/graphql/calls/labTestOrders';
import { CREATE_ORDER, GET_ORDER_INFO } from '@/graphql/documents/payments/orders';
import { createRejectedItemsCartItems } from '@/helpers/labTests/lines';
import { isDiagnosticSelectedCartEmpty } from '@/helpers/labTests/patients';
import { labTestBuyer, labTests } from '../../../../../jest/labTestBuyer';
import { planBuyer } from '../../../../../jest/planBuyer';
import { disturb } from '../../../../../jest/showScreen';
import { whereItLed } from '../../../../../jest/showWidget';
import { overlapsIn, refusalOf, revisedCartText } from './refusal';
import { itemsWith, payable, reviewer, type Booking } from './testFrame';
import { passTime } from '../../../../../jest/passTime';

/**
 * Joins the children of the text and strips the currency sign and commas, so "₹1,999" becomes
 * 1999. With either left in, `Number` would give NaN.
 */
const shownPrice = () => Number(screen.getByTestId('priceToShow').children.join('').replaceAll(/[₹,]/g, ''));
const payButton = () => screen.getByTestId('button-MAKE PAYMENT');

/** Where the order was handed over to. */
async function handedOver() {
  // The route and its parameters are read only after this text shows, since the press returns
  // before the order has been saved and handed over.
  await screen.findByText('Elsewhere');
  return (await whereItLed()) as [string, PaymentParams];
}

/**
 * Each row has a title, a mobile number and the carts ordered with it. The inner lists of
 * `patients` follow the order of the family: `[[101, 104], [101], [102]]` gives two tests to the
 * first and one each to the next two. The optional number is the exact sum expected; without it
 * the sum only has to agree with the page.
 */
const bookings: [string, string, [Booking, number?][]][] = [
  [
    'a member pays',
    '9800000701',
    [
      [{ patients: [[101]] }, 305],
      [{ patients: [[201]] }, 1699],
      [{ patients: [[101, 104], [101], [102]] }],
      [{ patients: [[201], [103]], coupon: 'TESTS15' }],
      [{ patients: [[201], [101]], coupon: 'CHECKUP20' }],
      [{ patients: [[201, 103]], coupon: 'LABMRP10' }],
      [{ patients: [[101]], coupon: 'FREEVISIT', isEarly: true }, 255],
    ],
  ],
  [
    'others pay',
    '9700000702',
    [
      [{ patients: [[201]] }, 1999],
      [{ patients: [[103]] }],
      [{ patients: [[102]], isEarly: true }],
      [{ patients: [[103, 201]], buysPlan: true }],
      [{ patients: [[101], [201]], buysPlan: true, coupon: 'TESTS15' }],
      [{ patients: [[103], [102]], coupon: 'LABMRP10' }],
    ],
  ],
];

// Three sums have to agree: the price on the page, the total of the payment order in the back end,
// and the amount handed to the payment route. A price worked out differently in one place fails
// here even for carts without an expected number.
test.each(bookings)('%s what the page has shown and the back end asks for', async (_, mobile, carts) => {
  const { client, fill } = await reviewer(mobile);
  for (const [booking, expected] of carts) {
    await fill(booking);
    // Read before the press, because the press leads away from the page that shows it.
    const shown = shownPrice();
    await userEvent.press(payButton());
    const [route, { amount, paymentId }] = await handedOver();
    const variables = { order_id: paymentId };
    const { data } = await client.query({ query: GET_ORDER_INFO, variables });
    const settings = (await diagnosticPaymentSettings(client, paymentId)).data.getDiagnosticPaymentSettings;
    // `booking` stands on both sides so that a failure prints which cart of the loop it belongs
    // to. With one object for all values, a single failure also shows every sum next to the
    // others.
    expect({ booking, route, shown, amount, takesCash: settings?.cod }).toEqual({
      booking,
      // As the page says.
      takesCash: !booking.buysPlan,
      route: AppRoutes.PaymentMethods,
      shown: data.getOrderInternal?.total_amount,
      amount: expected ?? shown,
    });
  }
});

test('is placed once, however often it is pressed and sent', async () => {
  const mobile = '9700000703';
  const { client, fill } = await reviewer(mobile);
  const ordersOf = async () => {
    const { data } = await act(() => getDiagnosticsOrder(client, mobile, 50, 1));
    return data.getDiagnosticOrdersListByMobile?.ordersList ?? [];
  };
  // The customer may have orders already, so the end of the test compares with this count and not
  // with a fixed number.
  const before = await ordersOf();
  await fill({ patients: [[101]] });
  // The first press ends in the problem message. The second must then lead to payment without
  // leaving a second order behind.
  const recover = disturb('saveDiagnosticBookHCOrderv2', 'lostAnswer');
  await fireEvent.press(payButton());
  await screen.findByText(/There's been a problem with your booking/);
  recover();
  await userEvent.press(screen.getByText('OK, GOT IT'));
  passTime();

  // An order that has a number is placed.
  disturb('saveDiagnosticBookHCOrderv2', { without: ['status'] });
  // Without `status`, `saveBooking` judges by `status ?? orderID`, so the order number alone lets
  // this press go on to payment. If `status` were required, it would end as a refusal.
  await userEvent.press(payButton());
  const [, { paymentId, amount, orderDetails }] = await handedOver();
  // This customer is no member and buys no plan, so `orderDetails` must report 0 and not what a
  // member would have saved.
  expect(orderDetails.orvanaSaving).toBe(0);
  // The whole amount is left to be collected in cash and nothing is prepaid, which completes the
  // payment order without a payment page.
  const order_input = { payment_order_id: paymentId, cash_to_collect: amount, prepaid_amount: 0 };
  await act(() => client.mutate({ mutation: CREATE_ORDER, variables: { order_input } }));
  // Two presses and one lost answer add exactly one order.
  expect(await ordersOf()).toHaveLength(before.length + 1);
});

test('what another phone has changed is shown before anything is ordered', async () => {
  const mobile = '9700000709';
  const { client, patients, fill, cart } = await reviewer(mobile);
  // Presses, waits for the notice, closes it, and then waits until the button works again. Without
  // that last wait the next step could press while the page is still loading.
  const isTold = async (text: RegExp) => {
    await userEvent.press(payButton());
    await screen.findByText(text);
    await userEvent.press(screen.getByText('OK, GOT IT'));
    passTime();
    await payable('MAKE PAYMENT');
  };
  await fill({ patients: [[103]], buysPlan: true });
  // Stands in for the answer of the booking call and records whether it was sent. Both notices
  // have to come before that call, which the check further down proves.
  const ordered = jest.fn();
  const stop = disturb('saveDiagnosticBookHCOrderv2', ordered);

  const buyer = await planBuyer(mobile);
  const plan = Number(cart().selectedOrvanaPlan?.currentSellingPrice);
  expect(plan).toBeGreaterThan(0);
  // The membership is bought outside the page while the cart still holds one, as if on a second
  // phone.
  await act(async () => buyer.begin(await buyer.buy(), 199));
  await isTold(/^This has changed since you saw it: Orvana membership: active Please/);
  // A membership that is active already must leave the cart, or `goodsIn` would still list it and
  // it would be paid for twice.
  expect(cart().isOrvanaAddedToCart).toBe(false);

  const id = cart().deliveryAddressId;
  await act(() => updateAddress(client, patients[0]!.id, { id }, { addressLine1: '12 Rose Lane' }));
  await isTold(/^This has changed since you saw it: Address: 12 Rose Lane, /);
  expect(ordered).not.toHaveBeenCalled();
  // The booking call gets its real answer back, since the last press has to place the order.
  stop();

  await userEvent.press(payButton());
  await handedOver();
});

test('who has become a member on another phone pays the price of members', async () => {
  const mobile = '9700000761';
  const { fill } = await reviewer(mobile);
  await fill({ patients: [[101]] });
  // Taken before the membership is bought, so the final comparison is with the price for others.
  // The sum handed over has to be lower, not just the one on display.
  const fullPrice = shownPrice();
  const buyer = await planBuyer(mobile);
  await act(async () => buyer.begin(await buyer.buy(), 199));
  await userEvent.press(payButton());
  await screen.findByText(/^This has changed since you saw it: Orvana membership: active Please/);
  await userEvent.press(screen.getByText('OK, GOT IT'));
  passTime();
  await userEvent.press(await payable('MAKE PAYMENT'));
  const [, { amount }] = await handedOver();
  expect(amount).toBeLessThan(fullPrice);
});

test('whoever was deleted on another phone leaves the order, which then can be placed', async () => {
  const { client, patients, fill, cart } = await reviewer('9700000710');
  // Both have the same test, so the cart can only be checked by patient: after the deletion the
  // first one's entry must remain, though the test itself is in use by both.
  await fill({ patients: [[103], [103]] });
  await act(() => deleteProfile(client, patients[1]!.id));
  await userEvent.press(payButton());
  await screen.findByText(/^This has changed since you saw it: Patients: Asha Please/);
  await userEvent.press(screen.getByText('OK, GOT IT'));
  passTime();
  expect(cart().patientCartItems.map(({ patientId }) => patientId)).toEqual([patients[0]!.id]);
  await userEvent.press(await payable('MAKE PAYMENT'));
  await handedOver();
});

/** The back end knows of tests that share something where the application does not. */
function refuseFor(patientID: string, conflict: { itemToKeep: number[]; itemsWithConflicts: number[] }) {
  // `status` is false and not null, so `status ?? orderID` stays false and `saveBooking` returns
  // the results as refusals. The conflict list is what makes `refusalOf` choose the kind
  // "conflict".
  const refusal = {
    status: false,
    patientID,
    orderID: null,
    displayID: null,
    amount: null,
    errorMessageToDisplay: 'Two of your tests share a part.',
    attributes: { itemids: null, refreshCart: false, conflictedItems: [conflict] },
  };
  // Only the refused patient is in the answer, even when the cart has others. One refusal is
  // enough to stop the whole booking.
  disturb('saveDiagnosticBookHCOrderv2', () => ({
    data: { saveDiagnosticBookHCOrderv2: { patientsObjWithOrderIDs: [refusal] } },
  }));
}

test('tests that overlap with others leave the cart', async () => {
  const { fill, cart, patients } = await reviewer('9700000704');
  // Test 101 is there for both patients, but the conflict names only the first. It must leave that
  // patient's tests and stay with the second: `[[101, 103], [101]]` becomes `[[103], [101]]`.
  await fill({ patients: [[101, 103], [101]] });
  refuseFor(patients[0]!.id, { itemToKeep: [103], itemsWithConflicts: [101] });
  // Hidden elements are included so that the later check for null means the loader is gone, and
  // not merely hidden from accessibility queries.
  const loader = () => screen.queryByLabelText('Loading', { includeHiddenElements: true });
  await userEvent.press(payButton());
  const ok = await screen.findByText('OK, GOT IT');
  // The loader has to outlast the first message, because the cart is still being revised after it
  // is closed.
  expect(loader()).toBeOnTheScreen();
  await userEvent.press(ok);
  await screen.findByText('Your cart has been revised!');
  await waitFor(() => expect(loader()).toBeNull());
  expect(screen.getByText(/^The "Complete Blood Count.* included in another test "HbA1c/)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('OK, GOT IT'));
  // After the revision the customer is sent to choose a slot, not to payment, as the tests to be
  // collected are no longer the same.
  expect(await whereItLed()).toMatchObject([AppRoutes.TestSlotSelection, {}]);
  const left = isDiagnosticSelectedCartEmpty(cart().patientCartItems).map(({ cartItems }) =>
    cartItems.map(({ id }) => Number(id)),
  );
  expect(left).toEqual([[103], [101]]);
  // The kept tests are recorded as a text, so 103 is expected as "103".
  expect(cart().duplicateItemsArray).toMatchObject([{ patientId: patients[0]!.id, toKeepItemIds: '103' }]);
});

test('what a refused package had taken the place of is ordered again', async () => {
  const { fill, cart, patients } = await reviewer('9700000708');
  await fill({ patients: [[102, 103]] });
  // Selecting the package swaps the two tests for it. The button is awaited again afterwards, as
  // the price of the changed cart has to load.
  await userEvent.press(await screen.findByText('SELECT PACKAGE'));
  const button = await payable('MAKE PAYMENT');
  refuseFor(patients[0]!.id, { itemToKeep: [201], itemsWithConflicts: [202] });
  await userEvent.press(button);
  await userEvent.press(await screen.findByText('OK, GOT IT'));
  await screen.findByText('Your cart has been revised!');
  const [own] = isDiagnosticSelectedCartEmpty(cart().patientCartItems);
  // The refusal removes 202, and the tests it had replaced must come back, or the patient would
  // lose them unasked. Sorting makes the check independent of the order in which they return.
  expect(own?.cartItems.map(({ id }) => Number(id)).toSorted()).toEqual([102, 103]);
});

const held = (id: number, name: string, ...inclusions: number[]) => ({ id: String(id), name, inclusions });
/**
 * Chosen for their overlap with 201: test 101 lies wholly inside it, 202 shares 102 but not 103,
 * and 112 shares nothing that the cart knows of.
 */
const heldItems = [
  held(101, 'Blood Count', 101),
  held(201, 'Body Check', 101, 102, 104),
  held(202, 'Diabetes Check', 102, 103),
  held(112, 'Calcium', 112),
];
const inAll =
  'The "Blood Count" has been removed from your cart as it is already included in another test "Body Check" in your cart.';
const inPart =
  'The "Diabetes Check" has been removed from your cart as some of its tests are already included in "Body Check".';
const payNow = 'Kindly proceed to pay the revised amount';

// 202 is shared but not contained, so it gets the wording for a part. 112 shares no known test, so
// the refusal is taken at its word and the wording for full inclusion is used. With both kinds
// present, full inclusion is told first.
test.each([
  ['a test', [101], `${inAll} ${payNow}`],
  ['a package that only overlaps', [202], `${inPart} ${payNow}`],
  ['both', [101, 202], `${inAll} ${inPart} ${payNow}`],
  [
    'a test of which only the laboratory knows',
    [112],
    `${inAll.replace('Blood Count', 'Calcium')} ${payNow}`,
  ],
])('says truthfully why %s had to go', (_, removedIds, text) =>
  expect(revisedCartText([{ patientId: 'asha', removedIds, keptIds: [201] }], heldItems)).toBe(text),
);

test('a slot that has gone leads to the others', async () => {
  const { fill, cart } = await reviewer('9700000706');
  await fill({ patients: [[101]] });
  // Only the start time is changed, which leaves a slot that is no longer on offer. The updater
  // passes an empty slot through as it is.
  await act(async () => cart().setDiagnosticSlot((slot) => slot && { ...slot, slotStartTime: '03:10 AM' }));
  await userEvent.press(await payable('MAKE PAYMENT'));
  await screen.findByText('This slot has been booked. Please select a slot again.');
  await userEvent.press(screen.getByText('OK, GOT IT'));
  await screen.findByText('Elsewhere');
  expect(screen.queryByText('REVIEW ORDER')).toBeNull();
});

test('tests join an order that is paid in cash, also when nobody answers', async () => {
  const mobile = '9700000705';
  const { book, client } = await labTestBuyer(mobile);
  const { orders } = await book([labTests.sugar]);
  // Asks the back end anew on each call, so the last check sees the order as saved and not the
  // object fetched before the change.
  const orderOf = async () =>
    (await diagnosticOrderDetails(client, orders[0]!.id)).data.getDiagnosticOrderDetails!.ordersList!;
  const order = await orderOf();
  const added = await itemsWith(client, [101]);
  const { cart } = await reviewer(mobile);
  await act(async () => {
    // The change has to begin before the added tests are set, as it names the order they join and
    // the test already in it.
    cart().beginOrderChange(order, [labTests.sugar.itemId]);
    cart().setCartItems(added);
    cart().setModifiedPatientCart([{ patientId: order.patientId!, cartItems: added }]);
  });
  const button = await payable('PLACE ORDER (COD)');
  expect(shownPrice()).toBe(300);
  // The collector's confirmation is lost, so `payCollector` has to find out by asking whether the
  // payment order is completed. The result page must still be reached.
  disturb('wrapperProcessDiagnosticHCOrderCOD', 'lostAnswer');
  await userEvent.press(button);
  expect((await handedOver())[0]).toBe(AppRoutes.PaymentStatusDiag);
  // One line for the test booked first and one for the added test, under the same order id: no
  // second order was made.
  expect((await orderOf()).diagnosticOrderLineItems).toHaveLength(2);
});

test('a second sample is collected free of charge', async () => {
  const mobile = '9800000707';
  const { client, cart, fill } = await reviewer(mobile);
  // Fills an ordinary cart first, so that an address and a slot are in place before the resample
  // begins.
  await fill({ patients: [[101]] });
  const cartItems = createRejectedItemsCartItems([{ itemId: 101, mrp: 400, price: 300 }]);
  await act(async () => {
    const { data } = await getDiagnosticsOrder(client, mobile, 50, 1);
    const order = data.getDiagnosticOrdersListByMobile!.ordersList!.find(
      (one) => one?.orderStatus === 'PARTIAL_ORDER_COMPLETED',
    )!;
    // Taken out before `beginResample` and put back after it, so the page has a slot whatever that
    // call does to the cart.
    const { diagnosticSlot } = cart();
    cart().beginResample(order, cartItems);
    cart().setDiagnosticSlot(diagnosticSlot);
  });
  await userEvent.press(await payable('PLACE ORDER'));
  const [route, params] = await handedOver();
  expect(route).toBe(AppRoutes.PaymentStatusDiag);
  // The item carries a price of 300, yet the amount must be 0. With nothing to pay, the result
  // page is told of success directly.
  expect(params).toMatchObject({ amount: 0, isResampleFlow: true, paymentStatus: 'success' });
});

/**
 * Leaves out `status`, which counts as failed because `failedOf` keeps every result whose status
 * is not truthy.
 */
const refused = (message: string, more = {}) => ({ errorMessageToDisplay: message, attributes: more });

// The third row has "slot" in its message as well as a conflict, and the conflict must win. The
// empty result falls back to the general message, which therefore must not contain any of the
// words that mark a slot refusal.
test.each([
  ['slot', refused('This slot has gone.')],
  ['cart', refused('Prices have changed.', { refreshCart: true })],
  ['conflict', refused('This slot has gone.', { conflictedItems: [{ itemToKeep: [1] }] })],
  ['other', refused('Closed.')],
  ['other', {}],
])('knows a refusal about the %s', (kind, result) => expect(refusalOf([result]).kind).toBe(kind));

test('what is in a placed order stays there', () => {
  const conflictedItems = [{ itemToKeep: [201], itemsWithConflicts: [101] }];
  // With 101 as the added test, the back end's choice stands and 101 leaves. With 201 added, the
  // back end would remove 101 from the placed order, so the two sides are swapped and 201 leaves
  // instead.
  const change = (id: number) => ({ patientId: 'asha', addedItems: [{ id }] });
  const results = [refused('', { conflictedItems })];
  expect(overlapsIn(results, change(101))).toMatchObject([{ removedIds: [101], keptIds: [201] }]);
  expect(overlapsIn(results, change(201))).toMatchObject([{ removedIds: [201], keptIds: [101] }]);
});
