import { useEffect, useEffectEvent, useState } from 'react';
import { getAllPatientGlucoseCount, getPatientBloodGlucoseDetails } from '@/graphql/calls/programmes';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { ReadingType } from '../vocabulary';
import { readingsWithin, type Days, type History, type Reading } from './model';

type Asked = {
  patientId?: string;
  /** Without one the readings of every kind. */
  readingType?: ReadingType;
  days: Days;
  /** Names the page where failures are recorded. */
  source: string;
  /** The readings are fetched again when it changes. */
  version?: unknown;
};

type Bands = NonNullable<History['rangeValues']>;
type Answer = { key: string; hasFailed: boolean; readings: Reading[]; bands: Bands };

/** A patient's readings of some days. What was answered for another patient, kind or time never shows. */
export function useReadings({ patientId, readingType, days, source, version }: Asked) {
  const client = useClient();
  const { isChangeInGlucoseValueCount } = useAppCommonData();
  const { run } = useNewestWins();
  const [answer, setAnswer] = useState<Answer>();
  const key = JSON.stringify([
    patientId,
    readingType,
    days.from,
    days.to,
    source,
    version,
    isChangeInGlucoseValueCount,
  ]);

  async function ask(id: string) {
    if (!readingType) {
      const { data } = await getAllPatientGlucoseCount(client, id, days.from, days.to);
      return data.getAllPatientBloodGlucoseHistory;
    }
    const variables = { patientId: id, readingType, fromDate: days.from, toDate: days.to };
    return (await getPatientBloodGlucoseDetails(client, variables)).data.getPatientBloodGlucoseHistory;
  }

  const load = () => {
    if (!patientId) return;
    run(() => ask(patientId), {
      onAnswer: (history) =>
        setAnswer({
          key,
          hasFailed: false,
          readings: readingsWithin(history?.readings, days),
          bands: history?.rangeValues ?? [],
        }),
      onFailure(error) {
        const name = readingType
          ? `${source}_fetchPatientGlucoseReadingHistory`
          : `fetchAllGlucoseValuesForPatient_${source}`;
        void CommonBugFender(name, error);
        setAnswer({ key, hasFailed: true, readings: [], bands: [] });
      },
    });
  };
  const start = useEffectEvent(load);
  useEffect(() => start(), [key]);

  const known = answer?.key === key ? answer : undefined;
  return {
    isLoading: !known,
    hasFailed: Boolean(known?.hasFailed),
    readings: known?.readings ?? [],
    bands: known?.bands ?? [],
    retry() {
      setAnswer(undefined);
      load();
    },
  };
}
