import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { fetchPatientPrescriptions, getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import type { Consults, Uploads } from './model';

const LIMIT = 20_000;
const MOST = 100;

type Found = { patientId: string; consults: Consults; uploads: Uploads; isAnyMissing: boolean };

/** What doctors have prescribed a patient here, and what is among the patient's records. */
export function usePatientPrescriptions(patientId: string) {
  const client = useClient();
  const loads = useNewestWins();
  const [found, setFound] = useState<Found>();

  async function part<Answer>(name: string, ask: Promise<Answer>) {
    try {
      return await within(LIMIT, ask, 'Reading prescriptions');
    } catch (error) {
      void CommonBugFender(`${name}_EPrescriptionsSelectionModal`, error);
      return undefined;
    }
  }

  const load = useEffectEvent(() =>
    loads.run(
      () =>
        Promise.all([
          part('fetchPatientPrescriptions', fetchPatientPrescriptions(client, patientId, MOST)),
          part(
            'getPatientLumyxPrescriptions',
            getPatientLumyxMedicalRecordsApi(client, patientId, ['PRESCRIPTION'], 'Diagnostics'),
          ),
        ]),
      {
        onAnswer: ([consults, records]) =>
          setFound({
            patientId,
            consults: consults?.data.getPatientPrescriptions?.response ?? null,
            uploads: records?.getPatientLumyxMedicalRecords_V3?.prescriptions?.response ?? null,
            isAnyMissing: !consults || !records,
          }),
      },
    ),
  );
  const [attempt, setAttempt] = useState(0);
  useEffect(() => load(), [attempt, patientId]);

  return {
    /** Nothing while they are on their way, and never those of somebody else. */
    found: found?.patientId === patientId ? found : undefined,
    reload() {
      setFound(undefined);
      setAttempt((count) => count + 1);
    },
  };
}
