import { useState } from 'react';
import { getAllPatientGlucoseCount, getPatientBloodGlucoseDetails } from '@/graphql/calls/glucose';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { ReadingType } from '../vocabulary';
import { readingsWithin, type Days, type Reading } from './model';

type Asked = {
  patientId?: string;
  /** Without a kind the readings of every kind are loaded. */
  readingType?: ReadingType;
  days: Days;
  /** Names the page where failures are recorded. */
  source: string;
  /** The readings are fetched again when it changes. */
  version?: unknown;
};

/** A patient's readings of some days. What was answered for another patient or kind never shows. */
export function useReadings({ patientId, readingType, days, source, version }: Asked) {
  const client = useClient();
  const { isChangeInGlucoseValueCount } = useAppCommonData();
  /** The last readings of every kind, which stay in the table until newer ones are there. */
  const [table, setTable] = useState<{ patientId?: string; readings: Reading[] }>();
  const key = JSON.stringify([
    patientId,
    readingType,
    days.from,
    days.to,
    source,
    version,
    isChangeInGlucoseValueCount,
  ]);

  async function ask() {
    const id = patientId ?? '';
    if (!readingType) {
      const { data } = await getAllPatientGlucoseCount(client, id, days.from, days.to);
      return data.getAllPatientBloodGlucoseHistory;
    }
    const variables = { patientId: id, readingType, fromDate: days.from, toDate: days.to };
    return (await getPatientBloodGlucoseDetails(client, variables)).data.getPatientBloodGlucoseHistory;
  }

  const tag = readingType
    ? `${source}_fetchPatientGlucoseReadingHistory`
    : `fetchAllGlucoseValuesForPatient_${source}`;
  const { state, answer: history } = useLoad(tag, ask, {
    key: patientId ? key : '',
    onAnswer: (answer) =>
      !readingType && setTable({ patientId, readings: readingsWithin(answer?.readings, days) }),
    onFailure: () => handleGraphQlError(),
  });

  const ofTable = table?.patientId === patientId ? table?.readings : undefined;
  return {
    isLoading: state === 'loading',
    readings: readingType ? readingsWithin(history?.readings, days) : (ofTable ?? []),
    history,
  };
}
