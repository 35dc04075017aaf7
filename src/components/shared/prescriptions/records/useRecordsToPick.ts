import { useEffect, useEffectEvent } from 'react';
import { getPatientLumyxMedicalRecordsApi, withoutFailure } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { GET_PAST_CONSULTS_PRESCRIPTIONS_BY_MOBILE } from '@/graphql/documents/consultations/appointments';
import { GET_PRESCRIPTIONS_BY_MOBILE_NUMBER } from '@/graphql/documents/records/reading';
import { useLoad } from '@/helpers/useLoad';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';
import { dischargesOf, ePrescriptionsOf, healthRecordsOf, type Entry } from './model';

/** The records of one patient first, then those of the others. */
const firstOf = (patientId: string | undefined, entries: Entry[]) => [
  ...entries.filter(({ record }) => record.patientId === patientId),
  ...entries.filter(({ record }) => record.patientId !== patientId),
];

/**
 * The prescriptions, reports and discharge summaries of the family, each kind as soon as it is there. Those of the
 * patient for whom they are picked come first, the selected one if nobody is named.
 */
export function useRecordsToPick(showLabResults: boolean, patientId?: string) {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const { currentPatient, allCurrentPatients: family, profileAllPatients } = useAllCurrentPatients();
  const patient = (patientId && family.find(({ id }) => id === patientId)) || currentPatient;
  const mobileNumber = patient?.mobileNumber;
  const ownNumber = profileAllPatients[0]?.mobileNumber ?? mobileNumber;

  const prescriptions = useLoad(
    'SelectEPrescriptionModal_pastConsults',
    async () => {
      const { data } = await client.query({
        query: GET_PAST_CONSULTS_PRESCRIPTIONS_BY_MOBILE,
        variables: { consultsAndOrdersByMobileInput: { mobileNumber: mobileNumber ?? '' } },
      });
      return ePrescriptionsOf(data.getLinkedProfilesPastConsultsAndPrescriptionsByMobile ?? [], family);
    },
    { key: mobileNumber ?? '' },
  );

  const records = useLoad(
    'SelectEPrescriptionModal_medLumyxerror',
    async () => {
      const { data } = await client.query({
        query: GET_PRESCRIPTIONS_BY_MOBILE_NUMBER,
        variables: {
          MobileNumber: ownNumber ?? '',
          records: showLabResults ? ['PRESCRIPTION', 'TEST_REPORT'] : ['PRESCRIPTION'],
          source: '',
          recordId: '',
        },
      });
      return healthRecordsOf((data.getPrescriptionsByMobileNumber ?? []).map(withoutFailure), family);
    },
    { key: ownNumber ? `${ownNumber} ${showLabResults}` : '' },
  );

  const discharges = useLoad(
    'SelectEPrescriptionModal_getLatestHospitalizationRecords',
    async () => {
      const data = await getPatientLumyxMedicalRecordsApi(
        client,
        patient?.id,
        ['HOSPITALIZATION'],
        undefined,
        !patient?.uhid,
        mobileNumber,
      );
      return dischargesOf(data.getPatientLumyxMedicalRecords_V3?.hospitalizations?.response ?? [], family);
    },
    { key: patient?.id ?? '' },
  );

  const loadFamily = useEffectEvent(() => void getPatientApiCall().catch(() => {}));
  const hasPatient = Boolean(patient?.id);
  useEffect(() => {
    if (!hasPatient) loadFamily();
  }, [hasPatient]);

  const failed = [prescriptions, records, discharges].filter(({ state }) => state === 'failed');
  const none: Entry[] = [];
  return {
    isLoading: prescriptions.state === 'loading' || records.state === 'loading',
    hasFailed: failed.length > 0,
    loadAgain: () => failed.forEach(({ retry }) => retry()),
    recent: firstOf(patient?.id, prescriptions.answer?.recent ?? none),
    older: firstOf(patient?.id, prescriptions.answer?.older ?? none),
    healthRecords: firstOf(patient?.id, records.answer ?? none),
    discharges: discharges.answer ?? none,
  };
}
