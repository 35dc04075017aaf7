/*
 * Hands newly chosen files and health records to `useCartUpload`, and posts the analytics events
 * of the prescription step with the cart, patient and user type at hand. One `Attached` value may
 * carry files, records or both, and each kind takes its own path.
 */
import { useSelector } from 'react-redux';
import { postPrescriptionEvent } from '@/helpers/analytics/prescriptionEvents';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import type { Attached } from './PrescriptionSources';
import { useCartUpload } from './useCartUpload';

/** Puts what was chosen into the cart, and reports the steps towards its prescription. */
export function useAttachPrescriptions({ hasWholeLines = false } = {}) {
  const patient = useCurrentPatient();
  const { pharmacyUserType } = useAppCommonData();
  const { serverCartItems, serverCartAmount } = useSelector(pharmacyCartSelector);
  const upload = useCartUpload();

  return {
    isUploading: upload.isUploading,
    attach({ ePrescriptions = [], files = [], source }: Attached, { isReported = true } = {}) {
      // Files are reported as soon as their upload has been started. Records are reported through
      // `onPut`, so a choice that is turned down, such as records of two patients, is not
      // reported.
      const report = () => void (isReported && upload.report(source, 'Cart'));
      if (files.length) {
        upload.putFiles(files);
        report();
      }
      if (ePrescriptions.length) upload.putRecords(ePrescriptions, { withMedicines: true, onPut: report });
    },
    // Membership attributes are read from the store at the moment of the call, while the cart's
    // items and amount come from the last render.
    report: (step: Parameters<typeof postPrescriptionEvent>[0]) =>
      void postPrescriptionEvent(
        step,
        serverCartItems,
        serverCartAmount,
        pharmacyOrvanaAttributesSelector(store.getState()),
        patient,
        pharmacyUserType,
        hasWholeLines,
      ),
  };
}
