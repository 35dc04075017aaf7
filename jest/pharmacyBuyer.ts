/*
 * Extends the pharmacy customer with the two ways to order through the store: the ordinary cart
 * flow and the one-click payment with health credits. Both only dispatch an action, so a test has
 * to wait for the outcome in the store or in the count of placements.
 */
import { waitFor } from '@testing-library/react-native';
import type { VeloraClient } from '@/graphql/client/client';
import { SAVE_MEDICINE_ORDER_V4 } from '@/graphql/documents/pharmacy/placement';
import type { PayWithHealthCredits } from '@/store/pharmacyCart/oneClickPayment';
import type { PlaceOrder } from '@/store/pharmacyCart/paymentOrder';
import { store } from '@/store/store';
import { pharmacyCustomer } from './pharmacyCustomer';

/** Somebody signed in who sees their cart and orders it through the store, over another network if given one. */
export async function buyer(mobile: string) {
  const customer = await pharmacyCustomer(mobile);
  const { client, patients, patientId } = customer;
  store.dispatch({ type: 'FETCH_CART_API', payload: { client } });
  // The cart has to be loaded before a test orders it. The dispatch returns before the fetch is
  // over, hence the wait on the flag.
  await waitFor(() => expect(store.getState().pharmacyCart.isFetchingServerCart).toBe(false));
  // The spy still lets each mutation through to the back end; it only records the calls.
  const save = jest.spyOn(client, 'mutate');
  // Counts attempts, whether they succeed or not, and only those made on the customer's own
  // client. An order sent through another client given as `via` is not in the number.
  const placements = () =>
    save.mock.calls.filter(([{ mutation }]) => mutation === SAVE_MEDICINE_ORDER_V4).length;
  const placeOrder = (via: VeloraClient = client) =>
    store.dispatch<PlaceOrder>({
      type: 'CART_ORDER_PAYMENT_FLOW',
      payload: {
        client: via,
        patientId,
        saveMedicineOrderV4Variables: {
          patientId,
          cartType: 'CART_ORDER',
          source: 'MOBILE',
          deviceType: 'ANDROID',
          appVersion: '1.0',
          customerComment: '',
          showPrescriptionAtStore: false,
        },
        healthCredits: 0,
      },
    });
  const payWithHealthCredits = (patient = patients[0]!, via: VeloraClient = client) =>
    store.dispatch<PayWithHealthCredits>({
      type: 'ONE_CLICK_PAYMENT_FLOW',
      payload: {
        client: via,
        patient,
        oneClickPaymentInputVariables: {
          oneClickPayment: {
            patientID: patient.id,
            paymentMode: 'HEALTH_CREDITS',
            bookingSource: 'MOBILE',
            deviceType: 'ANDROID',
            appVersion: '1.0',
          },
        },
      },
    });
  // The spread comes first so that this `placeOrder`, which goes through the store, replaces the
  // customer's own, which calls the back end directly.
  return { ...customer, placements, placeOrder, payWithHealthCredits };
}
