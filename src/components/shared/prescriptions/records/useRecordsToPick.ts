import { useEffect, useEffectEvent, useState } from 'react';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { GET_PAST_CONSULTS_PRESCRIPTIONS_BY_MOBILE } from '@/graphql/documents/consultations/appointments';
import { GET_PRESCRIPTIONS_BY_MOBILE_NUMBER } from '@/graphql/documents/records/reading';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';
import { dischargesOf, ePrescriptionsOf, healthRecordsOf, type Entry } from './model';

/** What one of the services has answered. */
type Load<Found> = { state: 'loading' | 'failed' } | { state: 'loaded'; found: Found };

function useLoad<Found>(label: string, ask: () => Promise<Found>) {
  const loads = useNewestWins();
  const [load, setLoad] = useState<Load<Found>>({ state: 'loading' });
  const start = () =>
    loads.run(ask, {
      onAnswer: (found) => setLoad({ state: 'loaded', found }),
      onFailure(error) {
        void CommonBugFender(`SelectEPrescriptionModal_${label}`, error);
        setLoad({ state: 'failed' });
      },
    });
  return {
    isLoading: load.state === 'loading',
    hasFailed: load.state === 'failed',
    found: load.state === 'loaded' ? load.found : undefined,
    start,
    again() {
      setLoad({ state: 'loading' });
      start();
    },
  };
}

/** The prescriptions, reports and discharge summaries of the family, each kind as soon as it is there. */
export function useRecordsToPick(showLabResults: boolean) {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const { currentPatient: patient, allCurrentPatients: family, profileAllPatients } = useAllCurrentPatients();
  const mobileNumber = patient?.mobileNumber;
  const ownNumber = profileAllPatients[0]?.mobileNumber ?? mobileNumber;

  const prescriptions = useLoad('pastConsults', async () => {
    const { data } = await client.query({
      query: GET_PAST_CONSULTS_PRESCRIPTIONS_BY_MOBILE,
      variables: { consultsAndOrdersByMobileInput: { mobileNumber: mobileNumber ?? '' } },
    });
    return ePrescriptionsOf(data.getLinkedProfilesPastConsultsAndPrescriptionsByMobile ?? [], family);
  });

  const records = useLoad('medLumyxerror', async () => {
    const { data } = await client.query({
      query: GET_PRESCRIPTIONS_BY_MOBILE_NUMBER,
      variables: {
        MobileNumber: ownNumber ?? '',
        records: showLabResults ? ['PRESCRIPTION', 'TEST_REPORT'] : ['PRESCRIPTION'],
        source: '',
        recordId: '',
      },
    });
    return healthRecordsOf(data.getPrescriptionsByMobileNumber ?? [], family);
  });

  const discharges = useLoad('getLatestHospitalizationRecords', async () => {
    const data = await getPatientLumyxMedicalRecordsApi(
      client,
      patient?.id,
      ['HOSPITALIZATION'],
      undefined,
      !patient?.uhid,
      mobileNumber,
    );
    return dischargesOf(data.getPatientLumyxMedicalRecords_V3?.hospitalizations?.response ?? [], family);
  });

  const loadPrescriptions = useEffectEvent(prescriptions.start);
  const loadRecords = useEffectEvent(records.start);
  const loadDischarges = useEffectEvent(discharges.start);
  const loadFamily = useEffectEvent(() => void getPatientApiCall().catch(() => {}));
  const patientId = patient?.id;
  useEffect(() => {
    if (patientId) loadDischarges();
    else loadFamily();
  }, [patientId]);
  useEffect(() => {
    if (mobileNumber) loadPrescriptions();
  }, [mobileNumber]);
  useEffect(() => {
    if (ownNumber) loadRecords();
  }, [ownNumber, showLabResults]);

  const failed = [prescriptions, records, discharges].filter(({ hasFailed }) => hasFailed);
  const none: Entry[] = [];
  return {
    isLoading: prescriptions.isLoading || records.isLoading,
    hasFailed: failed.length > 0,
    loadAgain: () => failed.forEach(({ again }) => again()),
    recent: prescriptions.found?.recent ?? none,
    older: prescriptions.found?.older ?? none,
    healthRecords: records.found ?? none,
    discharges: discharges.found ?? none,
  };
}

export type RecordsToPick = ReturnType<typeof useRecordsToPick>;
