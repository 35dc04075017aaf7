/*
 * Runs the real cart provider through side bookings and checks that the user's own cart comes back
 * unharmed. `begin` clears the storage, mounts the provider and fills a cart; `sideBookings` then
 * opens a booking and alters as much as it can, and `chosen` takes the snapshots that are
 * compared. The tests share `cart` and `count`, so each must call `begin` first. Later tests add a
 * restart, a late bank answer, late items and the cart count.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { use, useEffect, type PropsWithChildren } from 'react';
import { bankSays } from '../../jest/lateBank';
import { askBankPayments, goods, handToBank } from '@/helpers/payments/bankPayments';
import { storage } from '@/platform/storage';
import { DiagnosticsCartProvider, useDiagnosticsCart, type DiagnosticsCart } from './DiagnosticsCart';
import { FamilyContext, LabTestCartCount } from './kitContexts';
import type { DiagnosticsCartItem } from './diagnosticsCartValues';

const family = ['asha', 'rohan', 'meera'].map((id) => ({ id, dateOfBirth: '1985-03-02' }));
let count = 0;
function Counter() {
  const held = use(LabTestCartCount);
  // Without a dependency list this runs after every render of the counter, so `count` follows the
  // context. The counter has to stand inside the provider, or it would read the context's default
  // of 0.
  useEffect(() => {
    count = held;
  });
  return null;
}
const Providers = ({ children }: PropsWithChildren) => (
  <FamilyContext value={family}>
    <DiagnosticsCartProvider>
      {children}
      <Counter />
    </DiagnosticsCartProvider>
  </FamilyContext>
);

/**
 * The price equals the id, which makes totals easy to read: a cart with item 105 alone costs 105.
 * An item without inclusions includes itself.
 */
const item = (id: number, ...inclusions: number[]): DiagnosticsCartItem => ({
  id,
  inclusions: inclusions.length ? inclusions : [id],
  isSelected: true,
  groupPlan: 'ALL',
  price: id,
  specialPrice: id,
});
const [sugar, bodyCheck, diabetesCheck] = [item(102), item(201, 101, 102), item(202, 102, 103)];
const order = { id: 'placed', patientId: 'rohan' };

/**
 * `current` changes with each render, so it is read afresh after every `act` and not kept in a
 * variable.
 */
let cart: { current: DiagnosticsCart };
/**
 * The message flag starts as true and turns undefined once the emptied storage has been read.
 * Waiting for that keeps the reading from coming after the values that a test sets.
 */
const isRead = () => waitFor(() => expect(cart.current.showMultiPatientMsg).toBeUndefined());

/** Three patients whose packages overlap, with a coupon, an address and a time. */
async function begin() {
  // Must come before the provider is mounted, or it would read the cart that an earlier test left
  // behind.
  await storage.removeMany(await storage.allKeys());
  const app = await renderHook(useDiagnosticsCart, { wrapper: Providers });
  cart = app.result;
  await isRead();
  await act(async () => {
    cart.current.setCartItems([sugar, bodyCheck, diabetesCheck]);
    cart.current.setPatientCartItems([
      { patientId: 'asha', cartItems: [bodyCheck] },
      { patientId: 'rohan', cartItems: [diabetesCheck] },
      { patientId: 'meera', cartItems: [sugar, { ...bodyCheck, isSelected: false }] },
    ]);
    cart.current.setCoupon({ coupon: 'TESTS15' });
    cart.current.setCouponDiscount(15);
    cart.current.setDeliveryAddressId('home');
    cart.current.setDeliveryAddressCityId('9');
  });
  return app;
}

/**
 * The discount is not in the snapshot itself but shows in `grandTotal`: 201 + 202 + 102 - 15 =
 * 490, without the item that is not selected.
 */
const chosen = () => {
  const { cartItems, patientCartItems, coupon, deliveryAddressId, deliveryAddressCityId, grandTotal } =
    cart.current;
  return { cartItems, patientCartItems, coupon, deliveryAddressId, deliveryAddressCityId, grandTotal };
};

/**
 * Each one changes items, address, charges or patients after it has begun, so that anything
 * leaking into the cart put aside would show in the snapshot.
 */
const sideBookings = {
  change() {
    cart.current.beginOrderChange(order, [101]);
    cart.current.addCartItem(item(105));
    cart.current.setModifiedPatientCart([{ patientId: 'rohan', cartItems: [item(105)] }]);
    cart.current.setDeliveryAddressId('clinic');
    cart.current.setDeliveryAddressCityId('4');
  },
  resample() {
    cart.current.beginResample(order, [sugar]);
    cart.current.setHcCharges(50);
    cart.current.removePatientItem('asha');
  },
};
const totals = { change: 105, resample: 0 };

