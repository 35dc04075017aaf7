/*
 * Gathers what an upload into the medicine cart needs, such as the client, patient, city and
 * membership, so that callers pass only the files or records. Files go through the upload helper,
 * which gets `save` to change the cart and callbacks for errors and progress. Records take the
 * separate path of `useRecordsIntoCart`.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { postCleverTapUploadPrescriptionEvents } from '@/components/shared/prescriptions/upload/events';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { useClient } from '@/graphql/client/context';
import { uploadPhysicalPrescriptionsToServerCart } from '@/helpers/pharmacy/cartPrescriptions';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { belongsToMember, pharmacyCartSelector, setCartErrorAlertMessage } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useRecordsIntoCart } from './useRecordsIntoCart';
import { useSavePrescriptions } from './useSavePrescriptions';

type Report = typeof postCleverTapUploadPrescriptionEvents;

/** Puts files and health records into the cart of medicines as its prescriptions. */
export function useCartUpload() {
  const client = useClient();
  const patient = useCurrentPatient();
  const { pharmacyUserType } = useAppCommonData();
  const city = useSelector(pharmacyCartSelector).cartLocationDetails?.city ?? '';
  const isMember = useSelector(belongsToMember);
  const save = useSavePrescriptions();
  const putRecords = useRecordsIntoCart();
  const [isUploading, setIsUploading] = useState(false);
  // Without a current patient the id is empty, which keeps the helper's argument an object instead
  // of null.
  const owner = patient ?? { id: '' };

  return {
    isUploading,
    // Returns nothing to wait for: a failure shows up as the cart's error message in the store,
    // and progress as `isUploading`. That flag is handed over for files only, so it does not turn
    // true while records are put in.
    putFiles: (files: readonly PickedFile[]) =>
      void uploadPhysicalPrescriptionsToServerCart(
        client,
        owner,
        files,
        save,
        (message) => store.dispatch(setCartErrorAlertMessage(message)),
        setIsUploading,
      ),
    putRecords,
    report: (source: Parameters<Report>[0], location: Parameters<Report>[1]) =>
      postCleverTapUploadPrescriptionEvents(source, location, patient, city, isMember, pharmacyUserType),
  };
}
