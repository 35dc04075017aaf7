import type { SuggestedSymptom } from '@/api/symptoms';

const at = (ticked: readonly SuggestedSymptom[], symptom: SuggestedSymptom) =>
  ticked.findIndex(({ name }) => name === symptom.name);

export const isTicked = (ticked: readonly SuggestedSymptom[], symptom: SuggestedSymptom) =>
  at(ticked, symptom) >= 0;

/** Symptoms of one name are one symptom, whatever their ids. */
export const toggled = (ticked: readonly SuggestedSymptom[], symptom: SuggestedSymptom) =>
  isTicked(ticked, symptom) ? ticked.toSpliced(at(ticked, symptom), 1) : [...ticked, symptom];

/** Several symptoms as the conversation takes them: as one. */
export const joined = (ticked: readonly SuggestedSymptom[]): SuggestedSymptom => ({
  name: ticked.map(({ name }) => name).join(', '),
  id: ticked.map(({ id }) => id).join(','),
});
