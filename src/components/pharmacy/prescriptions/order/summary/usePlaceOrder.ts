import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { unsure } from '@/config/strings/lostAnswers';
import { useClient } from '@/graphql/client/context';
import { SAVE_PRESCRIPTION_MEDICINE_ORDER_OMS } from '@/graphql/documents/pharmacy/placement';
import { formatAddress } from '@/helpers/address';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { isUnsure, SaveError } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { useAddressCompletion } from '../../../places/useAddressCompletion';
import { callTime } from '../callTime';
import { createPrescriptionOrder } from '../placing';
import { useSubmitted } from '../useSubmitted';
import { CALL_ME, orderInput, type PrescriptionOrder } from './model';
import { useStoredFiles } from './useStoredFiles';

const failures = {
  upload: 'Error occurred while uploading physical prescription(s).',
  refused: 'Something went wrong, unable to place order.',
  unknown: 'Something went wrong, please try later.',
} as const;

/** Places an order that consists of prescriptions alone: one, however often it is tried. */
export function usePlaceOrder(order: PrescriptionOrder, address: SavedAddress | undefined) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const { pharmacyUserType } = useAppCommonData();
  const { showVelAlert } = useUIElements();
  const finish = useSubmitted();
  const completeAddress = useAddressCompletion();
  const storeFiles = useStoredFiles(patientId);
  const [placeOnce] = useState(createPrescriptionOrder);
  const { isBusy, run } = useSaving(tellFailure);

  function tellFailure(failure: unknown) {
    const { message } = failure as Error;
    const known = Object.values(failures).find((text) => text === message);
    showVelAlert({
      title: common.uhOh,
      description: isUnsure(failure) ? unsure.orderPlaced : (known ?? failures.unknown),
      unDismissable: true,
    });
  }

  async function send(input: ReturnType<typeof orderInput>) {
    const { data } = await client.mutate({
      mutation: SAVE_PRESCRIPTION_MEDICINE_ORDER_OMS,
      variables: { prescriptionMedicineOMSInput: input },
    });
    const { errorCode, orderAutoId } = data.savePrescriptionMedicineOrderOMS ?? {};
    if (errorCode || !orderAutoId) throw new SaveError('refused', failures.refused);
    return orderAutoId;
  }

  function report(to: SavedAddress, orderId: number) {
    postCleverTapEvent('Pharmacy Noncart Order Submit Clicked', {
      'Order ID': String(orderId),
      'Delivery type': 'home',
      'Delivery address': formatAddress(to),
      Pincode: to.zipcode,
      'User Type': pharmacyUserType || undefined,
    });
  }

  const placeOrder = () =>
    run('UploadPrescription_submitPrescriptionMedicineOrder', async () => {
      if (!address) return;
      await completeAddress(address);
      void CommonLogEvent(AppRoutes.UploadPrescription, 'Graph ql call for save prescription medicine order');
      const files = await storeFiles(order.physicalPrescription).catch(() => {
        throw new SaveError('notSaved', failures.upload);
      });
      const input = orderInput(order, files, { patientId, addressId: address.id });
      report(address, await placeOnce({ client, patientId, content: [input], send: () => send(input) }));
      finish(order.selectedMedicineOption === CALL_ME ? callTime() : '');
    });

  return { isBusy, placeOrder: () => void placeOrder() };
}
