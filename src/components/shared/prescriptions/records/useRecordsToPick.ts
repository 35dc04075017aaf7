/*
 * Loads what a user can pick from: e-prescriptions of past consultations and orders, health
 * records, and discharge summaries. The three loads run independently, each under a key made of
 * the values it asks with, and an empty key stands for nothing to load. They depend on a patient
 * being known, so an effect asks for the family when there is none. The answers pass through the
 * functions of the model, and the first two kinds are narrowed to one person on request before
 * they are returned.
 */
import { useEffect, useEffectEvent } from 'react';
import { getPatientLumyxMedicalRecordsApi, withoutFailure } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { GET_PAST_CONSULTS_PRESCRIPTIONS_BY_MOBILE } from '@/graphql/documents/consultations/appointments';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { GET_PRESCRIPTIONS_BY_MOBILE_NUMBER } from '@/graphql/documents/records/reading';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { personOf } from '@/providers/choosePatient';
import { useAllCurrentPatients } from '@/providers/patients';
import { dischargesOf, ePrescriptionsOf, healthRecordsOf, namelessOrders, type Entry } from './model';

type Wanted = { isWanted: boolean; showLabResults: boolean; patientId?: string; isOwnOnly: boolean };

/** By the numbers of their medicine orders, whose of the family these are. */
async function askForOwners(client: VeloraClient, family: readonly Patient[]) {
  // The family is asked for in parallel, one query for each member. A single failing query rejects
  // the whole, and with it the load of prescriptions that waits for it.
  const owned = await Promise.all(
    family.map(async ({ id: patientId }) => {
      const { data } = await client.query({ query: GET_MEDICINE_ORDERS_OMS__LIST, variables: { patientId } });
      const orders = data.getMedicineOrdersOMSList?.medicineOrdersList ?? [];
      return orders.map((order) => [order?.id ?? '', patientId] as const);
    }),
  );
  // The pairs of order number and patient id become one lookup. If two members list the same
  // order, the later one in the family wins.
  return new Map(owned.flat());
}

const onFailure = (error: unknown) => handleGraphQlError(error);

/**
 * The prescriptions, reports and discharge summaries of the family, each kind as soon as it is there, or only those of
 * the patient for whom they are picked: the selected one if nobody is named.
 */
export function useRecordsToPick({ isWanted, showLabResults, patientId, isOwnOnly }: Wanted) {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const { currentPatient, allCurrentPatients: family, profileAllPatients } = useAllCurrentPatients();
  // An id that is not found in the family falls back to the selected patient, just as a missing id
  // does.
  const patient = (patientId && family.find(({ id }) => id === patientId)) || currentPatient;
  const mobileNumber = patient?.mobileNumber;
  // Health records are asked for by the number of the first of all profiles, which can differ from
  // that of the patient; the patient's number serves only when that one is missing.
  const ownNumber = profileAllPatients[0]?.mobileNumber ?? mobileNumber;
  // Closing the picker ends its loads: nobody is told of their failure on another page.
  const whileWanted = (key = '') => (isWanted ? key : '');

  const prescriptions = useLoad(
    '',
    async () => {
      const { data } = await client.query({
        query: GET_PAST_CONSULTS_PRESCRIPTIONS_BY_MOBILE,
        variables: { consultsAndOrdersByMobileInput: { mobileNumber: mobileNumber ?? '' } },
      });
      const past = data.getLinkedProfilesPastConsultsAndPrescriptionsByMobile ?? [];
      // Finding owners costs one query per family member, so it is done only if some order came
      // without a name.
      const owners = namelessOrders(past).length ? await askForOwners(client, family) : undefined;
      return ePrescriptionsOf(past, family, owners);
    },
    { key: whileWanted(mobileNumber), onFailure },
  );

  // Whether lab results are shown is part of the key as well as the number, because both decide
  // what the query asks for.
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
      const answers = data.getPrescriptionsByMobileNumber ?? [];
      // Failures reported inside the answer are looked for before entries are made of it, and for
      // lab reports only if these were requested.
      for (const answer of answers) {
        withoutFailure(answer?.prescription);
        if (showLabResults) withoutFailure(answer?.test_report);
      }
      return healthRecordsOf(answers, family);
    },
    { key: whileWanted(ownNumber && `${ownNumber} ${showLabResults}`), onFailure },
  );

  // Asked for by the id of one patient, so the result is returned without the filter for a person.
  // Neither isLoading nor hasFailed counts this load: the other kinds can be shown while it runs
  // or after it failed.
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
    { key: whileWanted(patient?.id), onFailure },
  );

  // As an effect event it calls the newest getPatientApiCall without being a dependency of the
  // effect below. A failure is dropped here, and the patient then simply stays unknown.
  const loadFamily = useEffectEvent(() => void getPatientApiCall().catch(() => {}));
  const hasPatient = Boolean(patient?.id);
  useEffect(() => {
    if (isWanted && !hasPatient) loadFamily();
  }, [isWanted, hasPatient]);

  const none: Entry[] = [];
  // Both ids go through personOf before they are compared, so that records under different ids of
  // one person still match. Without isOwnOnly every entry passes.
  const isFor = ({ record }: Entry) =>
    !isOwnOnly || personOf(family, record.patientId ?? '') === personOf(family, patient?.id ?? '');
  // The default covers a load that has no answer yet, which gives an empty list.
  const wanted = (entries = none) => entries.filter(isFor);
  return {
    isLoading: prescriptions.state === 'loading' || records.state === 'loading',
    hasFailed: prescriptions.state === 'failed' || records.state === 'failed',
    recent: wanted(prescriptions.answer?.recent),
    older: wanted(prescriptions.answer?.older),
    healthRecords: wanted(records.answer),
    discharges: discharges.answer ?? none,
  };
}
