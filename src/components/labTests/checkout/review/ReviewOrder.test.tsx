/*
 * Drives the review page by presses and checks the price, the cart and the route that follows.
 * `reviewer` sets up a user, and its `fill` takes one list of test ids per patient. `disturb`
 * replaces the back end's answer to a matching request, and the function that it returns ends
 * this. It is mostly called after `fill`, so that the page first loads undisturbed and only later
 * requests meet the changed answer.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { createRejectedItemsCartItems } from '@/helpers/labTests/lines';
import { isDiagnosticSelectedCartEmpty } from '@/helpers/labTests/patients';
import type { DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { passTime } from '../../../../../jest/passTime';
import { disturb } from '../../../../../jest/showScreen';
import { toldBy, whereItLed } from '../../../../../jest/showWidget';
import { payable, reviewer } from '../placing/testFrame';

/** Touches are ignored while the page loads. */
const loaded = () => waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
/**
 * A press during loading would be lost without an error, so the wait comes first.
 */
async function press(text: string) {
  await loaded();
  await userEvent.press(await screen.findByText(text));
}
async function pressBack() {
  await loaded();
  await userEvent.press(screen.getByLabelText('Back'));
}
/**
 * Reads the whole rupees after the sign and stops at the decimal point: '₹ 255.00' gives 255. A
 * text without an amount throws, which fails the test.
 */
const amountIn = (text: string) => Number(/₹ ?(\d+)/.exec(text)![1]);
/**
 * The amount may be rendered in several pieces, which are joined before it is read.
 */
const price = () => amountIn(screen.getByTestId('priceToShow').children.join(''));
/**
 * Gives the ids as one list per patient, in numbers, so that they compare directly with what
 * `fill` was given.
 */
const idsOf = (carts: DiagnosticsPatientCartItem[]) =>
  isDiagnosticSelectedCartEmpty(carts).map(({ cartItems }) => cartItems.map(({ id }) => Number(id)));
const pay = () => screen.getByTestId('button-MAKE PAYMENT');
const canPay = () => waitFor(() => expect(pay()).toBeEnabled());

test('a package takes the place of the tests that it holds, costs what it says, and can be undone', async () => {
  const mobile = '9805100013';
  const { fill, cart } = await reviewer(mobile);
  await fill({ patients: [[101], [102, 103]] });
  const before = price();
  // The offer names the additional price, not the new total, which is why the price is later
  // expected to be `before + more`.
  const told = await screen.findByText(/^Add \d+ more Tests @/);
  const more = amountIn(String(told.props.children));

  await press('SELECT PACKAGE');
  await waitFor(() => expect(price()).toBe(before + more));
  // The empty default lets a missing cart fail at the comparison below, not at the destructuring.
  const [[taken] = []] = idsOf(cart().patientCartItems);
  // The package takes the place of 101 for the first patient and of 102 for the second. 103 is not
  // part of it and stays beside it.
  expect(idsOf(cart().patientCartItems)).toEqual([[taken], [103, taken]]);
  await canPay();
  await toldBy(mobile, 'Diagnostic package recommendations action', {
    Action: 'Recommendation Item added',
    'Original cart value': before,
  });

  await press('UNDO');
  await waitFor(() => expect(price()).toBe(before));
  // Undoing must give each patient their own tests back. The flat list is checked separately
  // below, sorted, as its order does not matter.
  expect(idsOf(cart().patientCartItems)).toEqual([[101], [102, 103]]);
  expect(
    cart()
      .cartItems.map(({ id }) => Number(id))
      .toSorted(),
  ).toEqual([101, 102, 103]);
});

