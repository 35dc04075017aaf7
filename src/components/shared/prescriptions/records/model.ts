/*
 * Turns the server's answers about consultations, medicine orders, health records and hospital
 * stays into entries for the picker. For each kind, a record to be handed over is made first, and
 * `entryOf` then wraps it with what the card needs. Owners are looked up in the family; a record
 * whose owner is not found stays in, with blank names. What has no usable file is left out, and
 * the lists come sorted with the newest first. Nothing is stored between calls, but ages are
 * measured from the current time.
 */
import dayjs from 'dayjs';
import { AppConfig } from '@/config/AppConfig';
import { type Instant, dayText } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { nameOfOrder } from '@/helpers/pharmacy/ePrescriptions';
import { summaryOfPrescription, summaryOfReport, summaryOfStay } from './summaries';
import type {
  ChosenRecord,
  Consult,
  LabReport,
  MedicineOrder,
  PastOfPerson,
  Prescription,
  RecordsOfPerson,
  Stay,
} from './types';

type Text = string | null | undefined;
type Person = { id: string; firstName?: Text; uhid?: Text };

/** A record that can be chosen, as its card shows it and as it is handed over. */
export type Entry = {
  key: string;
  heading: string;
  /** "DD MMM YYYY" */
  date: string;
  /** The same moment as a number: phones cannot read dates that are written as text. */
  at: number;
  isPdf: boolean;
  /** The address of the picture or document, to look at it before choosing. */
  url: string;
  /**
   * What the caller of the picker receives; the other fields serve display and sorting.
   */
  record: ChosenRecord;
};

/**
 * Gives an empty string for a missing date, on which the filter in `ePrescriptionsOf` relies.
 */
const dayOf = (date: unknown) => (date ? dayText(storedDayRead(date as Instant)) : '');
/**
 * Looks at the very end of the address, in either case: "a.PDF" counts, "a.pdf?x=1" does not.
 */
const isPdfAddress = (url: string) => /\.pdf$/i.test(url);
/**
 * Drops null and undefined but keeps other empty values such as 0 and "".
 */
const present = <Value>(values: readonly (Value | null)[] | null | undefined) =>
  (values ?? []).filter((value): value is Value & {} => value != null);
/**
 * A medicine without a name adds nothing, so no doubled commas appear.
 */
const namesOf = (medicines: readonly ({ medicineName?: Text } | null)[] | null | undefined) =>
  present(medicines)
    .flatMap(({ medicineName }) => medicineName || [])
    .join(', ');
/**
 * Blank strings stand in for an unknown owner, so these three fields are never undefined.
 */
const ownerOf = (person?: Person) => ({
  forPatient: person?.firstName ?? '',
  uhid: person?.uhid ?? '',
  patientId: person?.id ?? '',
});

/**
 * The file id is part of the key because the entries of one order share its id. Without a date
 * `at` is NaN, which sorting has to allow for.
 */
const entryOf = (kind: string, record: ChosenRecord, date: unknown): Entry => ({
  key: `${kind} ${record.id} ${record.lumyxPrescriptionFileId ?? ''}`,
  heading: record.doctorName,
  date: record.date,
  at: date ? dayjs(date as string).valueOf() : NaN,
  isPdf: isPdfAddress(record.uploadedUrl),
  url: record.uploadedUrl,
  record,
});

// Prescriptions of doctors and pharmacists

const piecesOf = (list: Text) => (list ?? '').split(',').map((piece) => piece.trim());

/** An order may have come with several prescriptions. */
function orderEntries(order: MedicineOrder, owner?: Person): Entry[] {
  // Ids and addresses are two lists parted by commas and matched by position: "b, c" with "y, z"
  // gives b with y and c with z. An address without an id gets undefined, and `ePrescriptionsOf`
  // drops that entry later.
  const ids = piecesOf(order.lumyxPrescriptionFileId);
  return piecesOf(order.prescriptionImageUrl).map((uploadedUrl, at) => {
    const record = {
      ...ownerOf(owner),
      id: order.id,
      date: dayOf(order.quoteDateTime),
      uploadedUrl,
      doctorName: nameOfOrder(order.id),
      medicines: namesOf(order.medicineOrderLineItems),
      lumyxPrescriptionFileId: ids[at],
    };
    return entryOf('rx', record, order.quoteDateTime);
  });
}

