/*
 * Drives the diagnostics cart through its hook and checks what it holds, which patient gets which
 * test, what that costs and what the device keeps. The cart has two lists that must agree, its own
 * items and the items of each patient, and many of the tests change one and look at the other.
 * start mounts the provider in a family of an adult and a child and waits until the stored cart is
 * read; changes then go through act. The storage is emptied before each test, since the provider
 * writes to it.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { useEffect, type PropsWithChildren } from 'react';
import { bankSays } from '../../jest/lateBank';
import { askBankPayments, goods, handToBank } from '@/helpers/payments/bankPayments';
import * as alerts from '@/platform/alerts';
import { storage } from '@/platform/storage';
import { DiagnosticsCartProvider, useDiagnosticsCart } from './DiagnosticsCart';
import { FamilyContext } from './kitContexts';
import type { DiagnosticsCartItem } from './diagnosticsCartValues';

/**
 * The name has to begin with mock: jest lifts jest.mock above the imports and lets its factory use
 * outside variables only with that prefix.
 */
const mockElsewhere = new Map<string, () => void>();
jest.mock('@/platform/storage', () => ({
  ...jest.requireActual<object>('@/platform/storage'),
  // Catches the listener, so that a test can call it as if another tab had changed the key. A
  // second listener for the same key would replace the first.
  onChangedElsewhere: (key: string, listener: () => void) => {
    mockElsewhere.set(key, listener);
    return () => {};
  },
}));

/**
 * The child's birthday is counted back from today, so the age stays nine whenever the tests run.
 */
const family = [
  { id: 'asha', dateOfBirth: '1985-03-02' },
  { id: 'ishaan', dateOfBirth: dayjs().subtract(9, 'year').format('YYYY-MM-DD') },
];

const Providers = ({ children }: PropsWithChildren) => (
  <FamilyContext value={family}>
    <DiagnosticsCartProvider>{children}</DiagnosticsCartProvider>
  </FamilyContext>
);

/**
 * The fields in more come last and so win over the defaults, as in item(3, { price: 500 }).
 */
const item = (id: number | string, more?: Partial<DiagnosticsCartItem>): DiagnosticsCartItem => ({
  id,
  isSelected: true,
  groupPlan: 'ALL',
  price: 100,
  specialPrice: 80,
  ...more,
});
const kept = async (key: string) => JSON.parse((await storage.get(key)) ?? 'null') as unknown;
const idsOf = (items: DiagnosticsCartItem[]) => items.map(({ id }) => id);

/** Started, and past the reading of what the device kept. */
async function start() {
  const { result } = await renderHook(useDiagnosticsCart, { wrapper: Providers });
  // showMultiPatientMsg becomes undefined when the reading is over, which makes it the sign to
  // wait for.
  await waitFor(() => expect(result.current.showMultiPatientMsg).toBeUndefined());
  return result;
}

beforeEach(async () => storage.removeMany(await storage.allKeys()));
afterEach(() => jest.restoreAllMocks());

test('keeps who gets which tests, and children to the one that they may have', async () => {
  const cart = await start();
  // The child keeps only 2446 of two tests, and the call with an empty patient id adds nobody. The
  // second call for the adult replaces [1, 2] with [2, 3] and does not merge them. A new patient
  // goes to the front, hence the child comes first.
  await act(async () => {
    cart.current.addPatientCartItem('asha', [item(1), item(2)]);
    cart.current.addPatientCartItem('ishaan', [item(1), item('2446')]);
    cart.current.addPatientCartItem('', [item(1)]);
    cart.current.addPatientCartItem('asha', [item(2), item(3)]);
  });
  expect(
    cart.current.patientCartItems.map(({ patientId, cartItems }) => [patientId, idsOf(cartItems)]),
  ).toEqual([
    ['ishaan', ['2446']],
    ['asha', [2, 3]],
  ]);
  await act(async () => cart.current.updatePatientCartItem(item(3, { price: 500 })));
  // Tests 2446 and 2 at 100 each and test 3 at 500 make 700, so the total counts price and not
  // specialPrice.
  expect(cart.current.cartTotal).toBe(700);
  // The item was added with the text '2446' and is removed by the number: ids are compared without
  // regard to their type.
  await act(async () => cart.current.removePatientCartItem('ishaan', 2446));
  expect(cart.current.patientCartItems).toHaveLength(1);
  await waitFor(async () =>
    expect(await kept('diagnosticsPatientCartItems')).toEqual(cart.current.patientCartItems),
  );
  // With true as the third argument the new entry becomes the whole list, and the adult who was in
  // it is gone.
  await act(async () => cart.current.addPatientCartItem('mohan', [item(9)], true));
  expect(cart.current.patientCartItems).toEqual([{ patientId: 'mohan', cartItems: [item(9)] }]);
});

