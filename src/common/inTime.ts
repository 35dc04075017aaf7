/** Milliseconds after which the user is told that something did not work, and may try again. */
const USUAL = 20_000;

/** For a part that a page can do without: the rest of the page must still load within the usual limit. */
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
