import { dayText } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import { prescriptionOf, type Consultation } from '../consults/model';

export type PrescriptionParams = {
  /** As the list of consultations and prescriptions received it. */
  data?: Consultation;
  movedFrom?: string;
};

export type Details = Partial<NonNullable<Consultation['details']>>;
export const detailsOf = (record?: Consultation): Details => record?.details ?? {};

export type StoredDocument = { url: string; fileName: string; /** Told by the back end. */ isPdf?: boolean };

/** The prescription as it was written, then what the patient has added. */
export function documentsOf({ downloadPrescriptionURL, documents }: Details): StoredDocument[] {
  const written = (downloadPrescriptionURL ?? []).flatMap((file) =>
    file?.downloadUrl
      ? [
          {
            url: file.downloadUrl,
            fileName: file.fileName ?? '',
            isPdf: /pdf$/i.test(file.mimeType ?? '') || undefined,
          },
        ]
      : [],
  );
  const added = (documents?.patientUploaded ?? []).flatMap((url) => (url ? [{ url, fileName: '' }] : []));
  return [...written, ...added];
}

const PICTURE = /\.(?:jpe?g|png|gif|webp)$/i;

/** The name under which a document is kept: a photo stays a photo. */
export const keptName = ({ fileName, url }: StoredDocument) =>
  fileName || `Velora_Prescription${PICTURE.exec(url.split(/[?#]/)[0]!)?.[0] ?? '.pdf'}`;

/** The record as a cart takes it: by its own id, where the list of records has that of the patient. */
export function orderedFrom(record: Consultation): EPrescription {
  const prescription = prescriptionOf(record);
  const date = record.saveCartDetails?.date;
  return {
    ...prescription,
    id: prescription.lumyxPrescriptionFileId || prescription.id,
    date: date ? dayText(storedDayRead(date)) : '',
  };
}
