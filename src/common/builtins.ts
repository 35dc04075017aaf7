/**
 * Supplies array methods and `Promise.allSettled` to script engines without them. Importing the
 * module is enough: the loop at its end walks the table and defines on each owner only the names
 * it lacks, so that an engine's own methods stay. The array methods reach their array through
 * `this`, and those that return a changed array work on a copy.
 */
type Method = (this: unknown[], ...given: never[]) => unknown;

/** What we call and the script engine of a phone may lack. `npm run builtins` tells what else is to stand here. */
export const builtins: [owner: object, methods: Record<string, Method>][] = [
  [
    Array.prototype,
    {
      at(index: number) {
        // Fractions are cut off, and a missing index or NaN becomes 0. Of three items, -1 leads to
        // place 2, while -4 leads to -1, where nothing is found.
        const from = Math.trunc(index) || 0;
        return this[from < 0 ? from + this.length : from];
      },
      toReversed() {
        return Array.from(this).reverse();
      },
      toSorted(compare?: (one: unknown, other: unknown) => number) {
        return Array.from(this).sort(compare);
      },
      toSpliced(...given: Parameters<unknown[]['splice']>) {
        const copy = Array.from(this);
        // Passed on as given, because `splice` counts its arguments: `(1)` removes all from place
        // 1 on, `(1, undefined)` removes nothing.
        copy.splice(...given);
        return copy;
      },
      with(index: number, value: unknown) {
        const from = Math.trunc(index) || 0;
        const place = from < 0 ? from + this.length : from;
        // Unlike `at`, this refuses a place outside the array: of three items, -3 becomes 0 and
        // passes, -4 becomes -1 and throws.
        if (place < 0 || place >= this.length) throw new RangeError(`Invalid index : ${index}`);
        const copy = Array.from(this);
        copy[place] = value;
        return copy;
      },
    },
  ],
  [
    Promise,
    {
      allSettled(promises: Iterable<unknown>) {
        // Both handlers return a value, so a rejected promise does not end `Promise.all` early,
        // and the outcomes keep the order of the input.
        return Promise.all(
          Array.from(promises, (promise) =>
            Promise.resolve(promise).then(
              (value) => ({ status: 'fulfilled', value }),
              (reason: unknown) => ({ status: 'rejected', reason }),
            ),
          ),
        );
      },
    },
  ],
];

// Defined this way the methods are not enumerable, so a `for...in` over an array does not come
// across them.
for (const [owner, methods] of builtins)
  for (const name of Object.keys(methods))
    if (!(name in owner))
      Object.defineProperty(owner, name, { value: methods[name], writable: true, configurable: true });
