/*
 * Turns the summary's prescriptions and address into one saved order. A press completes the
 * address, stores the photos, builds the input and hands it to a placement that is kept for the
 * life of the component, so that a repeated press can be matched with the attempt before. Failures
 * from any of these steps end in one alert, whose text also decides whether and under which name
 * the failure is reported.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { SAVE_PRESCRIPTION_MEDICINE_ORDER_OMS } from '@/graphql/documents/pharmacy/placement';
import { formatAddress } from '@/helpers/address';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { noResult, SaveError } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { useAddressCompletion } from '../../../places/useAddressCompletion';
import { createPrescriptionOrder } from '../placing';
import { useSubmittedAlert } from '../useSubmitted';
import { orderInput, type PrescriptionOrder } from './model';
import { useStoredFiles } from './useStoredFiles';

/**
 * These texts are also keys: a failure is recognised by its message, so whatever is thrown for a
 * known case must carry exactly one of them.
 */
const failures = {
  upload: 'Error occurred while uploading physical prescription(s).',
  refused: 'Something went wrong, unable to place order.',
  unknown: 'Something went wrong, please try later.',
} as const;

/** The names under which a failure is reported; a refusal is none. */
const reports: Record<string, string | undefined> = {
  [failures.upload]: 'UploadPrescription_onPressSubmit_try',
  [failures.unknown]: 'UploadPrescription_submitPrescriptionMedicineOrder',
};

/** Places an order that consists of prescriptions alone: one, however often it is tried. */
export function usePlaceOrder(order: PrescriptionOrder, address: SavedAddress | undefined) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const { pharmacyUserType } = useAppCommonData();
  const { storeId } = useSelector(pharmacyHomepageSelector);
  const { showVelAlert } = useUIElements();
  const tellSubmitted = useSubmittedAlert();
  const completeAddress = useAddressCompletion();
  const storeFiles = useStoredFiles(patientId);
  // The function is passed uncalled, so React calls it on the first render only. A new placement
  // on each render would forget which content was sent last and could not recognise a retry.
  const [placeOnce] = useState(createPrescriptionOrder);
  const { isBusy, run } = useSaving(tellFailure);

  // A message that matches none of the known texts is shown and reported as "unknown". A refusal
  // has no name in `reports`, so it is shown but not reported.
  function tellFailure(failure: unknown) {
    const { message } = failure as Error;
    const description = Object.values(failures).find((text) => text === message) ?? failures.unknown;
    const name = reports[description];
    if (name) void CommonBugFender(name, failure);
    showVelAlert({ title: common.uhOh, description, unDismissable: true });
  }

  // Gives an order number or throws, so the placement never takes an empty answer for an order. An
  // error code counts as a refusal even if a number comes with it; an answer with neither is a
  // missing result.
  async function send(input: ReturnType<typeof orderInput>, to: SavedAddress) {
    const { data } = await client.mutate({
      mutation: SAVE_PRESCRIPTION_MEDICINE_ORDER_OMS,
      variables: { prescriptionMedicineOMSInput: input },
    });
    const { errorCode, orderAutoId } = data.savePrescriptionMedicineOrderOMS ?? {};
    if (errorCode) {
      // A refused order is sent to analytics too, and must be before the throw; its id is an empty
      // text if the server gave none.
      report(to, orderAutoId);
      throw new SaveError('refused', failures.refused);
    }
    if (!orderAutoId) throw noResult();
    return orderAutoId;
  }

  function report(to: SavedAddress, orderId: number | null | undefined) {
    postCleverTapEvent('Pharmacy Noncart Order Submit Clicked', {
      'Order ID': String(orderId ?? ''),
      'Delivery type': 'home',
      'Store ID': storeId || undefined,
      'Delivery address': formatAddress(to),
      Pincode: to.zipcode,
      'User Type': pharmacyUserType || undefined,
    });
  }

  const placeOrder = () =>
    run('', async () => {
      if (!address) return;
      await completeAddress(address);
      void CommonLogEvent(AppRoutes.UploadPrescription, 'Graph ql call for save prescription medicine order');
      // Whatever goes wrong while storing gets the upload message, and no order is sent. Files
      // already stored are remembered, so the next press sends only the rest.
      const files = await storeFiles(order.physicalPrescription).catch(() => {
        throw new SaveError('notSaved', failures.upload);
      });
      // The whole input serves as the content that tells one order from another. The same files
      // and address give the same text on a retry, whereas another address makes it a new order.
      const input = orderInput(order, files, { patientId, addressId: address.id, storeId });
      // The second argument is awaited before the call, so the event goes out only once there is
      // an order number.
      report(
        address,
        await placeOnce({ client, patientId, content: [input], send: () => send(input, address) }),
      );
      tellSubmitted();
    });

  return { isBusy, placeOrder: () => void placeOrder() };
}
