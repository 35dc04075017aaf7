import { useState } from 'react';
import { USER_AGENT } from '@/common/storageKeys';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { cartFailures } from '@/config/strings/cartFailures';
import { common } from '@/config/strings/common';
import { unsure } from '@/config/strings/lostAnswers';
import { useClient } from '@/graphql/client/context';
import { SAVE_MEDICINE_ORDER_V3 } from '@/graphql/documents/pharmacy/placement';
import { deviceType } from '@/graphql/thisDevice';
import { isUnsure, SaveError } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { appVersion } from '@/platform/device';
import { storage } from '@/platform/storage';
import { useCurrentPatient } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { cartChangesArrived } from '@/store/pharmacyCart/changes';
import { checkCart } from '@/store/pharmacyCart/checkCart';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { createPrescriptionOrder } from './placing';

/** The order is refused; the message says why, unless the cart's own message does. */
class Refusal extends SaveError {
  constructor(text: string) {
    super('refused', text);
  }
}

type Placement = {
  comment: string;
  /** Runs before the order is sent. */
  prepare?: () => Promise<void>;
  onPlaced: (orderAutoId: number) => void;
};

/** Orders what the prescriptions of the cart name, and sends it where the cart goes. */
export function usePlacement() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const { showVelAlert } = useUIElements();
  const [placeOnce] = useState(createPrescriptionOrder);
  const { isBusy, run } = useSaving((failure) => {
    const known = failure instanceof Refusal ? failure.message : cartFailures.somethingWentWrong;
    const description = isUnsure(failure) ? unsure.orderPlaced : known;
    if (description) showVelAlert({ title: common.uhOh, description });
  });

  async function send(customerComment: string) {
    if (!(await checkCart(client))) throw new Refusal('');
    const userAgent = await storage.get(USER_AGENT).catch(() => null);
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
      context: { headers: { 'User-Agent': userAgent ?? '' } },
    });
    const { errorMessage, data: placed } = data.saveMedicineOrderV3 ?? {};
    if (errorMessage) throw new Refusal(errorMessage);
    const orderAutoId = placed?.orders?.[0]?.orderAutoId;
    if (!orderAutoId) throw new SaveError('refused', 'The answer holds no order');
    return orderAutoId;
  }

  return {
    isBusy,
    place: ({ comment, prepare, onPlaced }: Placement) =>
      void run('UploadPrescription_onPressSubmit_try', async () => {
        // The order takes the address and the prescriptions that the back end knows by now.
        await cartChangesArrived(patientId);
        await prepare?.();
        const { prescriptionDetails } = pharmacyCartSelector(store.getState());
        const content = [comment, ...(prescriptionDetails ?? []).map((one) => one?.lumyxFileId)];
        onPlaced(await placeOnce({ client, patientId, content, send: () => send(comment) }));
        store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload: { client } });
      }),
  };
}
