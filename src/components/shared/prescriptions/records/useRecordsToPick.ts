import { partition } from 'es-toolkit/array/partition';
import { useEffect, useEffectEvent } from 'react';
import { getPatientLumyxMedicalRecordsApi, withoutFailure } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { GET_PAST_CONSULTS_PRESCRIPTIONS_BY_MOBILE } from '@/graphql/documents/consultations/appointments';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { GET_PRESCRIPTIONS_BY_MOBILE_NUMBER } from '@/graphql/documents/records/reading';
import { useLoad } from '@/helpers/useLoad';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { personOf } from '@/providers/choosePatient';
import { useAllCurrentPatients } from '@/providers/patients';
import { dischargesOf, ePrescriptionsOf, healthRecordsOf, namelessOrders, type Entry } from './model';

type Wanted = { showLabResults: boolean; patientId?: string; isOwnOnly: boolean };

/** By the numbers of their medicine orders, whose of the family these are. */
async function askForOwners(client: VeloraClient, family: readonly Patient[]) {
  const owned = await Promise.all(
    family.map(async ({ id: patientId }) => {
      const { data } = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables: { patientId } });
      const orders = data.getMedicineOrdersOMSList?.medicineOrdersList ?? [];
      return orders.map((order) => [order?.id ?? '', patientId] as const);
    }),
  );
  return new Map(owned.flat());
}

/**
 * The prescriptions, reports and discharge summaries of the family, each kind as soon as it is there. Those of the
 * patient for whom they are picked come first, the selected one if nobody is named.
 */
export function useRecordsToPick({ showLabResults, patientId, isOwnOnly }: Wanted) {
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
      const past = data.getLinkedProfilesPastConsultsAndPrescriptionsByMobile ?? [];
      const owners = namelessOrders(past).length ? await askForOwners(client, family) : undefined;
      return ePrescriptionsOf(past, family, owners);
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
  const firstOwn = (entries = none) => {
    const isOwn = ({ record }: Entry) =>
      personOf(family, record.patientId ?? '') === personOf(family, patient?.id ?? '');
    const [own, others] = partition(entries, isOwn);
    return isOwnOnly ? own : [...own, ...others];
  };
  return {
    isLoading: prescriptions.state === 'loading' || records.state === 'loading',
    hasFailed: failed.length > 0,
    loadAgain: () => failed.forEach(({ retry }) => retry()),
    recent: firstOwn(prescriptions.answer?.recent),
    older: firstOwn(prescriptions.answer?.older),
    healthRecords: firstOwn(records.answer),
    discharges: discharges.answer ?? none,
  };
}
