import dayjs from 'dayjs';
import { getPatientBloodGlucoseDetails, saveBloodGlucoseParametersForPatient } from '@/graphql/calls/glucose';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import type { VeloraClient } from '@/graphql/client/client';
import { noResult, settle } from '@/helpers/settle';
import { CALENDAR_YEAR_MONTH_DATE_FORMAT } from '../time';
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
  const day = dayjs(input.prickDateTimeInUTC as string);
  const { data } = await getPatientBloodGlucoseDetails(client, {
    patientId: input.patientId!,
    readingType: input.readingType!,
    // The back end's day may begin hours before the phone's, or after.
    fromDate: day.subtract(1, 'day').format(CALENDAR_YEAR_MONTH_DATE_FORMAT),
    toDate: day.add(1, 'day').format(CALENDAR_YEAR_MONTH_DATE_FORMAT),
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

/** The back end gives no reason for its "no" if the reading is there already. */
async function send(client: VeloraClient, input: ReadingInput): Promise<SavedReading> {
  const { saveBloodGlucose: saved } = (await saveBloodGlucoseParametersForPatient(client, input)).data;
  if (!saved?.status) throw noResult(saved?.status, saved?.message || texts.duplicateErrorMessageText);
  return saved;
}

/** Stores a reading once. */
export const saveReading = (client: VeloraClient, input: ReadingInput) =>
  settle<History, SavedReading>({
    send: () => send(client, input),
    ask: () => askHistory(client, input),
    resultIn: (history) => savedIn(history, input),
  });
