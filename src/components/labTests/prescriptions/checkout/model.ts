/*
 * Turns a file or a record into the three lines shown for it, filling what a file lacks from the
 * patient of the booking.
 */
import { NON_CART_REVIEW_PAGE_DATE_FORMAT } from '@/config/tables/uploads';
import { dateFormatterDDMM } from '@/helpers/dates';
import { ifKnown } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';
import { isFile, type HeldPrescription } from '../booking/types';

/** What the page says of a prescription that is to go with the order. */
export function prescriptionLines(one: HeldPrescription, patient?: Pick<Patient, 'firstName' | 'lastName'>) {
  // Undefined for a file, so the lines below fall back to the booked patient and to "Self-uploaded
  // prescription".
  const record = isFile(one) ? undefined : one;
  // Missing names are dropped before joining, so a first name alone gets no trailing space.
  const booked = [patient?.firstName, patient?.lastName].filter(Boolean).join(' ');
  const date = dateFormatterDDMM(record?.dateUTC || undefined, NON_CART_REVIEW_PAGE_DATE_FORMAT);
  return {
    name: isFile(one) ? one.title : one.name || one.blobName,
    about: [record?.forPatient || booked, date].filter(Boolean).join(' | '),
    source:
      record?.prescriptionType === 'CONSULT'
        ? ifKnown`Prescribed by: ${record.doctorName}`
        : 'Self-uploaded prescription',
  };
}
