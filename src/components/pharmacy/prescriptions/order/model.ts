import type { ChosenRecord } from '@/components/shared/prescriptions/records/types';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { prescriptionRow } from '../../cart/prescriptions/model';
import { dateOf, type CartPrescription } from '../choose/model';

/** A photo or document as a list shows it. */
export type AttachedFile = {
  id: string;
  name: string;
  /** The address of the picture, or the picture itself as a data address. */
  picture: string;
  isPdf: boolean;
  /** The file is stored already, so that it can be opened. */
  isStored: boolean;
};

/** What a doctor prescribed, as a list shows it. */
export type AttachedRecord = {
  id: string;
  doctorName?: string | null;
  date: string;
  forPatient?: string | null;
  medicines?: string | readonly (string | null)[] | null;
};

export function fileInCart(prescription: CartPrescription): AttachedFile {
  const { id, url, isPdf } = prescriptionRow(prescription);
  const name = prescription.meta?.fileName || id || 'File';
  return { id, name, picture: url, isPdf, isStored: !!url };
}

export const recordInCart = (prescription: CartPrescription): AttachedRecord => ({
  id: prescription.lumyxFileId ?? '',
  doctorName: prescription.meta?.doctorName,
  date: dateOf(prescription),
  forPatient: prescription.meta?.patientName,
  medicines: prescription.meta?.medicineNames,
});

export const pickedFile = ({ title, base64, fileType }: PickedFile, id: string): AttachedFile => ({
  id,
  name: title || 'File',
  picture: `data:image/jpeg;base64,${base64}`,
  isPdf: fileType === 'pdf',
  isStored: false,
});

export const pickedRecord = ({
  id,
  doctorName,
  date,
  forPatient,
  medicines,
}: ChosenRecord): AttachedRecord => ({
  id,
  doctorName,
  date: dateOf({ meta: { createdAt: date } as CartPrescription['meta'] }),
  forPatient,
  medicines,
});
