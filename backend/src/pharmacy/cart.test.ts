/*
 * Exercises the server cart through GraphQL: limits on quantity, coupons, addresses, ordering and
 * who may read a cart. The helper signIn returns save and read bound to one client, and each
 * change is sent through save, which answers with messages and the priced cart. Steps within a
 * test build on the cart left by those before.
 */
import { signInForTests } from '../../../jest/signIn';
import { SAVE_PATIENT_ADDRESS } from '@/graphql/documents/account/addresses';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { FETCH_CART_V2, SERVER_CART_SAVE_CART_V2 } from '@/graphql/documents/pharmacy/cart';
import { SAVE_MEDICINE_ORDER_V4 } from '@/graphql/documents/pharmacy/placement';
import type { VariablesOf } from '@/graphql/graphql';

/**
 * Leaves out patientId, which save fills in with the first patient of the account.
 */
type Change = Omit<VariablesOf<typeof SERVER_CART_SAVE_CART_V2>['cartInputDataV2'], 'patientId'>;

/**
 * Needs a number whose account has at least two patients; the second serves to show that carts are
 * kept apart.
 */
async function signIn(mobile: string) {
  const { client } = await signInForTests(mobile);
  const people = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: `+91${mobile}` },
  });
  const [first, second] = people.data.getPatientByMobileNumber!.patients!;
  const patientId = first!.id;
  const save = async (change: Change) => {
    const { data } = await client.mutate({
      mutation: SERVER_CART_SAVE_CART_V2,
      variables: { cartInputDataV2: { patientId, ...change } },
    });
    return data.saveCartV2!;
  };
  const read = async (id: string) => {
    const { data } = await client.query({
      query: FETCH_CART_V2,
      variables: { patientId: id },
    });
    return data.fetchCartV2!.data!;
  };
  return { client, patientId, otherPatientId: second!.id, save, read };
}

const line = (medicineSKU: string, quantity: number) => ({
  medicineOrderCartLineItems: [{ medicineSKU, quantity }],
});

test('answers each change with the whole priced cart, and orders it', async () => {
  const { client, patientId, otherPatientId, save, read } = await signIn('9720000001');
  await save(line('MED1003', 2));
  // Asks for 99 of a product limited to 20. The change is not refused: the quantity is cut to 20
  // and the message says so.
  const limited = await save(line('MED1013', 99));
  expect(limited.message!.value).toMatch(/at most 20/);
  expect(limited.data!.noOfShipments).toBe(2);
  expect(limited.data!.medicineOrderCartLineItems).toMatchObject([
    { sku: 'MED1003', quantity: 2, isPrescriptionRequired: '0', isShippable: true },
    { sku: 'MED1013', quantity: 20 },
  ]);

  // Sent in small letters and expected back in capitals, as changeCart trims and upper-cases the
  // code. Benefits are switched off, so membership does not affect the amounts.
  const { data: reduced } = await save({
    coupon: 'wellness20',
    subscription: { subscriptionApplied: false },
  });
  expect(reduced!.couponDetails).toMatchObject({ coupon: 'WELLNESS20', valid: true });
  expect(reduced!.amount!.estimatedAmount).toBeLessThan(reduced!.amount!.estimatedAmountPreCoupon!);

  // One change with a valid part and an invalid one: the removal comes first, then the unknown
  // address is refused. As changeCart works on a copy, the removal is lost with it, and the cart
  // read next still has both lines.
  await expect(save({ ...line('MED1003', 0), address: { id: 'unknown' } })).rejects.toThrow(
    'INVALID_PATIENT_ADDRESS_ID',
  );
  expect((await read(patientId)).medicineOrderCartLineItems).toHaveLength(2);
  // The same removal without the bad address goes through; quantity 0 takes the line out.
  const { data: cart } = await save(line('MED1003', 0));
  expect(cart!.medicineOrderCartLineItems).toMatchObject([{ sku: 'MED1013' }]);
  // Reading gives exactly what the last change answered, so the application can use either.
  expect(await read(patientId)).toEqual(cart);
  // The cart belongs to the patient and not to the account as a whole.
  expect((await read(otherPatientId)).medicineOrderCartLineItems).toEqual([]);

  const { data } = await client.mutate({
    mutation: SAVE_MEDICINE_ORDER_V4,
    variables: { medicineOrderInput: { patientId, cartType: 'CART_ORDER', source: 'MOBILE' } },
  });
  // The order costs what the cart last showed, coupon included.
  expect(data.saveMedicineOrderV4).toMatchObject({
    status: true,
    data: { orders: [{ estimatedAmount: cart!.amount!.estimatedAmount }] },
  });
});

test('says in the cart alone that its address is not complete: only there the user can go on to it', async () => {
  const { client, patientId, save } = await signIn('9720000004');
  // Saved without coordinates, which is what makes the cart ask for an update when this address is
  // chosen.
  const PatientAddressInput = { patientId, addressLine1: '4 Lake View', zipcode: '500033' };
  const { data } = await client.mutate({
    mutation: SAVE_PATIENT_ADDRESS,
    variables: { PatientAddressInput },
  });
  const { message } = await save({ address: { id: data.savePatientAddress!.patientAddress!.id } });
  expect(message).toEqual({
    __typename: expect.any(String),
    value: expect.stringMatching(/^Please update the address details/),
    showOnlyAtCart: true,
  });
  // The message about the limit is not confined to the cart, unlike the one about the address.
  expect((await save(line('MED1013', 99))).message!.showOnlyAtCart).toBe(false);
});

test('shows nobody the cart of somebody else', async () => {
  const owner = await signIn('9720000002');
  const stranger = await signIn('9720000003');
  // Being signed in is not enough: the patient has to belong to the account. An empty id is
  // refused in the same way.
  await expect(stranger.read(owner.patientId)).rejects.toThrow('INVALID_PATIENT_ID');
  await expect(stranger.read('')).rejects.toThrow('INVALID_PATIENT_ID');
});
