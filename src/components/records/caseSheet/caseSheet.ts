/*
 * Fetches the case sheet of an appointment and turns a fetched one into the e-prescription record
 * used for ordering and downloading. The types are derived from the query document, so a field
 * added to or dropped from the query changes them, too.
 */
import { AppConfig } from '@/config/AppConfig';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_SD_LATEST_COMPLETED_CASESHEET_DETAILS } from '@/graphql/documents/consultations/appointments';
import type { ResultOf } from '@/graphql/graphql';
import { dayText } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';

type Answer = NonNullable<ResultOf<typeof GET_SD_LATEST_COMPLETED_CASESHEET_DETAILS>['caseSheet']>;
export type CaseSheet = {
  details: NonNullable<Answer['caseSheetDetails']>;
  patient: Answer['patientDetails'];
};

/** What a doctor has written after a consultation; undefined until it is written. */
export async function fetchCaseSheet(
  client: VeloraClient,
  appointmentId: string,
): Promise<CaseSheet | undefined> {
  // A failed query is not caught here; the caller has to tell a refusal from other errors.
  const { data } = await client.query({
    query: GET_SD_LATEST_COMPLETED_CASESHEET_DETAILS,
    variables: { appointmentId, caseSheetType: 'SDCaseSheet' },
  });
  const details = data.caseSheet?.caseSheetDetails;
  // Only the details decide whether there is a sheet. The patient may still be null, and callers
  // must allow for that.
  return details ? { details, patient: data.caseSheet?.patientDetails ?? null } : undefined;
}

/**
 * Missing values become empty strings, apart from appointmentId, which may stay undefined. The
 * address is the base and the blob name joined as they stand, and it is empty without a blob name,
 * so that the bare base never passes for a document.
 */
export function ePrescriptionOf({ details, patient }: CaseSheet): EPrescription {
  const { appointment, blobName } = details;
  const date = appointment?.appointmentDateTime;
  return {
    id: details.id ?? '',
    appointmentId: appointment?.id,
    date: date ? dayText(storedDayRead(date)) : '',
    doctorName: appointment?.doctorInfo?.displayName ?? '',
    forPatient: patient?.firstName ?? '',
    uhid: patient?.uhid ?? '',
    patientId: patient?.id ?? '',
    lumyxPrescriptionFileId: details.lumyxFileId ?? '',
    medicines: '',
    uploadedUrl: blobName ? AppConfig.Configuration.DOCUMENT_BASE_URL + blobName : '',
  };
}
