import dayjs from 'dayjs';
import { getPatientBloodGlucoseDetails, saveBloodGlucoseParametersForPatient } from '@/graphql/calls/glucose';
import type { VeloraClient } from '@/graphql/client/client';
import { settle } from '@/helpers/settle';
import { daysToAsk } from '../time';
import type { ReadingInput } from './model';

/** What the back end makes of a reading. */
export type SavedReading = {
  id?: string | null;
  message?: string | null;
  status?: boolean | null;
  rangeType?: string | null;
  deviationType?: string | null;
};

const askHistory = async (client: VeloraClient, input: ReadingInput) => {
  const day = input.prickDateTimeInUTC as string;
  const { data } = await getPatientBloodGlucoseDetails(client, {
    patientId: input.patientId!,
    readingType: input.readingType!,
    ...daysToAsk(day, day),
  });
  return data.getPatientBloodGlucoseHistory;
};

type History = Awaited<ReturnType<typeof askHistory>>;

/** The reading as the history has it, which tells its range but not in which direction it deviates. */
function savedIn(history: History, input: ReadingInput): SavedReading | undefined {
  const reading = history?.readings?.find(
    ({ prickDateTimeInUTC: at, bloodGlucose, mealType }) =>
      dayjs(at as string).isSame(input.prickDateTimeInUTC as string) &&
      bloodGlucose === input.bloodGlucose &&
      mealType === (input.mealType ?? 'NA'),
  );
  if (!reading) return undefined;
  const good = history?.rangeValues?.find(({ rangeType }) => rangeType === 'ACCEPTABLE');
  const isLow = reading.bloodGlucose! < (good?.minValue ?? 0);
  return { id: reading.id, status: true, rangeType: reading.rangeType, deviationType: isLow ? 'LOW' : null };
}

/** Stores a reading once. An answer without a true status is a "no" of the back end, with its reason. */
export const saveReading = (client: VeloraClient, input: ReadingInput) =>
  settle<History, SavedReading>({
    send: async () => (await saveBloodGlucoseParametersForPatient(client, input)).data.saveBloodGlucose ?? {},
    ask: () => askHistory(client, input),
    resultIn: (history) => savedIn(history, input),
  });
