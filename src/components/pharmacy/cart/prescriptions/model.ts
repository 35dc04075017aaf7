/*
 * Converts a cart prescription into the plain values that the row, thumbnail and preview display.
 */
import { mayOpenAddress } from '@/helpers/ownHosts';
import { dateOf, isPdf, type CartPrescription } from '../../prescriptions/choose/model';

const LONGEST_NAME = 11;

/**
 * "Prescription_2024_final.pdf" becomes "Prescriptio..."; a name of exactly 11 characters stays
 * whole.
 */
const shortened = (name: string) => (name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name);

/** What a row shows of a prescription. */
export function prescriptionRow(prescription: CartPrescription) {
  const { fileUrl, lumyxFileId, meta } = prescription;
  const date = dateOf(prescription);
  // An empty file name also gives way to the id. With neither, the word "Prescription" is used
  // uncut, although it has 12 characters.
  const name = meta?.fileName || lumyxFileId;
  return {
    id: lumyxFileId ?? '',
    /** Empty for a file that is not the operator's to show. */
    url: (mayOpenAddress(fileUrl) && fileUrl) || '',
    isPdf: isPdf(prescription),
    name: name ? shortened(name) : 'Prescription',
    origin: [meta?.doctorName || meta?.patientName, date && `Uploaded on ${date}`]
      .filter(Boolean)
      .join(' | '),
    medicines: [meta?.medicineNames ?? []].flat().flatMap((one) => one ?? []),
  };
}

export type PrescriptionRow = ReturnType<typeof prescriptionRow>;
