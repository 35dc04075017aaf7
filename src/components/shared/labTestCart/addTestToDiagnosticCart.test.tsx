/*
 * Checks how prescribed tests get into the lab-test cart and what the user is told of it. The
 * notices are tested as plain values; the bookings run against the real cart provider, with alerts
 * and navigation mocked.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { Patient } from '@/providers/appCommonValues';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { FamilyContext } from '@/providers/kitContexts';
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { addTestToDiagnosticCart, noticeOf } from './addTestToDiagnosticCart';
import { startBooking } from './newBooking';

/**
 * The two sides name a test differently: `itemname` in a prescription, `name` in the cart.
 */
const tests = (...names: string[]) => names.map((itemname) => ({ itemname }));
const items = (...names: string[]) => names.map((name, id) => ({ id, name }));

test('tells what is missing from the cart, and nothing when all is there', () => {
  // Differences in upper and lower case do not make a test missing.
  expect(noticeOf(tests('cbc', 'TSH'), items('CBC', 'Tsh'))).toBeUndefined();
  expect(noticeOf(tests('CBC', 'X', 'HbA1c'), items('CBC', 'HbA1c'))).toEqual({
    title: '2 items added to your cart',
    description:
      'Below items are added to your cart: \nCBC\nHbA1c \nSearch for the remaining diagnostic tests and add to the cart.',
  });
  // As many as were prescribed, but one of them is another test.
  expect(noticeOf(tests('CBC', 'X'), items('CBC', 'TSH'))?.title).toBe('2 items added to your cart');
  // With nothing found, the title counts the prescribed tests that are missing instead of the
  // items added.
  expect(noticeOf(tests('X'), [])).toEqual({
    title: '1 item in your prescription -',
    description: '\nX \nSearch for the diagnostic tests in your prescription and add to cart',
  });
});

/** The real cart, and a doctor who prescribes tests for somebody of the family. */
async function prescriptionFor(mobile: string, firstName: string) {
  const { client, patients } = await pharmacyCustomer(mobile);
  const family = patients as Patient[];
  const { result } = await renderHook(useDiagnosticsCart, {
    wrapper: ({ children }: PropsWithChildren) => (
      <FamilyContext value={family}>
        <DiagnosticsCartProvider>{children}</DiagnosticsCartProvider>
      </FamilyContext>
    ),
  });
  const patientId = family.find((one) => one.firstName === firstName)!.id;
  const showVelAlert = jest.fn();
  const navigate = jest.fn();
  // Reads `result.current` at each call, so a second booking works on the cart that the first one
  // left.
  const book = (...names: string[]) =>
    act(() =>
      addTestToDiagnosticCart({
        client,
        tests: tests(...names),
        patientId,
        family,
        ePrescription: { id: 'P' } as never,
        cart: result.current,
        navigation: { navigate } as never,
        sourceRoute: 'ChatRoom',
        city: 'Hyderabad',
        isMember: false,
        showVelAlert,
        hideVelAlert: jest.fn(),
        setLoading: jest.fn(),
      }),
    );
  return { cart: () => result.current, patientId, book, showVelAlert, navigate };
}

// Two bookings in a row: the first finds nothing and must leave both the cart and the order being
// changed as they are, the second replaces them.
test('takes the place of the cart once something is found, and charges once for what a package contains', async () => {
  const { cart, patientId, book, showVelAlert } = await prescriptionFor('9817400092', 'Asha');
  // Overrides the index that `items` gives as id.
  const held = { ...items('Held')[0]!, id: '9', isSelected: true };
  await act(async () => {
    cart().beginOrderChange({ id: 'placed', patientId }, []);
    cart().setCartItems([held]);
  });
  await book('Nothing like it');
  expect(showVelAlert).toHaveBeenCalledTimes(1);
  expect(cart()).toMatchObject({ cartItems: [held], modifiedOrder: { id: 'placed' } });

  // The panel contains the blood count, so both are in the cart but only the panel is selected.
  await book('Complete Blood Count (CBC)', 'Fever Panel');
  const [, panel] = cart().cartItems;
  const own = [
    { name: 'Complete Blood Count (CBC)', isSelected: false },
    { name: 'Fever Panel', isSelected: true },
  ];
  expect(cart().patientCartItems).toMatchObject([{ patientId, cartItems: own }]);
  // The total is the panel's price alone, not the sum of both.
  expect(cart().cartTotal).toBe(panel!.price);
  expect(cart()).toMatchObject({ modifiedOrder: {}, modifiedPatientCart: [] });
  expect(cart().ePrescriptions).toMatchObject([{ id: 'P' }]);
});

// Cart and notice count differently here. The cart holds the item once and charges 300, while
// `noticeOf` stays silent only if it is given as many items as tests, so `startBooking` has to
// return both.
test('a test that was found twice is booked once, and is not told of as if another were missing', async () => {
  const { cart, patientId } = await prescriptionFor('9817490000', 'Asha');
  const found = { id: '101', name: 'CBC', price: 400, specialPrice: 300, isSelected: true };
  const booked = await act(async () =>
    startBooking(cart(), [found, { ...found }], { id: patientId } as Patient),
  );
  expect(cart()).toMatchObject({ cartItems: [found], patientCartItems: [{ cartItems: [found] }] });
  expect(cart().grandTotal).toBe(300);
  expect(noticeOf(tests('CBC', 'CBC'), booked)).toBeUndefined();
});

// The test is on offer but not for this patient's age. That must end in the age notice, not in the
// one about missing tests, and without leaving the page.
test('a child is refused what it may not have, and the cart stays', async () => {
  const { cart, book, showVelAlert, navigate } = await prescriptionFor('9805100115', 'Ishaan');
  const held = { ...items('Held')[0]!, id: '9', isSelected: true };
  // Something has to be in the cart beforehand, or an emptied cart would look the same as an
  // untouched one.
  await act(async () => cart().setCartItems([held]));
  await book('Lipid Profile');
  expect(cart().cartItems).toEqual([held]);
  expect(showVelAlert).toHaveBeenCalledWith(
    expect.objectContaining({ description: 'Lab tests cannot be booked for below 10 years' }),
  );
  expect(navigate).not.toHaveBeenCalled();
});
