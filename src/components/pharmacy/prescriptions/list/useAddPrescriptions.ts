import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { ChosenRecord } from '@/components/shared/prescriptions/records/types';
import { postCleverTapUploadPrescriptionEvents } from '@/components/shared/prescriptions/upload/events';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import type { Source } from '@/components/shared/prescriptions/upload/usePicking';
import { MAXIMUM_NUMBER_OF_PRESCRIPTION } from '@/config/tables/prescriptions';
import { useClient } from '@/graphql/client/context';
import { uploadPhysicalPrescriptionsToServerCart } from '@/helpers/pharmacy/cartPrescriptions';
import { uploadEPrescriptionsToServerCart } from '@/helpers/pharmacy/ePrescriptions';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import {
  pharmacyCartSelector,
  setCartErrorAlertMessage,
  setConsultProfile,
} from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useFlash } from '../../cart/screen/useFlash';
import { useSavePrescriptions } from '../choose/useSavePrescriptions';

const TOAST = 3000;

/** Puts prescriptions into the cart, as many as go with one order. */
export function useAddPrescriptions() {
  const client = useClient();
  const patient = useCurrentPatient();
  const { pharmacyUserType } = useAppCommonData();
  const cart = useSelector(pharmacyCartSelector);
  const save = useSavePrescriptions();
  const [isUploading, setIsUploading] = useState(false);
  const [isFull, tellFull] = useFlash(TOAST);
  const owner = patient ?? { id: '' };

  function hasRoomFor(count: number) {
    // Asks the store, as the cart may have changed while a picker was open.
    const { cartPrescriptions } = pharmacyCartSelector(store.getState());
    const hasRoom = cartPrescriptions.length + count <= MAXIMUM_NUMBER_OF_PRESCRIPTION;
    if (!hasRoom) tellFull(true);
    return hasRoom;
  }

  function report(source: Source | 'My Prescription', location: 'Cart' | 'Non-Cart') {
    const isMember = Boolean(cart.cartSubscriptionDetails?.userSubscriptionId);
    const city = cart.cartLocationDetails?.city ?? '';
    postCleverTapUploadPrescriptionEvents(source, location, patient, city, isMember, pharmacyUserType);
  }

  return {
    /** Prescriptions are on their way into the cart. */
    isBusy: isUploading || cart.serverCartLoading,
    /** True for a moment after the user wanted to add too many. */
    isFull,
    hasRoomFor,
    /** Returns false if there are no files or too many. */
    addFiles(files: readonly PickedFile[], source: Source) {
      if (!files.length || !hasRoomFor(files.length)) return false;
      store.dispatch(setConsultProfile(null));
      void uploadPhysicalPrescriptionsToServerCart(
        client,
        owner,
        files,
        save,
        (message) => store.dispatch(setCartErrorAlertMessage(message)),
        setIsUploading,
      );
      report(source, 'Cart');
      return true;
    },
    addRecords(records: readonly ChosenRecord[]) {
      if (!records.length || !hasRoomFor(records.length)) return false;
      uploadEPrescriptionsToServerCart(records, owner, save);
      report('My Prescription', 'Non-Cart');
      return true;
    },
  };
}