function consultEntry(consult: Consult, owner?: Person): Entry {
  const sheets = present(consult.caseSheet);
  // A consultation with juniors' sheets alone has nothing left here, so its address stays empty
  // and `ePrescriptionsOf` leaves it out.
  const ofDoctor = sheets.filter(({ doctorType }) => doctorType !== 'JUNIOR');
  // The first sheet may lack a file, so the first one that has a name for it is taken.
  const blobName = ofDoctor.find((sheet) => sheet.blobName)?.blobName;
  const record = {
    ...ownerOf(owner),
    id: consult.id,
    appointmentId: consult.id,
    date: dayOf(consult.appointmentDateTime),
    uploadedUrl: blobName ? AppConfig.Configuration.DOCUMENT_BASE_URL + blobName : '',
    doctorName: consult.doctorInfo?.displayName ?? '',
    medicines: namesOf(ofDoctor[0]?.medicinePrescription),
    lumyxPrescriptionFileId: sheets.find(({ lumyxFileId }) => lumyxFileId)?.lumyxFileId,
  };
  return entryOf('rx', record, consult.appointmentDateTime);
}

/**
 * In days: 730 is still recent, 731 is older.
 */
const OLD = 730;
/**
 * Cuts off the time of day, so entries of the same day compare as equal and a stable sort leaves
 * them as they were.
 */
const dayStartOf = ({ at }: Entry) => dayjs(at).startOf('day').valueOf();
/**
 * Counts from the start of the entry's day: one of yesterday at 23:00 is 1 day old at 01:00 today,
 * though two hours have passed.
 */
const ageOf = (entry: Entry) => dayjs().diff(dayStartOf(entry), 'day');
/** Those of the same day keep their order. */
const newestDayFirst = (one: Entry, other: Entry) => dayStartOf(other) - dayStartOf(one);

/** The order of somebody who has consulted nobody: nothing beside it tells whose it is. */
export const namelessOrders = (past: readonly (PastOfPerson | null)[]) =>
  present(past).flatMap(({ consults, medicineOrders }) =>
    present(consults).length ? [] : present(medicineOrders).filter((order) => order.prescriptionImageUrl),
  );

/**
 * The prescriptions of a family's doctors and medicine orders; those without a day are left out. `ownersOfOrders`
 * tells by the number of an order whose it is, where it is nameless.
 */
export function ePrescriptionsOf(
  past: readonly (PastOfPerson | null)[],
  family: readonly Person[],
  ownersOfOrders: ReadonlyMap<string, string> = new Map(),
) {
  const people = present(past).map(({ consults, medicineOrders }) => {
    const orders = present(medicineOrders);
    // Consultations and orders of one person come together, so the first consultation tells whose
    // they all are. Without one, the first order found in `ownersOfOrders` decides.
    const ownerId =
      present(consults)[0]?.patientId ?? orders.flatMap(({ id }) => ownersOfOrders.get(id) ?? [])[0];
    return { owner: family.find(({ id }) => id === ownerId), consults: present(consults), orders };
  });
  // Orders are put before consultations, and sorting keeps them so within a day. The filter runs
  // before the sort, because an entry without a day has no place in the order.
  const entries = [
    ...people.flatMap(({ orders, owner }) => orders.flatMap((order) => orderEntries(order, owner))),
    ...people.flatMap(({ consults, owner }) => consults.map((consult) => consultEntry(consult, owner))),
  ]
    .filter(({ record, url, date }) => record.lumyxPrescriptionFileId && url && date)
    .sort(newestDayFirst);
  return {
    recent: entries.filter((entry) => ageOf(entry) <= OLD),
    older: entries.filter((entry) => ageOf(entry) > OLD),
  };
}

// What the health records hold

type FileOfRecord = { fileName?: Text; mimeType?: Text; file_Url?: Text; downloadUrl?: Text };

const fileOf = (files: readonly (FileOfRecord | null)[] | null | undefined) => {
  // Only the first file counts, and it needs both a name and an address; otherwise the record is
  // treated as having none and is left out.
  const file = files?.[0];
  return file?.fileName && file.file_Url ? file : undefined;
};

/**
 * Carries the record's id as a number beside the entry, just for sorting.
 */
type Numbered = { entry: Entry; id: number };

/**
 * Returns a list of one, or an empty one when there is no file, so that `flatMap` drops the
 * report.
 */
