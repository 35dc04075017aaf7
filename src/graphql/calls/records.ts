import type { VeloraClient } from '@/graphql/client/client';
import type { TypedDocumentNode } from '@/graphql/client/document';
import type * as Writing from '@/graphql/documents/records/writing';
import type { MedicalRecordType } from '@/graphql/enums/patients';
import type { VariablesOf } from '@/graphql/graphql';
import { CommonBugFender } from '@/platform/logging';
import { Refusal } from '../client/refusal';
import { logged } from './logged';
type Text = string | null | undefined;
type Kind = keyof typeof MedicalRecordType;

// The first screens count new records; the documents of all the others are large, so they wait until they are needed.
const reading = () => import('@/graphql/documents/records/reading');
const writing = () => import('@/graphql/documents/records/writing');

const report = (name: string, error: unknown) => void CommonBugFender(`phrClientCalls_${name}`, error);

/** Records a failure and passes it on as it is. */
async function reported<Answer>(name: string, call: () => Promise<Answer>) {
  try {
    return await call();
  } catch (error) {
    report(name, error);
    throw error;
  }
}

/** As `reported`, for callers that expect the failure in a record. */
async function reportedInRecord<Answer>(name: string, call: () => Promise<Answer>) {
  try {
    return await call();
  } catch (error) {
    report(name, error);
    return Promise.reject({ error });
  }
}

// Reading records

type Group = { errorCode?: number | null; response?: readonly unknown[] | null } | null | undefined;

/** A code in place of records tells that the record platform has failed, which is not the same as no records. */
export function withoutFailure<Answer extends Group>(group: Answer) {
  if (group?.errorCode && !group.response?.length) throw new Refusal(String(group.errorCode));
  return group;
}

/** Where an answer holds the records of a kind. */
const groupOf = {
  TEST_REPORT: 'labResults',
  PRESCRIPTION: 'prescriptions',
  HEALTHCHECK: 'healthChecks',
  HOSPITALIZATION: 'hospitalizations',
  MEDICALBILL: 'medicalBills',
  MEDICALINSURANCE: 'medicalInsurances',
  MEDICALCONDITION: 'medicalConditions',
  MEDICATION: 'medications',
  HEALTHRESTRICTION: 'healthRestrictions',
  ALLERGY: 'allergies',
  FAMILY_HISTORY: 'familyHistory',
  IMMUNIZATION: 'immunizations',
} as const satisfies { [kind in Kind]?: string };

/** The records of some kinds, each kind in a group of its own. Lab tests ask as "Diagnostics". */
export const getPatientLumyxMedicalRecordsApi = (
  client: VeloraClient,
  patientId: Text,
  records: Kind[],
  callingSource?: string,
  allProfile = false,
  mobileNumber?: Text,
) =>
  reported('getPatientLumyxMedicalRecordsApi', async () => {
    const { GET_MEDICAL_LUMYX_RECORD_V3 } = await reading();
    const callingsource = callingSource === 'Diagnostics' ? '' : 'healthRecords';
    const { data } = await client.query({
      query: GET_MEDICAL_LUMYX_RECORD_V3,
      variables: {
        patientId: patientId ?? '',
        records,
        allProfile,
        mobileNumber: mobileNumber ?? '',
        recordId: '',
        source: '',
      },
      context: { headers: { callingsource } },
    });
    for (const [kind, group] of Object.entries(groupOf))
      if (records.includes(kind as Kind)) withoutFailure(data.getPatientLumyxMedicalRecords_V3?.[group]);
    return data;
  });

/** How many records of each kind have come in since the patient last looked. */
export const phrNotificationCountApi = (client: VeloraClient, patientId: string) =>
  reportedInRecord('phrNotificationCountApi', async () => {
    const { GET_PHR_USER_NOTIFY_EVENTS } = await reading();
    const { data } = await client.query({
      query: GET_PHR_USER_NOTIFY_EVENTS,
      variables: { patientId },
    });
    return data.getUserNotifyEvents?.phr?.newRecordsCount;
  });

/** Who has no hospital ID is asked for as all profiles are: the query cannot go without one. */
export const fetchClinicalDocumentApi = (
  client: VeloraClient,
  allProfiles: boolean,
  uhid: Text,
  mobileNumber: Text,
) =>
  reported('fetchClinicalDocumentApi', async () => {
    const { GET_ALL_CLINICAL_DOCUMENTS } = await reading();
    const { data } = await client.query({
      query: GET_ALL_CLINICAL_DOCUMENTS,
      variables: { uhid: allProfiles || !uhid ? 'null' : uhid, mobileNumber: mobileNumber ?? '' },
    });
    return data.getClinicalDocuments?.response;
  });