// The double brackets are needed: each row is a list of arguments, and its one argument is the
// list of kinds. The longer rows show that a second booking does not put the first one aside as if
// it were the user's cart.
test.each<(keyof typeof sideBookings)[][]>([
  [['change']],
  [['resample']],
  [['change', 'resample']],
  [['resample', 'change', 'change']],
])('the cart holds what was chosen after: %s', async (kinds) => {
  await begin();
  const before = chosen();
  const begun = [];
  for (const kind of kinds) {
    await act(async () => sideBookings[kind]());
    begun.push(cart.current.sideBooking);
    expect(cart.current).toMatchObject({ coupon: undefined, grandTotal: totals[kind] });
  }
  // A page that closes late does not end the side booking of another page.
  const last = begun.pop();
  // Called without an argument, `endSideBooking` ends the booking that is running, so a missing
  // `earlier` must not be passed on.
  for (const earlier of begun) await act(async () => earlier && cart.current.endSideBooking(earlier));
  // Compared by identity, because two bookings of the same kind for the same order look alike.
  expect(cart.current.sideBooking).toBe(last);
  await act(async () => cart.current.endSideBooking(last));
  expect(chosen()).toEqual(before);
  expect(cart.current).toMatchObject({ modifiedOrder: {}, modifiedPatientCart: [], resamplePatientCart: [] });
});

test('a restart in the middle of a side booking brings the cart back', async () => {
  const app = await begin();
  const { cartItems, patientCartItems } = chosen();
  await act(async () => sideBookings.change());
  await app.unmount();
  cart = (await renderHook(useDiagnosticsCart, { wrapper: Providers })).result;
  // The storage is not cleared this time. Just the two lists are compared, since coupon and
  // address are not among the kept values.
  await waitFor(() => expect(chosen()).toMatchObject({ cartItems, patientCartItems }));
  expect(cart.current.modifiedOrder).toEqual({});
});

test('what a bank lets through meanwhile has left the cart when it comes back', async () => {
  await begin();
  const payment = { paymentId: 'P2', amount: 9, asked: 9, businessLine: 'diagnostics', orderDetails: {} };
  await handToBank({ ...payment, paysFor: [goods.labTest('rohan', 202)] });
  await act(async () => sideBookings.change());
  await act(() => askBankPayments(bankSays('TXN_SUCCESS')));
  // The payment concerns the cart put aside, so the side booking's item stays as it is.
  expect(cart.current.cartItems).toEqual([item(105)]);
  await act(async () => cart.current.endSideBooking());
  expect(cart.current.cartItems).toEqual([sugar, bodyCheck]);
  // The paid package was the second patient's single item, so the patient's entry goes with it.
  expect(cart.current.patientCartItems.map(({ patientId }) => patientId)).toEqual(['asha', 'meera']);
});

test('another booking of the user’s own takes the place of the cart, and of nothing that it needs', async () => {
  await begin();
  // All three calls share one `act`, so nothing is drawn between them and they must work on the
  // latest state, not on the rendered one.
  await act(async () => {
    sideBookings.resample();
    cart.current.emptyCart();
    cart.current.setCartItems([sugar]);
  });
  expect(cart.current).toMatchObject({
    cartItems: [sugar],
    patientCartItems: [],
    coupon: undefined,
    couponDiscount: 0,
    deliveryAddressId: 'home',
    sideBooking: undefined,
  });
});

test('what comes late comes into the cart for which it was asked, or into none', async () => {
  await begin();
  await act(async () => sideBookings.change());
  const change = cart.current.sideBooking;
  // `undefined` stands for the user's own cart, even while a side booking is open: item 110 stays
  // out of sight until that ends.
  await act(async () => cart.current.addCartItemTo(undefined, item(110)));
  expect(cart.current.cartItems).toEqual([item(105)]);
  await act(async () => cart.current.endSideBooking());
  // This booking is over, so item 111 is dropped rather than put into the user's cart.
  await act(async () => cart.current.addCartItemTo(change, item(111)));
  expect(cart.current.cartItems).toEqual([item(110), sugar, bodyCheck, diabetesCheck]);
});

test('the user’s own cart is counted, with what nobody has ticked, also while a side booking goes before it', async () => {
  await begin();
  await act(async () =>
    cart.current.addPatientCartItem('meera', [
      { ...sugar, isSelected: false },
      { ...bodyCheck, isSelected: false },
    ]),
  );
  // Three different tests are counted once each; counting per patient would give more.
  expect(count).toBe(3);
  await act(async () => sideBookings.change());
  expect(count).toBe(3);
});