function reportEntry(report: LabReport, owner?: Person): Numbered[] {
  const file = fileOf(report.testResultFiles);
  if (!file) return [];
  const record: ChosenRecord = {
    ...ownerOf(owner),
    id: report.id ?? '',
    date: dayOf(report.date),
    uploadedUrl: file.downloadUrl || report.fileUrl || '',
    doctorName: report.labTestName || '-',
    medicines: '',
    lumyxPrescriptionFileId: file.fileName,
    fileName: file.fileName ?? '',
    message: summaryOfReport(report, owner),
    healthRecord: true,
  };
  // The place in the list goes by `labTestDate` where there is one, while the date on the card is
  // that of `report.date`.
  const { labTestDate, fileUrl, labTestName } = report;
  return numbered(record, labTestDate || report.date, file, fileUrl, labTestName || record.forPatient);
}

function prescriptionEntry(prescription: Prescription, owner?: Person): Numbered[] {
  const file = fileOf(prescription.prescriptionFiles);
  if (!file) return [];
  const record: ChosenRecord = {
    ...ownerOf(owner),
    id: prescription.id ?? '',
    date: dayOf(prescription.date),
    uploadedUrl: file.file_Url ?? '',
    doctorName: prescription.prescriptionName || '-',
    medicines: '',
    lumyxPrescriptionFileId: file.fileName,
    fileName: file.fileName ?? '',
    message: summaryOfPrescription(prescription, owner),
    healthRecord: true,
  };
  const { date, fileUrl, prescriptionName } = prescription;
  // The patient's name heads the card, and the prescription's own name is used when that is blank;
  // for reports it is the other way round.
  return numbered(record, date, file, fileUrl, record.forPatient || prescriptionName);
}

function numbered(
  record: ChosenRecord,
  date: unknown,
  file: FileOfRecord,
  url: Text,
  heading: Text,
): Numbered[] {
  // The fields after the spread replace those of `entryOf`: here the file's MIME type tells
  // whether it is a PDF, not the ending of the address. The preview prefers `url` and falls back
  // to the address that is handed over.
  const entry = {
    ...entryOf('record', record, date),
    heading: heading ?? '',
    isPdf: Boolean(file.mimeType?.includes('pdf')),
    url: url || record.uploadedUrl,
  };
  return [{ entry, id: Number(record.id) }];
}

/** Uploaded prescriptions and, when they are wanted, lab reports: the newest first. */
export function healthRecordsOf(people: readonly (RecordsOfPerson | null)[], family: readonly Person[]) {
  // The owner is found by `patientId`, so records of somebody outside the family given here get
  // blank names.
  const known = present(people).map((one) => ({
    reports: present(one.test_report?.response),
    prescriptions: present(one.prescription?.response),
    owner: family.find(({ id }) => id === one.patientId),
  }));
  // Equal times give 0 and a missing date gives NaN; both count as false, so the higher id then
  // comes first. With ids 7 and 9 of the same moment, 9 leads. If the ids are no numbers either,
  // the final 0 leaves the two as they are.
  return [
    ...known.flatMap(({ reports, owner }) => reports.flatMap((report) => reportEntry(report, owner))),
    ...known.flatMap(({ prescriptions, owner }) =>
      prescriptions.flatMap((prescription) => prescriptionEntry(prescription, owner)),
    ),
  ]
    .sort((one, other) => other.entry.at - one.entry.at || other.id - one.id || 0)
    .map(({ entry }) => entry);
}

/** Discharge summaries of hospitals. */
export const dischargesOf = (stays: readonly (Stay | null)[], family: readonly Person[]) =>
  present(stays)
    .flatMap((stay) => {
      const file = fileOf(stay.hospitalizationFiles);
      if (!file) return [];
      // The day in hospital goes before the date of the record, both for the card and for sorting.
      const date = stay.dateOfHospitalization || stay.date;
      // Stays are matched by UHID. The first check keeps a member without one from being taken for
      // the owner of a stay that lacks it too.
      const owner = family.find(({ uhid }) => uhid && uhid === stay.uhid);
      // No file id is set, so the entry's key ends after the stay's id. The address is joined from
      // the file's address and its name.
      const record = {
        ...ownerOf(owner),
        id: stay.id ?? '',
        date: dayOf(date),
        uploadedUrl: `${file.file_Url}/${file.fileName}`,
        doctorName: stay.doctorName || 'Hospitalizations',
        medicines: '',
        message: summaryOfStay(stay),
      };
      // `entryOf` judges by the joined address, so a file named "x.pdf" is shown as a PDF.
      return entryOf('stay', record, date);
    })
    .sort(newestDayFirst);
