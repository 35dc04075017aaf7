/** The outcome of the work, or a failure once the time is up: nothing that the user waits for may hang. */
export function within<Result>(milliseconds: number, work: Promise<Result>, name: string): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`${name} took too long`)), milliseconds);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
