import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { nameFormater } from '@/helpers/text';

type Text = string | null | undefined;

export type Verdict = { rangeType?: Text; deviationType?: Text; bloodGlucose?: number | null };

/** Below this blood sugar is too low for anybody, in mg/dL. */
const LOWEST_SAFE = 70;
/** From this on it is too high for anybody, whenever they have eaten. */
const FAR_TOO_HIGH = 300;

/** Whether a value that is not as it should be is too low: by the back end's word or, without one, by the value itself. */
export const isLow = ({ deviationType, bloodGlucose }: Verdict) =>
  deviationType ? deviationType === 'LOW' : (bloodGlucose ?? LOWEST_SAFE) < LOWEST_SAFE;

export function verdictOf(verdict: Verdict) {
  const { rangeType } = verdict;
  if (rangeType === 'ACCEPTABLE') return texts.resultValTxtNormal;
  if (rangeType === 'BORDERLINE')
    return isLow(verdict) ? texts.resultValTxtBorderlineLow : texts.resultValTxtBorderline;
  if (rangeType !== 'OUT_OF_RANGE') return '';
  if (isLow(verdict)) return texts.resultValTxtLow;
  return (verdict.bloodGlucose ?? 0) < FAR_TOO_HIGH ? texts.resultValTxtOutOfRange : texts.resultValTxtHigh;
}

/** What to do about a value that cannot wait, by what is said of it. */
export const advice = new Map<string, string>([
  [texts.resultValTxtLow, texts.adviceLow],
  [texts.resultValTxtHigh, texts.adviceHigh],
]);

/** The heading names the kind of reading only: the values below it are from after any meal. */
export const pastValuesHeading = (readingType: Text) =>
  texts.pastLunchTxt.replace('Lunch', nameFormater(readingType, 'title') ?? '');
