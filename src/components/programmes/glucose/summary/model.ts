import { digitalTherapeutics as texts } from '@/config/strings/glucose';

type Text = string | null | undefined;

export type Verdict = { rangeType?: Text; deviationType?: Text; bloodGlucose?: number | null };

/** Below this blood sugar is too low for anybody, in mg/dL. */
const LOWEST_SAFE = 70;
/** From this on it is too high for anybody, whenever they have eaten. */
const FAR_TOO_HIGH = 300;

/** Whether a value is too low: by the back end's word or, without one, by the value itself. */
const isLow = ({ deviationType, bloodGlucose }: Verdict) =>
  deviationType ? deviationType === 'LOW' : (bloodGlucose ?? LOWEST_SAFE) < LOWEST_SAFE;

export function verdictOf(verdict: Verdict) {
  const { rangeType } = verdict;
  if (rangeType === 'ACCEPTABLE') return texts.resultValTxtNormal;
  if (rangeType === 'BORDERLINE') return texts.resultValTxtBorderline;
  if (rangeType !== 'OUT_OF_RANGE') return '';
  if (isLow(verdict)) return texts.resultValTxtLow;
  return (verdict.bloodGlucose ?? 0) < FAR_TOO_HIGH ? texts.resultValTxtOutOfRange : texts.resultValTxtHigh;
}
