/*
 * Turns two differently shaped answers, the case sheets of consults and the uploaded medical
 * records, into one list of HeldRecord for a patient. Entries without an id or a file are dropped
 * on the way, since there would be nothing to select or show. The display date and the sortable
 * UTC text are made from the same source date, and the merged list is ordered by the latter.
 */
import { AppConfig } from '@/config/AppConfig';
import type {
  GET_MEDICAL_LUMYX_RECORD_V3,
  GET_PATIENT_PRESCRIPTIONS,
} from '@/graphql/documents/records/reading';
import type { ResultOf } from '@/graphql/graphql';
import { dayText, type Instant } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { formatPdfUrls } from '@/helpers/labTests/prescriptions';
import { extractPatientDetails } from '@/helpers/profiles';
import type { Patient } from '@/providers/appCommonValues';
import type { HeldRecord } from '../booking/types';

type Consults = NonNullable<
  ResultOf<typeof GET_PATIENT_PRESCRIPTIONS>['getPatientPrescriptions']
>['response'];
type Records = NonNullable<
  ResultOf<typeof GET_MEDICAL_LUMYX_RECORD_V3>['getPatientLumyxMedicalRecords_V3']
>['prescriptions'];
type Uploads = NonNullable<Records>['response'];

const dayOf = (date: unknown) => (date ? dayText(storedDayRead(date as Instant)) : '');
/**
 * An unreadable date gives "Invalid Date" here and does not throw, as toISOString would.
 */
const momentText = (date: unknown) => (date ? new Date(date as string).toUTCString() : '');
/**
 * Takes what follows the last dot: "a.b.PDF" gives "pdf". Without a dot the whole name comes back
 * in lower case.
 */
const extensionOf = (name: string) => name.slice(name.lastIndexOf('.') + 1).toLowerCase();

const consultRecords = (consults: Consults, forPatient: string): HeldRecord[] =>
  (consults ?? []).flatMap((consult) => {
    const sheet = consult?.caseSheet;
    // Returning an empty array makes flatMap skip the entry.
    if (!sheet?.id || !sheet.blobName) return [];
    const { blobName, prescriptionGeneratedDate: date } = sheet;
    return {
      healthRecord: true,
      id: sheet.id,
      name: `Prescription for ${forPatient}`,
      fileType: extensionOf(blobName),
      uploadedUrl: AppConfig.Configuration.DOCUMENT_BASE_URL + blobName,
      forPatient: consult?.patientName ?? '',
      doctorName: consult?.doctorName ?? '',
      date: dayOf(date),
      dateUTC: momentText(date),
      prescriptionType: 'CONSULT',
      blobName,
      diagnosticPrescription: (sheet.diagnosticPrescription ?? []).filter((test) => test !== null),
    };
  });

const uploadRecords = (uploads: Uploads, forPatient: string): HeldRecord[] =>
  (uploads ?? []).flatMap((upload) => {
    // Null entries are skipped here, along with uploads that lack an id or a file.
    if (!upload?.id || !upload.fileUrl) return [];
    const { fileUrl, date } = upload;
    // A loose test for the word, so a picture called pdf-of-march.jpg is passed on as well. The
    // type below is therefore judged by the ending of the resulting address, where .jpg makes it
    // an image.
    const uploadedUrl = fileUrl.includes('pdf') ? formatPdfUrls(fileUrl) : fileUrl;
    return {
      healthRecord: true,
      id: upload.id,
      name: upload.prescriptionName ?? '',
      // Names of pictures may hold the word, too.
      fileType: /\.pdf($|[?&#])/i.test(uploadedUrl) ? 'pdf' : 'image',
      uploadedUrl,
      fileUrl,
      forPatient,
      doctorName: upload.prescribedBy ?? '',
      date: dayOf(date),
      dateUTC: momentText(date),
      prescriptionType: 'UPLOADED',
      blobName: '',
    };
  });

/**
 * An empty or invalid text parses to NaN, which would break the comparison; as 0 it sorts such a
 * record behind those with a present-day date.
 */
const momentOf = ({ dateUTC }: HeldRecord) => Date.parse(dateUTC) || 0;

/** A patient's prescriptions that have a file, the newest first. */
export function prescriptionsOf(patient: Patient | undefined, uploads: Uploads, consults: Consults) {
  const forPatient = extractPatientDetails(patient).patientName;
  // Sorting is stable, so of two records with the same second the upload stays ahead of the
  // consult.
  return [...uploadRecords(uploads, forPatient), ...consultRecords(consults, forPatient)].sort(
    (one, other) => momentOf(other) - momentOf(one),
  );
}
