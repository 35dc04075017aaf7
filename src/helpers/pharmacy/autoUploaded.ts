import { partition } from 'es-toolkit/array/partition';
import type { Maybe } from '@/common/maybe';
import { PRESCRIPTION_ADDED_BY } from '@/graphql/enums/pharmacy';

/** Whether the system attached a prescription, out of the user's verified records. */
export const isAutoUploadedPrescription = (prescription: Maybe<{ addedBy?: unknown }>) =>
  prescription?.addedBy === PRESCRIPTION_ADDED_BY.AUTO_UPLOAD;

/** Parts the prescriptions that the system attached from those that the user did. */
export function filterAutoUploadedPrescription<Prescription extends { addedBy?: unknown }>(
  prescriptions: Maybe<readonly Maybe<Prescription>[]>,
) {
  const known = (prescriptions ?? []).filter((one) => one != null);
  const [autoUploadedPrescriptions, uploadedPrescriptions] = partition(known, isAutoUploadedPrescription);
  return { autoUploadedPrescriptions, uploadedPrescriptions };
}
