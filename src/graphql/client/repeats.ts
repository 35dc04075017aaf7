import type { Answer } from './httpLink';
import type { Operation } from './document';

/** The changes, by name, that have been sent and not been answered. */
const unanswered = new Set<string | undefined>();
let repeats = 0;

/** To be called when a change is sent; the returned function takes the answer. */
export function noteChange({ name }: Operation) {
  const isRepeated = unanswered.has(name);
  unanswered.add(name);
  return ({ transportFailure }: Answer) => {
    if (isRepeated) repeats++;
    else if (!transportFailure) unanswered.delete(name);
  };
}

/** Grows with every change that was sent again after a try without an answer, which may have got through. */
export const repeatCount = () => repeats;
