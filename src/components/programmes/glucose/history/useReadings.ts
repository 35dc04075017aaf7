import { getAllPatientGlucoseCount, getPatientBloodGlucoseDetails } from '@/graphql/calls/glucose';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { ReadingType } from '../vocabulary';
import { daysToAsk } from '../time';
import { readingsWithin, type Days } from './model';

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

/** A patient's readings of some days. What was answered for another patient, kind or time never shows. */
export function useReadings({ patientId, readingType, days, source, version }: Asked) {
  const client = useClient();
  const { isChangeInGlucoseValueCount } = useAppCommonData();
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
    const asked = daysToAsk(days.from, days.to);
    if (!readingType) {
      const { data } = await getAllPatientGlucoseCount(client, id, asked.fromDate, asked.toDate);
      return data.getAllPatientBloodGlucoseHistory;
    }
    const variables = { patientId: id, readingType, ...asked };
    return (await getPatientBloodGlucoseDetails(client, variables)).data.getPatientBloodGlucoseHistory;
  }

  const tag = readingType
    ? `${source}_fetchPatientGlucoseReadingHistory`
    : `fetchAllGlucoseValuesForPatient_${source}`;
  const { state, answer: history, retry } = useLoad(tag, ask, { key: patientId ? key : '' });

  return {
    isLoading: state === 'loading',
    hasFailed: state === 'failed',
    readings: readingsWithin(history?.readings, days),
    bands: history?.rangeValues ?? [],
    retry,
  };
}