test('whoever has left the family leaves the cart, where nobody could take them out', async () => {
  // Empty at first, as before the profiles have arrived. The patients added meanwhile must stay;
  // they are compared with the family only once it has members.
  let atHome: typeof family = [];
  const wrapper = ({ children }: PropsWithChildren) => (
    <FamilyContext value={atHome}>
      <DiagnosticsCartProvider>{children}</DiagnosticsCartProvider>
    </FamilyContext>
  );
  const { result, rerender } = await renderHook(useDiagnosticsCart, { wrapper });
  const patients = () => result.current.patientCartItems.map(({ patientId }) => patientId);
  await act(async () => {
    result.current.setCartItems([item(2446)]);
    for (const { id } of family) result.current.addPatientCartItem(id, [item(2446)]);
  });
  expect(patients()).toEqual(['ishaan', 'asha']);
  atHome = family.slice(0, 1);
  // The wrapper reads atHome when it renders, so the smaller family arrives with this call and
  // needs no props.
  await rerender({});
  expect(patients()).toEqual(['asha']);
});

test('a test that somebody has twice stays in the cart as long as anybody wants it', async () => {
  const cart = await start();
  await act(async () => {
    cart.current.setCartItems([item(1), item('2'), item(3)]);
    cart.current.setPatientCartItems([
      { patientId: 'mohan', cartItems: [item(1), item(3)] },
      { patientId: 'asha', cartItems: [item(1), item('2')] },
    ]);
    // The adult loses both tests and leaves the list. Test 1 stays in the cart because the other
    // patient still has it, while test 2 goes, as nobody else wants it. That leaves [1, 3].
    cart.current.removeDuplicatePatientCartItems('asha', [1, 2]);
  });
  expect(idsOf(cart.current.cartItems)).toEqual([1, 3]);
  expect(cart.current.patientCartItems.map(({ patientId }) => patientId)).toEqual(['mohan']);
  await waitFor(async () =>
    expect(await kept('diagnosticsPatientCartItems')).toEqual(cart.current.patientCartItems),
  );
});

test('patients have nothing that has left the cart, and pay for the rest what it costs there', async () => {
  const cart = await start();
  await act(async () => {
    cart.current.setCartItems([item(1), item(2)]);
    cart.current.addPatientCartItem('asha', [item(1), item(2, { isSelected: false })]);
    // The cart now holds only test 2, at 70. The patient therefore loses test 1 and gets the new
    // price for test 2, but keeps isSelected as false, which is the patient's own and not the
    // cart's.
    cart.current.setCartItems([item('2', { price: 70 })]);
  });
  expect(cart.current.patientCartItems).toMatchObject([
    { patientId: 'asha', cartItems: [{ price: 70, isSelected: false }] },
  ]);
  await act(async () => cart.current.setCartItems([]));
  expect(cart.current.patientCartItems).toEqual([]);
});

test('what a bank lets through late leaves the cart, and nothing else does', async () => {
  const cart = await start();
  await act(async () => {
    cart.current.addMultipleCartItems([item(1), item(2)]);
    cart.current.addPatientCartItem('asha', [item(1), item(2)]);
  });
  const payment = { paymentId: 'P1', amount: 80, asked: 80, businessLine: 'diagnostics', orderDetails: {} };
  // The payment names test 1 of one patient. A failure leaves both tests where they are; a success
  // takes test 1 out of the cart and from the patient, and test 2 stays in both.
  await handToBank({ ...payment, paysFor: [goods.labTest('asha', '1')] });
  await act(() => askBankPayments(bankSays('TXN_FAILURE')));
  expect(idsOf(cart.current.cartItems)).toEqual([1, 2]);
  await handToBank({ ...payment, paysFor: [goods.labTest('asha', '1')] });
  await act(() => askBankPayments(bankSays('TXN_SUCCESS')));
  expect(idsOf(cart.current.cartItems)).toEqual([2]);
  expect(cart.current.patientCartItems.map(({ cartItems }) => idsOf(cartItems))).toEqual([[2]]);
});

