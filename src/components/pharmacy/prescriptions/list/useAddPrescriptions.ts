import { useSelector } from 'react-redux';
import type { ChosenRecord } from '@/components/shared/prescriptions/records/types';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import type { Source } from '@/components/shared/prescriptions/upload/usePicking';
import { MAXIMUM_NUMBER_OF_PRESCRIPTION } from '@/config/tables/prescriptions';
import { pharmacyCartSelector, setConsultProfile } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useFlash } from '../../cart/screen/useFlash';
import { useCartUpload } from '../choose/useCartUpload';

const TOAST = 3000;

/** Puts prescriptions into the cart, as many as go with one order. */
export function useAddPrescriptions() {
  const { serverCartLoading } = useSelector(pharmacyCartSelector);
  const upload = useCartUpload();
  const [isFull, tellFull] = useFlash(TOAST);

  function hasRoomFor(count: number) {
    // Asks the store, as the cart may have changed while a picker was open.
    const { cartPrescriptions } = pharmacyCartSelector(store.getState());
    const hasRoom = cartPrescriptions.length + count <= MAXIMUM_NUMBER_OF_PRESCRIPTION;
    if (!hasRoom) tellFull(true);
    return hasRoom;
  }

  return {
    /** Prescriptions are on their way into the cart. */
    isBusy: upload.isUploading || serverCartLoading,
    /** True for a moment after the user wanted to add too many. */
    isFull,
    hasRoomFor,
    /** Returns false if there are no files or too many. */
    addFiles(files: readonly PickedFile[], source: Source) {
      if (!files.length || !hasRoomFor(files.length)) return false;
      store.dispatch(setConsultProfile(null));
      upload.putFiles(files);
      upload.report(source, 'Cart');
      return true;
    },
    addRecords(records: readonly ChosenRecord[]) {
      if (!records.length || !hasRoomFor(records.length)) return false;
      upload.putRecords(records, { onPut: () => upload.report('My Prescription', 'Non-Cart') });
      return true;
    },
  };
}