test('what a package has taken the place of leaves the cart once that is not undone any more', async () => {
  const { fill, cart } = await reviewer('9805190003');
  await fill({ patients: [[102, 103]] });
  await press('SELECT PACKAGE');
  await canPay();
  // Leaving to change the tests is what makes the package final, so the replaced tests must be
  // gone from here on.
  await press('MODIFY TEST/PATIENTS');
  const [route, params] = (await whereItLed())!;
  expect(route).toBe(AppRoutes.ModifyPatientTest);
  const carts = (params as { initialCartMapping: DiagnosticsPatientCartItem[] }).initialCartMapping;
  // Both places are compared: the flat list in the cart and the carts handed over in the route. A
  // replaced test left in either would turn up again on the next page.
  const left = [cart().cartItems, carts[0]!.cartItems].map((items) => items.map(({ name }) => name));
  expect(left).toEqual([['Diabetes Check'], ['Diabetes Check']]);
});

test('no package is offered beside one that it overlaps', async () => {
  const { fill } = await reviewer('9805100014');
  await fill({ patients: [[201, 103]] });
  expect(screen.queryByText('SELECT PACKAGE')).toBeNull();
});

test('nothing is paid until it is known what the visit costs', async () => {
  const { fill } = await reviewer('9700000482');
  await fill({ patients: [[101]] });
  // Keeps the alert from being really shown, and lets the test wait until the failure has been
  // told.
  const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  // Fails from here on, after the first charges were loaded. Taking the package changes the
  // booking, so the charges have to be asked for again.
  const mend = disturb('getPhleboCharges', 'noConnection');
  await press('SELECT PACKAGE');
  await waitFor(() => expect(told).toHaveBeenCalled());
  const order = jest.fn(() => ({}));
  const letOrder = disturb('saveDiagnosticBookHCOrderv2', order);
  const tryToPay = async () => {
    passTime();
    await userEvent.press(await payable('MAKE PAYMENT'));
  };
  await tryToPay();
  // Waits until the button can be pressed again. By then the first press has run its course, and
  // the check that nothing was ordered means something.
  await payable('MAKE PAYMENT');
  expect(order).not.toHaveBeenCalled();

  mend();
  // The order is given back its real answer as well, since the empty one would keep the payment
  // from being reached.
  letOrder();
  await tryToPay();
  await tryToPay();
  expect((await whereItLed())?.[0]).toBe(AppRoutes.PaymentMethods);
});

test('what the visit costs is asked again once the coupon is taken out', async () => {
  const { fill } = await reviewer('9700000487');
  await fill({ patients: [[201]], coupon: 'TESTS15' });
  // Set after the page has loaded with other charges, so 77 can appear only if they are asked for
  // again when the coupon goes.
  disturb('getPhleboCharges', () => ({ data: { getPhleboCharges: { charges: 77, distanceCharges: 0 } } }));
  await loaded();
  await userEvent.press(screen.getByTestId('button-removeCoupon'));
  expect(await screen.findByText('₹77.00')).toBeOnTheScreen();
});

test('a coupon that has ended since the page was last open leaves the cart', async () => {
  const { fill, reopen, cart } = await reviewer('9700000486');
  await fill({ patients: [[201]], coupon: 'TESTS15' });
  const discounted = price();
  const verdict = { errorCode: 0, response: { valid: false, reason: 'This coupon has expired.' } };
  // Matches a piece of the request's body, so that only the question about this coupon gets the
  // new verdict.
  disturb('"coupon":"TESTS15"', () => verdict);
  await reopen();
  await screen.findByText('This coupon has expired.');
  expect(cart().coupon).toBeUndefined();
  // The discount must leave together with the coupon, so the price rises above the one noted
  // before.
  expect(price()).toBeGreaterThan(discounted);
});

