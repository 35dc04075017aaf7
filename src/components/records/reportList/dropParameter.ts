/*
 * Deletes a single value by saving its whole document again without it. The tests of the document
 * are gathered from the loaded entries, the value is filtered out of its test, and the rest is
 * sent as an edit. The records fetched afterwards then show whether the value is gone.
 */
import { saveRecord } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { EDIT_PATIENT_LAB_TEST_RECORD_V1 } from '@/graphql/documents/records/writing';
import { instantRead } from '@/helpers/dates';
import { settle } from '@/helpers/settle';
import { testOf, testsToSend } from '../form/tests/tests';
import { inOrder, type Result } from '../report/model';
import type { Parameter, ReportEntry } from './model';

type Asking = {
  client: VeloraClient;
  mobileNumber?: string | null;
  /** Fetches the reports as they are on record by now. */
  ask: () => Promise<ReportEntry[]>;
};

/**
 * Freshly fetched values are new objects, so they are compared by these words and not by identity.
 */
const wordsOf = (value: Result | null) => [value?.parameterName, value?.result, value?.unit].join('\n');

/** Takes one value out of its document, which is saved with all else that it says. */
export function dropParameter(
  { client, mobileNumber, ask }: Asking,
  entries: readonly ReportEntry[],
  { test, value }: Parameter,
) {
  const { documentId, documentName, date, uhid } = test;
  // Takes the entries before their merging by document, where each test is still an entry of its
  // own.
  const tests = inOrder(entries.flatMap(({ data }) => (data.documentId === documentId ? [data] : [])));
  // The filter compares by identity, so `value` must come from the same load as `entries`; a copy
  // would remove nothing.
  const left = tests.map((one) =>
    testOf(
      one.id === test.id
        ? { ...one, labTestResults: one.labTestResults?.filter((kept) => kept !== value) }
        : one,
    ),
  );
  const isUserNotSelected = !uhid;
  const editLabResultInput = {
    documentId,
    documentName,
    labTestName: documentName,
    labTestDate: date ? String(instantRead(date)) : '',
    labTestRefferedBy: test.labTestRefferedBy,
    observation: tests[0]?.observation,
    additionalNotes: test.additionalNotes,
    labResultDetails: testsToSend(left),
    testResultFiles: [],
    uhid: uhid || null,
    newUhid: null,
  };
  return settle<ReportEntry[], unknown>({
    send: () =>
      saveRecord(client, EDIT_PATIENT_LAB_TEST_RECORD_V1, {
        EditLabTestRecordInput_V1: { editLabResultInput, isUserNotSelected, mobileNumber },
      }),
    ask,
    // Yields true once no test of that name in the document has the value, and undefined, not
    // false, while one still does.
    resultIn: (held) =>
      held.every(
        ({ data }) =>
          data.documentId !== documentId ||
          data.labTestName !== test.labTestName ||
          !data.labTestResults?.some((kept) => wordsOf(kept) === wordsOf(value)),
      ) || undefined,
  });
}