/** The address of the PDF file of one test. */
export const getIndividualLabTestPdfApi = (
  client: VeloraClient,
  patientId: string,
  recordId: string,
  sequence: string,
) =>
  reported('getIndividualLabTestPdfApi', async () => {
    const { GET_INDIVIDUAL_TEST_RESULT_PDF } = await reading();
    const variables = { patientId, recordId, sequence };
    const { data } = await client.query({
      query: GET_INDIVIDUAL_TEST_RESULT_PDF,
      variables,
      fetchPolicy: 'cache-first',
    });
    return data.getIndividualTestResultPdf?.url;
  });

export async function convertLumyxUrlToBlob(client: VeloraClient, patientId: string, fileUrl: string) {
  const { FETCH_BLOB_URL_WITH_LUMYX } = await reading();
  const variables = { patientId, fileUrl };
  return client.mutate({ mutation: FETCH_BLOB_URL_WITH_LUMYX, variables });
}

export async function fetchPatientPrescriptions(client: VeloraClient, patientId: string, limit: number) {
  const { GET_PATIENT_PRESCRIPTIONS } = await reading();
  return client.query({ query: GET_PATIENT_PRESCRIPTIONS, variables: { patientId, limit } });
}

/** The addresses of stored files, in the order of their ids. */
export async function downloadPaths(client: VeloraClient, patientId: string, fileIds: string[]) {
  const { DOWNLOAD_DOCUMENT } = await reading();
  const variables = { downloadDocumentsInput: { patientId, fileIds } };
  const { data } = await client.query({ query: DOWNLOAD_DOCUMENT, variables });
  const urls = data.downloadDocuments?.downloadPaths;
  if (!urls) throw new Error('No download paths');
  return urls;
}

/** The same, for callers that leave the record of a failure to the call. */
export async function getLumyxUrls(client: VeloraClient, patientId: string, fileIds: string[]) {
  const { data } = await logged('getLumyxUrls', downloadPaths(client, patientId, fileIds));
  return { urls: data };
}

// Changing records

type Saved = { [root: string]: { status: boolean | null } | null };

/** Sends one of the forms of records. A refusal of the record platform is a failure like any other. */
export async function saveRecord<Data extends Saved, Variables>(
  client: VeloraClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  // The compiler cannot know that no form does without variables.
  const options = { mutation, variables } as Parameters<typeof client.mutate<Data, Variables>>[0];
  const answer = await client.mutate(options);
  const status = Object.values<Saved[string]>(answer.data)[0]?.status;
  if (status === false) throw new Refusal('RECORD_NOT_SAVED');
  if (!status) throw new Error('The answer does not tell whether the record is saved');
  return answer;
}

export async function addPrescriptionsRecords(
  client: VeloraClient,
  input: VariablesOf<typeof Writing.ADD_PRESCRIPTION_RECORD>['AddPrescriptionRecordInput'],
) {
  const { ADD_PRESCRIPTION_RECORD } = await writing();
  return saveRecord(client, ADD_PRESCRIPTION_RECORD, { AddPrescriptionRecordInput: input });
}

export const deletePatientLumyxMedicalRecords = (
  client: VeloraClient,
  id: Text,
  patientId: Text,
  recordType: Kind,
  sequence: Text = '',
  isUserNotSelected = false,
  documentId?: Text,
  mobileNumber?: Text,
) =>
  reportedInRecord('deletePatientLumyxMedicalRecords', async () => {
    const { DELETE_PATIENT_LUMYX_MEDICAL_RECORD } = await writing();
    const input = { id, patientId, recordType, sequence, isUserNotSelected, documentId, mobileNumber };
    const { data } = await client.mutate({
      mutation: DELETE_PATIENT_LUMYX_MEDICAL_RECORD,
      variables: { deletePatientLumyxMedicalRecordInput: input },
    });
    return { status: data.deletePatientLumyxMedicalRecord?.status };
  });

/** Deletes a report with all its tests. */
export const deletePatientLumyxMedicalRecords_V1 = (
  client: VeloraClient,
  uhid: Text,
  isUserNotSelected: boolean,
  documentId: Text,
  mobileNumber: Text,
) =>
  reportedInRecord('deletePatientLumyxMedicalRecords', async () => {
    const { DELETE_PATIENT_LAB_TEST_RECORD_V1 } = await writing();
    const { data } = await client.mutate({
      mutation: DELETE_PATIENT_LAB_TEST_RECORD_V1,
      variables: { DeleteLabTestRecordInput_V1: { uhid, isUserNotSelected, documentId, mobileNumber } },
    });
    return { status: data.deletePatientLabTestRecord_V1?.status };
  });
