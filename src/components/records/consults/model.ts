import { sortBy } from 'es-toolkit/array/sortBy';
import { common } from '@/config/strings/common';
import { dateFormatterDDMM, instantRead } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import { initialSortByDays, type RecordSection } from '@/helpers/records/recordGroups';
import { nameFormater } from '@/helpers/text';
import type { StoredPrescription as Consultation } from '../form/kinds/kind';

export type { Consultation };
type Content = Partial<NonNullable<Consultation['mainContent']>>;
/** The part of a record that the back end calls its main content; empty if it is missing. */
export const contentOf = ({ mainContent }: Consultation): Content => mainContent ?? {};

export type ConsultEntry = { type: 'consults'; data: Consultation };

export const FILTER_TYPE = {
  SORT_BY: 'Sort by',
  NAME: 'Name',
  DATE: 'Date',
  DOCTOR_NAME: 'Doctor Name',
} as const;
export type Sorting = Exclude<(typeof FILTER_TYPE)[keyof typeof FILTER_TYPE], 'Sort by'>;

const NAMELESS = '-';

function sectionOf(record: Consultation, sorting: Sorting) {
  const { prescriptionName, doctorName, date } = contentOf(record);
  if (sorting === FILTER_TYPE.NAME) return prescriptionName || NAMELESS;
  if (sorting === FILTER_TYPE.DOCTOR_NAME) return doctorName || NAMELESS;
  return date ? dateFormatterDDMM(storedDayRead(date), common.clever_tap_date_text) : NAMELESS;
}

function keyOf({ data }: ConsultEntry, sorting: Sorting) {
  const { prescriptionName, doctorName, date } = contentOf(data);
  // The newest come first, and last what has no date.
  if (sorting === FILTER_TYPE.DATE) return -instantRead(date) || Infinity;
  return nameFormater(sorting === FILTER_TYPE.NAME ? prescriptionName : doctorName, 'lower');
}

/**
 * The entries, which come newest first, by their age or as the user wants them sorted: what is equal by the last of
 * the sortings stays in the order of those before.
 */
export function sectionsOf(entries: readonly ConsultEntry[], sortings: readonly Sorting[]) {
  const sorting = sortings.at(-1);
  if (!sorting) return initialSortByDays('consults', entries, []);
  const sorted = sortings.reduce((before, by) => sortBy(before, [(entry) => keyOf(entry, by)]), entries);
  const sections = new Map<string, RecordSection<ConsultEntry>>();
  for (const entry of sorted) {
    const key = sectionOf(entry.data, sorting);
    const section = sections.get(key);
    if (section) section.data.push(entry);
    else sections.set(key, { key, data: [entry] });
  }
  return [...sections.values()];
}

/** The record that a link means, by its document or its appointment. */
export const linkedRecord = (entries: readonly ConsultEntry[], documentId?: string | null) =>
  documentId
    ? entries.find(
        ({ data }) =>
          contentOf(data).documentId === documentId || data.saveCartDetails?.appointementID === documentId,
      )?.data
    : undefined;

/** The record as the cart of medicines takes it. */
export function prescriptionOf(record: Consultation): EPrescription {
  const { uhid, documentId } = contentOf(record);
  const { date, ...cart }: Partial<NonNullable<Consultation['saveCartDetails']>> =
    record.saveCartDetails ?? {};
  return {
    id: cart.patientId ?? '',
    patientId: cart.patientId,
    appointmentId: cart.appointementID,
    date: date ? dateFormatterDDMM(storedDayRead(date), common.date_placeholder_text) : '',
    doctorName: cart.doctorName ?? '',
    forPatient: cart.forPatient ?? '',
    medicines: cart.medicinesName?.join(', ') ?? '',
    uploadedUrl: cart.uploadedUrl ?? '',
    // The id is the patient's, and would let a second prescription take the place of the first.
    lumyxPrescriptionFileId: cart.lumyxPrescriptionFileId || documentId,
    uhid,
  };
}

/** One of each medicine: the record's own numbers are not packs. */
export const medicinesOf = ({ saveCartDetails }: Consultation) =>
  (saveCartDetails?.medicines ?? []).flatMap((medicine) =>
    medicine?.medicineSKU ? [{ medicineSKU: medicine.medicineSKU, quantity: 1 }] : [],
  );
