import { inTime } from '@/common/inTime';
import type { Maybe } from '@/common/maybe';
import { Refusal } from '@/graphql/client/refusal';
import { repeatCount } from '@/graphql/client/repeats';
import { reasonOf } from '@/platform/logging';
import { getNetStatus } from './netStatus';

/** `refused`: the back end said no. `notSaved`: nothing can have arrived. `unsure`: it may still arrive. */
export type SaveOutcome = 'refused' | 'notSaved' | 'unsure';

export class SaveError extends Error {
  constructor(
    readonly outcome: SaveOutcome,
    message: string = outcome,
    /** The back end's code for the refusal, where it gives no words for the user. */
    readonly code?: string,
  ) {
    super(message);
  }
}

/**
 * For the answer to a change that holds no result: a no where the back end says so. Where it says nothing, or that all
 * went well, nobody can tell by it, and `settle` asks what became of the change.
 */
export const noResult = (said?: Maybe<boolean | number>, reason?: Maybe<string>) =>
  said == null || said ? new SaveError('unsure') : new SaveError('refused', reason ?? undefined);

const isSaveError = (error: unknown, outcome: SaveOutcome): error is SaveError =>
  error instanceof SaveError && error.outcome === outcome;

export const isRefused = (error: unknown) => isSaveError(error, 'refused');
export const isNotSaved = (error: unknown) => isSaveError(error, 'notSaved');
export const isUnsure = (error: unknown) => isSaveError(error, 'unsure');

/** The request went well, and its answer says no. */
export const isAnsweredNo = (error: unknown): error is SaveError => isRefused(error) && !error.code;

/** Why the back end has refused, where it says so in words for the user and not by a code; else empty. */
export const refusalOf = (error: unknown) =>
  isAnsweredNo(error) && error.message !== error.outcome ? error.message : '';

type Change<Held, Result> = {
  /** Sends the change. Throws a `SaveError` if the answer itself says that nothing was changed. */
  send: () => Promise<Result>;
  /** Fetches, past any cache, what the back end holds by now. */
  ask: () => Promise<Held>;
  /** What came of the change, found in what the back end holds; nothing unless that is what was chosen. */
  resultIn: (held: Held) => Result | undefined;
  /** It ends or moves something, which others of the family may have done before: then it is done, although refused. */
  isEnding?: boolean;
  /** Milliseconds to wait in place of the usual limit, for a change that takes longer, such as files. */
  limit?: number;
};

/** Asks what the back end holds by now. Fails as `unsure` when there is no answer. */
export const askWhatIsHeld = <Held>(ask: () => Promise<Held>): Promise<Held> =>
  inTime(ask(), 'Asking what was saved').catch((error: Error) => {
    throw new SaveError('unsure', error.message);
  });

/**
 * The way to book, pay or store anything: the change is sent once, and when its answer is lost the back end is
 * asked what became of it, so that nobody pays twice or has to guess. So it is after the refusal of a second try, as the
 * first one may have got through. Fails with a `SaveError` only.
 *
 * What makes something new is tried again through `createAddition`, and a screen runs either in `useSaving`.
 */
export async function settle<Held, Result>(change: Change<Held, Result>): Promise<Result> {
  const { send, ask, resultIn, isEnding, limit } = change;
  if ((await getNetStatus()) === false) throw new SaveError('notSaved', 'There is no connection');
  const repeats = repeatCount();
  try {
    return await inTime(send(), 'Saving', limit);
  } catch (error) {
    const failure = failureOf(error);
    const mayBeHeld = failure.outcome === 'unsure' || repeatCount() > repeats || isEnding;
    if (!mayBeHeld) throw failure;
    const result = await askWhatIsHeld(ask).then(resultIn, () => undefined);
    if (result === undefined) throw failure;
    return result;
  }
}

/** Without an answer nobody can tell: what was sent may still arrive. */
export function failureOf(failure: unknown) {
  const error = reasonOf(failure);
  if (error instanceof SaveError) return error;
  if (error instanceof Refusal) return new SaveError('refused', error.message, error.code);
  return new SaveError('unsure', (error as Partial<Error> | undefined)?.message);
}

/**
 * For what is only kept for the user until it is paid for, where sending it again takes the place of what was
 * kept: after a lost answer there is nothing to look for.
 */
export const holdOnce = <Result>(send: () => Promise<Result>) =>
  settle({ send, ask: async () => undefined, resultIn: (): Result | undefined => undefined }).catch(
    (error: SaveError) => {
      throw error.outcome === 'unsure' ? new SaveError('notSaved', error.message) : error;
    },
  );
