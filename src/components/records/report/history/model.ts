import { sortBy } from 'es-toolkit/array/sortBy';
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { limitsIn, numberIn } from '../classifier';
import { filesOf, resultsOf, type LabTest, type Report, type Result } from '../model';

type Text = string | null | undefined;

type Measured = Result & { brandName?: Text };
export type Point = { value: number; at: number; range?: Text; parameterName: string; brandName?: Text };

/** What can be drawn together: numbers of one unit, in the order in which they were measured. */
export const pointsOf = (measured: readonly (Measured | null)[], wantedUnit: Text): Point[] =>
  sortBy(
    measured.flatMap((one) => {
      const value = numberIn(one?.result);
      const at = Number(one?.resultDate);
      if (!one || value === undefined || !at || (one.unit ?? '') !== (wantedUnit ?? '')) return [];
      const { range, brandName } = one;
      return [{ value, at, range, brandName, parameterName: one.parameterName ?? '' }];
    }),
    ['at'],
  );

export const limitsOf = (points: readonly Point[]) => limitsIn(points[0]?.range);

/** The smallest round distance between the labels of an axis that reaches beyond a value. */
export function stepFor(highest: number, steps: number) {
  const needed = (highest * 1.05 || 1) / steps;
  const power = 10 ** Math.floor(Math.log10(needed));
  return power * ([1, 2, 2.5, 5].find((factor) => factor * power >= needed) ?? 10);
}

/** By how much a value differs from the one before it. */
export function changeAt(points: readonly Point[], at: number) {
  const before = points[at - 1];
  return before && (points[at]!.value - before.value).toFixed(2);
}

type Place = { testName: Text; loincCode: Text; uhids: readonly string[]; at: number };

/** The report in which a value stands, with all that was measured for the test at that time. */
export function reportOf(tests: readonly LabTest[], place: Place): Report | undefined {
  const { testName, loincCode, uhids, at } = place;
  const measured = tests.flatMap((test) => {
    if (!uhids.includes(test.uhid ?? '')) return [];
    const results = resultsOf(test).filter(({ resultDate }) => Number(resultDate) === at);
    return results.length ? [{ test, results }] : [];
  });
  // Another laboratory may have measured the same value with a test of another name.
  const chosen =
    measured.find(({ test }) => test.labTestName === testName) ??
    measured.find(({ results }) => results.some((result) => result.loincCode === loincCode));
  const found = measured.filter(({ test }) => test.labTestName === chosen?.test.labTestName);
  const last = found.at(-1);
  return (
    last && {
      ...last.test,
      date: at,
      labTestResults: found.flatMap(({ results }) => results),
      testResultFiles: uniqBy(
        found.flatMap(({ test }) => filesOf(test)),
        ({ file_Url }) => file_Url,
      ),
    }
  );
}
