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
    isLoading: records.state === 'loading',
    isAnyMissing: consults.state !== 'loaded' || records.state !== 'loaded',
    consults: consults.answer?.data.getPatientPrescriptions?.response ?? null,
    uploads: records.answer?.getPatientLumyxMedicalRecords_V3?.prescriptions?.response ?? null,
  };
}
