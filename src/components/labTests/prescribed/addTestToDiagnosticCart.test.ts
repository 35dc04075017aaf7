/*
 * Checks the notice about prescribed tests and the writes that ordering them makes to the cart.
 * The notice is tested as a plain function of the prescribed names and the cart items. The order
 * test goes through a client for a sample customer, with mocks in place of the cart's setters.
 */
import { pharmacyCustomer } from '../../../../jest/pharmacyCustomer';
import { addTestToDiagnosticCart, noticeOf } from './addTestToDiagnosticCart';

const tests = (...names: string[]) => names.map((itemname) => ({ itemname }));
const items = (...names: string[]) => names.map((name, id) => ({ id, name }));

test('tells what is missing from the cart, and nothing when all is there', () => {
  // Names match whatever their case, so cbc finds CBC and nothing is left to tell.
  expect(noticeOf(tests('cbc', 'TSH'), items('CBC', 'Tsh'))).toBeUndefined();
  // Three were prescribed and two found: the title counts the two, and the description lists them
  // with only the first letter large.
  expect(noticeOf(tests('CBC', 'X', 'TSH'), items('CBC', 'TSH'))).toEqual({
    title: '2 items added to your cart',
    description:
      'Below items are added to your cart: \nCbc\nTsh \nSearch for the remaining diagnostic tests and add to the cart.',
  });
  // As many as were prescribed, but one of them is another test.
  expect(noticeOf(tests('CBC', 'X'), items('CBC', 'TSH'))?.title).toBe('2 items added to your cart');
  expect(noticeOf(tests('X'), [])).toEqual({
    title: '1 item in your prescription -',
    description: '\nX \nSearch for the diagnostic tests in your prescription and add to cart',
  });
});

test('takes the place of what was in the cart, and of a change to an order, once something is found', async () => {
  const { client, patients } = await pharmacyCustomer('9717400092');
  const cart = {
    setPatientCartItems: jest.fn(),
    addMultipleCartItems: jest.fn(),
    setEPrescriptions: jest.fn(),
    setModifiedOrder: jest.fn(),
    setModifiedOrderItemIds: jest.fn(),
    setModifiedPatientCart: jest.fn(),
  };
  const showVelAlert = jest.fn();
  const order = (...names: string[]) =>
    addTestToDiagnosticCart({
      client,
      tests: tests(...names),
      patientId: patients[0]?.id,
      family: patients as never,
      ePrescription: { id: 'P' } as never,
      cart,
      navigation: { navigate: jest.fn() } as never,
      sourceRoute: 'ChatRoom',
      source: 'Consult Room',
      city: 'Hyderabad',
      isMember: false,
      showVelAlert,
      hideVelAlert: jest.fn(),
      setLoading: jest.fn(),
    });

  await order('Nothing like it');
  // The mocks are shared by both orders, so this must be checked before the second order writes to
  // them. A search that finds nothing leaves the cart as it was and shows one alert.
  for (const write of Object.values(cart)) expect(write).not.toHaveBeenCalled();
  expect(showVelAlert).toHaveBeenCalledTimes(1);

  await order('lipid profile');
  expect(cart.setModifiedOrder).toHaveBeenCalledWith({});
  // The price comes from the catalogue, so just its being a number is checked.
  const item = expect.objectContaining({
    name: 'Lipid Profile',
    price: expect.any(Number) as number,
  }) as object;
  expect(cart.addMultipleCartItems).toHaveBeenCalledWith([item], true);
  expect(cart.setPatientCartItems).toHaveBeenCalledWith([{ patientId: patients[0]?.id, cartItems: [item] }]);
});
