/*
 * Drives the coupon screen inside a started app and reads the results from its cart. The cart
 * holds one package for one member, so a coupon shows its effect in three values: the code, the
 * discount and the group plan of the item. Requests are made to fail by a piece of their text
 * until the disturbance is lifted.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { disturb } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { startWith } from '../../patients/testFrame';
import { CouponScreen } from './CouponScreen';

/** A package that members get for less. */
const item = {
  id: '201',
  name: 'Full Body Check-up',
  isSelected: true,
  groupPlan: 'ORVANA',
  price: 2499,
  specialPrice: 1999,
  orvanaPrice: 2499,
  orvanaSpecialPrice: 1699,
  packageMrp: 4270,
  mou: 1,
};
const lineItemWithQuantity = [{ patientId: ['asha'], cartItems: [{ ...item, patientCartItems: ['asha'] }] }];

/**
 * Each test gets its own app from show(); the helpers below read this variable, so show() has to
 * run before them.
 */
let app: Awaited<ReturnType<typeof startWith>>;

async function open() {
  await app.open('CouponScreen', { lineItemWithQuantity, pincode: 500034 });
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
}
/**
 * Membership and cart are set before the screen opens, so that it starts with the prices of a
 * member.
 */
async function show(mobile: string) {
  app = await startWith(mobile, { CouponScreen }, [], [item]);
  await act(async () => {
    app.cart().setIsDiagnosticOrvanaSubscription(true);
    app.cart().setPatientCartItems([{ patientId: 'asha', cartItems: [item] }]);
  });
  await open();
}

/**
 * The group plan tells which price holds: ORVANA for that of members, ALL once a coupon has ended
 * it.
 */
function inCart() {
  const { coupon, couponDiscount, patientCartItems } = app.cart();
  return [coupon?.coupon, couponDiscount, patientCartItems[0]?.cartItems[0]?.groupPlan];
}
/** A coupon that is applied closes the page. */
async function applied() {
  await waitFor(() => expect(app.stack()).toEqual(['Start']));
  return inCart();
}
const type = async (code: string) => {
  await userEvent.clear(screen.getByPlaceholderText('Enter Coupon code'));
  await userEvent.type(screen.getByPlaceholderText('Enter Coupon code'), code);
};
const send = () => userEvent.press(screen.getByTestId('button-sendCoupon'));

test('a coupon changes the prices of the cart, and the next one that fails gives them back', async () => {
  const mobile = '9800000711';
  await show(mobile);
  expect((await screen.findAllByText(/^Savings:/)).length).toBeGreaterThan(1);
  for (const text of ['ORVAN...HBACK', 'EXCLUSIVE', 'Cashback: 169.9'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  // This coupon ends the member price, so the discount is 20% of 1999, which is 399.8, and not of
  // 1699.
  await userEvent.press(screen.getByTestId('button-coupon-CHECKUP20'));
  // Without the price of members 20% is off a higher one.
  expect(await applied()).toEqual(['CHECKUP20', 399.8, 'ALL']);
  await toldBy(mobile, 'Diagnostic Coupon Action', {
    Action: 'Coupon applied',
    Status: 'Success',
    Source: 'Coupon list',
    'Coupon discount': 399.8,
  });

  // Only requests that carry this code fail, so the list itself still loads when the screen opens
  // again.
  const recover = disturb('"coupon":"TESTS15"', 'noConnection');
  await open();
  await userEvent.press(await screen.findByTestId('button-coupon-TESTS15'));
  // A failed check takes the earlier coupon out of the cart too; CHECKUP20 does not stay behind.
  await waitFor(() => expect(inCart()[0]).toBeUndefined());
  expect(screen.getByTestId('button-coupon-TESTS15')).toBeDisabled();
  expect(screen.queryByText(/unable to validate/)).toBeNull();
  await type('TESTS15');
  await send();
  // Below the field alone, not beside the coupon.
  expect(await screen.findAllByText(/unable to validate/)).toHaveLength(1);
  recover();
  await type('TESTS15');
  await send();
  // This coupon keeps the member price: 15% of 1699 is 254.85, and the item stays in its ORVANA
  // plan.
  expect(await applied()).toEqual(['TESTS15', 254.85, 'ORVANA']);

  await open();
  await type('ABC');
  expect(screen.getByTestId('button-sendCoupon')).toBeDisabled();
  await type('NOTHING');
  await send();
  await screen.findByText('This coupon is not valid.');
  // After a refusal nothing of TESTS15 is left: no code, a discount of 0 and the item at its
  // member plan.
  expect(inCart()).toEqual([undefined, 0, 'ORVANA']);
});

test('without the list a code can still be typed', async () => {
  // Set before the app starts, because the list is asked for as the screen opens.
  const recover = disturb('"type":"diag"', 'noConnection');
  await show('9800000712');
  await screen.findByText(/unable to fetch coupon codes/);
  await userEvent.press(screen.getByText('OK, GOT IT'));
  await type('FREEVISIT');
  disturb('FREEVISIT', 'noConnection');
  await send();
  await screen.findByText('Sorry, unable to validate coupon right now.');
  recover();
  await type('TESTS15');
  await send();
  expect(await applied()).toEqual(['TESTS15', 254.85, 'ORVANA']);
});