test('what another tab adds stays beside what this one adds', async () => {
  const cart = await start();
  await act(async () => cart.current.setCartItems([item(1)]));
  // Written past the cart and then announced through the caught listener, which is how a change in
  // another tab looks from here.
  await storage.set('diagnosticsCartItems', JSON.stringify([item(1), item(2)]));
  await act(async () => mockElsewhere.get('diagnosticsCartItems')!());
  await waitFor(() => expect(idsOf(cart.current.cartItems)).toEqual([1, 2]));
  // The function gets the list with test 2 already in it, so three tests are written and the other
  // tab's addition is not lost.
  await act(async () => cart.current.setCartItems((items) => [...items, item(3)]));
  await waitFor(async () => expect(await kept('diagnosticsCartItems')).toHaveLength(3));
});

test('a membership is bought with the user’s own tests, and not with those that join an order', async () => {
  const cart = await start();
  const plan = { subPlanId: 'orvana-3' };
  // The member price of 50 lies below the 80 that item gives, so the grand total tells which of
  // the two is in force.
  const prices = { groupPlan: 'ORVANA', orvanaPrice: 100, orvanaSpecialPrice: 50 };
  await act(async () => {
    cart.current.setCartItems([item(1, prices)]);
    cart.current.setIsOrvanaAddedToCart(true);
    cart.current.setSelectedOrvanaPlan(plan);
  });
  expect(cart.current).toMatchObject({ paysMemberPrices: true, cartSummaryGrandTotal: 50 });
  // While an order is being changed the chosen plan is set aside, and member prices end with it.
  // endSideBooking brings both back.
  await act(async () => cart.current.beginOrderChange({ id: 7 }, []));
  expect(cart.current).toMatchObject({ paysMemberPrices: false, selectedOrvanaPlan: undefined });
  await act(async () => cart.current.endSideBooking());
  expect(cart.current).toMatchObject({ paysMemberPrices: true, selectedOrvanaPlan: plan });
});

test('the price that a coupon has left ends with the coupon, at the next start', async () => {
  // The item says ALL although its ORVANA price of 50 is below the 80 of that plan. Reading it at
  // the start chooses the plan again, both in the cart and for the patient.
  const underCoupon = item(1, { orvanaPrice: 100, orvanaSpecialPrice: 50 });
  await storage.set('diagnosticsCartItems', JSON.stringify([underCoupon]));
  await storage.set(
    'diagnosticsPatientCartItems',
    JSON.stringify([{ patientId: 'asha', cartItems: [underCoupon] }]),
  );
  const cart = await start();
  expect(cart.current.cartItems[0]?.groupPlan).toBe('ORVANA');
  expect(cart.current.patientCartItems[0]?.cartItems[0]?.groupPlan).toBe('ORVANA');
});

test('prescriptions go with the last test', async () => {
  await storage.set('diagnosticsEPrescriptions', JSON.stringify([{ id: 'stored' }]));
  const cart = await start();
  expect(cart.current.ePrescriptions).toHaveLength(1);
  // There has to be a test before the last one can go. While the patient has it, the stored
  // prescription stays.
  await act(async () => cart.current.addPatientCartItem('asha', [item(1)]));
  expect(cart.current.ePrescriptions).toHaveLength(1);
  await act(async () => cart.current.removePatientItem('asha'));
  expect(cart.current.ePrescriptions).toEqual([]);
});

test('an unreadable text costs nothing but itself, and is told once', async () => {
  // Broken off in the middle of an object, so parsing it fails. The searches stored beside it are
  // sound and still have to arrive.
  await storage.set('diagnosticsCartItems', '[{"id":');
  await storage.set('diagnosticsRecentSearches', JSON.stringify([{ diagnostic_item_id: 5 }]));
  const alert = jest.spyOn(alerts, 'showAlert').mockReturnValue(undefined);
  const cart = await start();
  expect(cart.current.recentSearchItems).toHaveLength(1);
  expect(alert).toHaveBeenCalledTimes(1);
  // The broken text is removed, so the next start does not meet it again.
  await waitFor(async () => expect(await storage.get('diagnosticsCartItems')).toBeNull());
});

test('what is added while the device is read joins what it kept', async () => {
  await storage.set('diagnosticsCartItems', JSON.stringify([item(1), item(2)]));
  const { result } = await renderHook(
    () => {
      const cart = useDiagnosticsCart();
      const { addCartItem } = cart;
      // Runs right after the first render, while the storage is still being read. It depends on
      // addCartItem alone, so it does not run again as long as that stays the same function.
      useEffect(() => addCartItem(item('2', { price: 7 })), [addCartItem]);
      return cart;
    },
    { wrapper: Providers },
  );
  // The new '2' takes the place of the stored 2 and stands first, which leaves two tests and not
  // three.
  await waitFor(() => expect(idsOf(result.current.cartItems)).toEqual(['2', 1]));
  await waitFor(async () => expect(await kept('diagnosticsCartItems')).toHaveLength(2));
});
