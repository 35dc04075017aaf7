import type { LocationDetails } from '@/helpers/address';

/** What the opener of the picker does with its outcome. */
export type Answers = {
  goBackCallback?: (place: LocationDetails) => void;
  postEventClickSelectLocation?: (name: string) => void;
  /** The user left without a place, and none was known before. */
  onClickBack?: () => void;
};

// Functions have no place among the parameters of a route: those must survive being written down.
const waiting = new Map<string, Answers>();
let last = 0;

/** Keeps the functions for the picker that gets the key. */
export function keepAnswers(answers: Answers) {
  const key = String(++last);
  waiting.set(key, answers);
  return key;
}

/** Nothing after the application was opened anew: whoever waited is gone as well. */
export const answersFor = (key?: string): Answers => waiting.get(key ?? '') ?? {};

export const forgetAnswers = (key?: string) => void waiting.delete(key ?? '');