test('a membership in the cart can be taken out again, also while nobody tells what memberships cost', async () => {
  const { fill, cart } = await reviewer('9700000488');
  await fill({ patients: [[101]] });
  await press('VIEW PLANS');
  await press('SELECT PLAN');
  await canPay();
  // A mock is used so that the test can wait until the plans have been asked for, and so knows
  // that the empty answer is in place before the plan is taken out.
  const asked = jest.fn(() => ({}));
  disturb('GetPlanDetailsByPlanId', asked);
  await press('MODIFY TEST/PATIENTS');
  await whereItLed();
  await waitFor(() => expect(asked).toHaveBeenCalled());
  await payable('MAKE PAYMENT');
  await userEvent.press(screen.getByTestId('button-plansCTA'));
  expect(cart().isOrvanaAddedToCart).toBe(false);
});

test('a slot that is not offered for the changed booking leads back to the slots', async () => {
  const { fill } = await reviewer('9700000483');
  await fill({ patients: [[101]] });
  // Set before the package is taken: the slots for the first booking were found, and those for the
  // changed one come back empty.
  disturb('getCustomizedSlotsv2', () => ({ data: { getCustomizedSlotsv2: { available_slots: [] } } }));
  await press('SELECT PACKAGE');
  expect((await whereItLed())?.[0]).toBe(AppRoutes.TestSlotSelection);
});

test('the change of an order keeps its visit, and ends only when the user says so', async () => {
  const { fill, cart, patients } = await reviewer('9800000484');
  await fill({ patients: [[101]] });
  const [address] = cart().addresses;
  await act(async () => {
    // Read before the change begins, and put back afterwards as the tests that are added to the
    // order.
    const { patientCartItems } = cart();
    const order = {
      id: 'order',
      patientId: patients[0]!.id,
      cityId: 9,
      patientAddressObj: address,
      paymentType: 'ONLINE_PAYMENT',
      slotDateTimeInUTC: '2030-01-02T03:30:00.000Z',
    };
    cart().beginOrderChange(order, []);
    cart().setModifiedPatientCart(patientCartItems);
  });
  await screen.findByText('Additional Amount That Needs To Be Paid');
  await canPay();
  expect(price()).toBe(255);
  // The visit of a placed order cannot be changed, so the link for it must be missing.
  expect(screen.queryByText('EDIT SLOT/ADDRESS')).toBeNull();

  await pressBack();
  await press('CANCEL');
  // Cancelling the question keeps the change as it was; only discarding it, below, empties
  // `modifiedOrder`.
  expect(cart().modifiedPatientCart).toHaveLength(1);
  await pressBack();
  await press('DISCARD');
  expect((await whereItLed())?.[0]).toBe(AppRoutes.TESTS);
  expect(cart().modifiedOrder).toEqual({});
});

test('new samples for rejected ones are collected where the first were, and cost nothing', async () => {
  const { fill, cart, patients } = await reviewer('9800000485');
  await fill({ patients: [[101]] });
  // The second patient is used, with another test than the cart was filled with, so that anything
  // left over from the first booking would show.
  const { id: patientId } = patients[1]!;
  const [address] = cart().addresses;
  await act(async () => {
    // Taken from the filled cart before the resample begins and set again after it, so that the
    // page has a slot and the order can be placed.
    const { diagnosticSlot } = cart();
    cart().beginResample(
      { id: 'order', patientId, cityId: 9, patientAddressObj: address },
      createRejectedItemsCartItems([{ itemId: 103, itemName: 'HbA1c', price: 360 }]),
    );
    cart().setDiagnosticSlot(diagnosticSlot);
  });
  await waitFor(() => expect(screen.getByTestId('button-PLACE ORDER')).toBeEnabled());
  // The rejected test carries a price of 360, so 0 shows that the price is left out and not merely
  // missing.
  expect(price()).toBe(0);
  expect(screen.getByText('EDIT SLOT')).toBeOnTheScreen();
  // Nothing may be left that would change what is collected or what it costs, nor a test other
  // than the one sampled again.
  for (const text of [
    'MODIFY TEST/PATIENTS',
    'OFFERS AND COUPONS',
    'SELECT PACKAGE',
    'Complete Blood Count (CBC)',
  ])
    expect(screen.queryByText(text)).toBeNull();
});
