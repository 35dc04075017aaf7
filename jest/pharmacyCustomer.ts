/*
 * Signs a number in, reads its family and makes the first member the patient of the cart. Cart
 * changes then go through the store, while the order is placed straight at the back end, so the
 * two can be out of step for a moment.
 */
import { waitFor } from '@testing-library/react-native';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { SAVE_MEDICINE_ORDER_V4 } from '@/graphql/documents/pharmacy/placement';
import { PharmacyActionTypes } from '@/store/actionTypes';
import type { CartChange } from '@/store/pharmacyCart/serverCalls';
import { setCartPatient } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { signInForTests } from './signIn';

/**
 * Short names for the SKUs that tests put in a cart; `lines` accepts no other names.
 */
export const products = {
  vitamins: 'velora-life-vitamin-c-500-mg-chewable-tablets-60-tablets',
  thermometer: 'tarnwell-digital-thermometer-1-piece',
  paracetamol: 'velora-paracetamol-500-mg-tablet-15-s',
};

/**
 * Turns names into cart lines: { vitamins: 2 } gives one line with the vitamin C SKU and quantity
 * 2.
 */
export const lines = (quantities: Partial<Record<keyof typeof products, number>>) =>
  Object.entries(quantities).map(([name, quantity]) => ({
    medicineSKU: products[name as keyof typeof products],
    quantity,
  }));

/** Somebody signed in who changes the cart of one of their family through the store. */
export async function pharmacyCustomer(mobile: string) {
  const { client } = await signInForTests(mobile);
  const variables = { mobileNumber: `+91${mobile}` };
  const { data } = await client.query({ query: GET_PATIENTS_MOBILE, variables });
  const patients = data.getPatientByMobileNumber!.patients!;
  store.dispatch(setCartPatient(patients[0]!.id));
  // Dispatches any pharmacy action with the same shape of payload. The first family member is
  // meant unless the test names another.
  const change = (
    type: keyof typeof PharmacyActionTypes,
    changes: Omit<CartChange['cartInputDataV2'], 'patientId'>,
    patientId = patients[0]!.id,
  ) => store.dispatch({ type, payload: { client, cartInputDataV2: { patientId, ...changes } } });
  /** Places the order of what the cart holds, once the back end has it. */
  const placeOrder = () =>
    waitFor(async () => {
      const medicineOrderInput = {
        patientId: patients[0]!.id,
        cartType: 'CART_ORDER',
        source: 'MOBILE',
      } as const;
      const { data: answer } = await client.mutate({
        mutation: SAVE_MEDICINE_ORDER_V4,
        variables: { medicineOrderInput },
      });
      const placed = answer.saveMedicineOrderV4?.data;
      if (!placed) throw new Error(answer.saveMedicineOrderV4?.message?.value ?? 'Not placed');
      return placed;
    });
  return { client, patients, patientId: patients[0]!.id, change, placeOrder };
}
