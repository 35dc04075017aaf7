import { cartFailures } from '@/config/strings/cartFailures';
import { useClient } from '@/graphql/client/context';
import { useCurrentPatient } from '@/providers/patients';
import type { PharmacyActionTypes } from '@/store/actionTypes';
import type { CartAnswer, CartChange } from '@/store/pharmacyCart/serverCalls';
import { setCartErrorAlertMessage } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';

type Changes = Omit<CartChange['cartInputDataV2'], 'patientId'>;

/**
 * Changes the selected patient's cart of medicines. Resolves with what the back end answered, once the store
 * shows it, and with nothing when the change failed, which the cart's message tells by itself.
 */
export function useCartChange() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;

  return (type: keyof typeof PharmacyActionTypes, changes: Changes) =>
    new Promise<CartAnswer>((onAnswer) => {
      if (patientId) {
        const cartInputDataV2 = { ...changes, patientId };
        store.dispatch({ type, payload: { client, cartInputDataV2, onAnswer } });
        return;
      }
      store.dispatch(setCartErrorAlertMessage(cartFailures.genericErrorMessage));
      onAnswer(null);
    });
}
