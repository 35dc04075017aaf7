/*
 * Places an order for the prescriptions in the cart. `place` waits for cart changes under way,
 * runs the caller's `prepare`, and lets `send` check the cart and submit the mutation. The order's
 * number then goes to `onPlaced`, and the cart is fetched again. A step that throws skips the ones
 * after it, and the callback given to `useSaving` decides what the user is told.
 */
import { useState } from 'react';
import { userAgentHeaders } from '@/helpers/pharmacy/userAgentHeaders';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { cartFailures } from '@/config/strings/cartFailures';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { SAVE_MEDICINE_ORDER_V3 } from '@/graphql/documents/pharmacy/placement';
import { deviceType } from '@/graphql/thisDevice';
import { noResult, refusalOf, SaveError } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { appVersion } from '@/platform/device';
import { useCurrentPatient } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { cartChangesArrived } from '@/store/pharmacyCart/changes';
import { checkCart } from '@/store/pharmacyCart/checkCart';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { createPrescriptionOrder } from './placing';

/** Nothing was ordered, and the cart's own message tells why. */
class CartDiffers extends SaveError {
  constructor() {
    super('refused');
  }
}

type Placement = {
  comment: string;
  /** Runs before the order is sent. */
  prepare?: () => Promise<void>;
  onPlaced: (orderAutoId: number) => void;
};

/**
 * Orders what the prescriptions of the cart name, and sends it where the cart goes. With `tellsReason` a refusal is told
 * in the pharmacy's own words.
 */
export function usePlacement({ tellsReason = false } = {}) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const { showVelAlert } = useUIElements();
  // React calls the initializer on the first render only, so the same function serves later
  // renders and whatever it keeps between calls is not lost.
  const [placeOnce] = useState(createPrescriptionOrder);
  const { isBusy, run } = useSaving((failure) => {
    if (failure instanceof CartDiffers) return;
    // Without `tellsReason` this is false, and the general text is shown. The same text stands in
    // when the failure carries no reason.
    const reason = tellsReason && refusalOf(failure);
    showVelAlert({ title: common.uhOh, description: reason || cartFailures.somethingWentWrong });
  });

  async function send(customerComment: string) {
    // Checked inside `send`, after `prepare` and right before the mutation, so that it sees the
    // cart as it is when the order goes out.
    if (!(await checkCart(client))) throw new CartDiffers();
    const { data } = await client.mutate({
      mutation: SAVE_MEDICINE_ORDER_V3,
      variables: {
        medicineOrderInput: {
          patientId,
          cartType: 'UPLOAD_PRESCRIPTION',
          medicineDeliveryType: 'HOME_DELIVERY',
          bookingSource: 'MOBILE',
          deviceType,
          appVersion,
          customerComment,
          showPrescriptionAtStore: false,
        },
      },
      context: { headers: await userAgentHeaders() },
    });
    const { errorMessage, data: placed } = data.saveMedicineOrderV3 ?? {};
    // A message counts as a refusal even if orders came along with it. It travels in the error,
    // where the failure callback can read it.
    if (errorMessage) throw new SaveError('refused', errorMessage);
    const orderAutoId = placed?.orders?.[0]?.orderAutoId;
    // A null payload, an empty list of orders and a missing number all end here, so a caller never
    // gets an order without a number.
    if (!orderAutoId) throw noResult();
    return orderAutoId;
  }

  return {
    isBusy,
    place: ({ comment, prepare, onPlaced }: Placement) =>
      void run('UploadPrescription_onPressSubmit_try', async () => {
        // The order takes the address and the prescriptions that the back end knows by now.
        await cartChangesArrived(patientId);
        await prepare?.();
        // Read from the store now and not from a value of the render, because the awaits above may
        // have let the prescriptions change.
        const { prescriptionDetails } = pharmacyCartSelector(store.getState());
        // Comment first, then one entry for each prescription: a comment with files 'a' and 'b'
        // gives [comment, 'a', 'b']. A cart without prescription details gives the comment alone.
        const content = [comment, ...(prescriptionDetails ?? []).map((one) => one?.lumyxFileId)];
        onPlaced(await placeOnce({ client, patientId, content, send: () => send(comment) }));
        store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload: { client } });
      }),
  };
}
