/*
 * Joins the laboratory tests of one visit into a single report. The tests are picked by visit
 * number and put in sequence; the first supplies the general fields, while names, results and
 * files are gathered from all of them.
 */
import { compact } from 'es-toolkit/array/compact';
import { sortBy } from 'es-toolkit/array/sortBy';
import { uniqBy } from 'es-toolkit/array/uniqBy';
import type { GET_MEDICAL_LUMYX_RECORD_V3 } from '@/graphql/documents/records/reading';
import type { ResultOf } from '@/graphql/graphql';

type Answer = ResultOf<typeof GET_MEDICAL_LUMYX_RECORD_V3>;

/** What the laboratory found at a visit. Each test is on record by itself, and all of them are one report. */
export function reportOfVisit(answer: Answer, visitNo: string | number) {
  const records = compact(answer.getPatientLumyxMedicalRecords_V3?.labResults?.response ?? []);
  // Both sides are compared as text, so a visit number may come as 12 or "12". A test without a
  // usable sequence number counts as 0.
  const tests = sortBy(
    records.filter(({ identifier }) => String(identifier) === String(visitNo)),
    [({ testSequence }) => Number(testSequence) || 0],
  );
  // Undefined when no test belongs to the visit. Files that share a `file_Url` are listed once.
  return (
    tests[0] && {
      ...tests[0],
      labTestName: compact(tests.map(({ labTestName }) => labTestName)).join(', '),
      labTestResults: tests.flatMap(({ labTestResults }) => labTestResults ?? []),
      testResultFiles: uniqBy(
        tests.flatMap(({ testResultFiles }) => compact(testResultFiles ?? [])),
        ({ file_Url }) => file_Url,
      ),
    }
  );
}
