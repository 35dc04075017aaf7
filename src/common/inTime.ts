/** Milliseconds. Who waits longer is told that it did not work, and may try again. */
const USUAL = 20_000;

/** For a part that the rest can do without: there must be time left for the rest. */
export const PART_LIMIT = 8000;

/** For what carries files: large ones take their time on a telephone's network. */
export const FILE_LIMIT = 300_000;

/** The outcome of the work, or a failure once the time is up: nothing that the user waits for may hang. */
export function inTime<Result>(work: Promise<Result>, name: string, milliseconds = USUAL): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`${name} took too long`)), milliseconds);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
