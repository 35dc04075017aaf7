import type { Maybe } from '@/common/maybe';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';

/** A picture or document of this device that is to go with an order. */
export type HeldFile = PickedFile & { healthRecord?: undefined };

/** A prescription that the hospital or the patient's health records have. */
export type HeldRecord = {
  healthRecord: true;
  id: string;
  /** The name under which the laboratory knows the prescription. */
  name: string;
  fileType: string;
  /** The address at which users can look at the prescription. */
  uploadedUrl: string;
  /** The address on the record platform, which has no prescriptions of our own doctors. */
  fileUrl?: string;
  forPatient: string;
  doctorName: string;
  /** As it is shown. */
  date: string;
  dateUTC: string;
  prescriptionType: 'CONSULT' | 'UPLOADED';
  blobName: string;
  /** What the doctor has ordered. */
  diagnosticPrescription?: readonly { itemId?: Maybe<string | number>; itemname?: Maybe<string> }[];
};

export type HeldPrescription = HeldFile | HeldRecord;

export const isFile = (one: HeldPrescription): one is HeldFile => !one.healthRecord;
