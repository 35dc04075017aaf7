import { fetchPatientPrescriptions, getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';

const MOST = 100;
const onFailure = (error: unknown) => handleGraphQlError(error);

/** What doctors have prescribed a patient here, and what is among the patient's records. */
export function usePatientPrescriptions(patientId: string) {
  const client = useClient();
  const consults = useLoad(
    'fetchPatientPrescriptions_EPrescriptionsSelectionModal',
    () => fetchPatientPrescriptions(client, patientId, MOST),
    { key: patientId, onFailure },
  );
  const records = useLoad(
    'getPatientLumyxPrescriptions_EPrescriptionsSelectionModal',
    () => getPatientLumyxMedicalRecordsApi(client, patientId, ['PRESCRIPTION'], 'Diagnostics'),
    { key: patientId, onFailure },
  );

  return {
    // An upload before both are there would drop what was chosen earlier from the one that is late.
    isLoading: consults.state === 'loading' || records.state === 'loading',
    isAnyMissing: consults.state === 'failed' || records.state === 'failed',
    consults: consults.answer?.data.getPatientPrescriptions?.response ?? null,
    uploads: records.answer?.getPatientLumyxMedicalRecords_V3?.prescriptions?.response ?? null,
  };
}
