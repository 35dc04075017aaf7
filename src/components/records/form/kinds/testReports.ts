/*
 * Describes two kinds of laboratory report to the record form: how a record is asked for,
 * identified, read into an entry, checked and sent. Both share the same rows and begin with the
 * same three checks. The single kind works on the first test alone and sends one mutation for new
 * and changed records. The other first gathers the records it gets by documentId, so that
 * identifying and reading see whole documents, and then adds or edits depending on that ID.
 */
import { saveRecord } from '@/graphql/calls/records';
import {
  ADD_PATIENT_LAB_TEST_RECORD,
  ADD_PATIENT_LAB_TEST_RECORD_V1,
  EDIT_PATIENT_LAB_TEST_RECORD_V1,
} from '@/graphql/documents/records/writing';
import { common } from '@/config/strings/common';
import { dayToStore, storedDay } from '@/helpers/days';
import { storedFiles } from '../../files';
import type { Draft } from '../entry';
import {
  filledIn,
  hasWordsToSend,
  hasWrongRange,
  numbersToSend,
  singleTestOf,
  testOf,
  testsToSend,
} from '../tests/tests';
import type { Kind, Row, Stored } from './kind';
import { askFor, entryOf, identify } from './reading';
import { notes } from './rows';

type Report = Stored<'labResults'>;
/** A report whose tests stand in records of their own. */
type Document = Partial<Report> & { reports?: Report[] };

const rows: Row[] = [
  { row: 'text', name: 'name', label: 'Record name', placeholder: 'Enter Record name', isRequired: true },
  {
    row: 'doctor',
    name: 'doctor',
    label: 'Record doctor’s name',
    placeholder: 'Enter Record doctor’s name',
    isRequired: true,
  },
  { row: 'tests' },
  notes,
];

const checks = ({ date, entry }: Draft): ReturnType<Kind['checks']> => [
  [!date, 'Please enter Record date'],
  [!entry.name, 'Please enter record name'],
  [!entry.doctor, 'Please enter record doctor’s name'],
];

/**
 * A report without a file is refused before its fields are checked. The operation labels the save
 * attempts of both kinds, whichever mutation they send.
 */
const shared = {
  type: 'TEST_REPORT',
  source: 'Test Reports',
  needsFile: true,
  operation: 'ADD_PATIENT_LAB_TEST_RECORD',
  rows,
} as const;

const parametersIn = ({ entry }: Pick<Draft, 'entry'>) => entry.tests[0]?.parameters ?? [];

/** One test with its values. */
export const singleTest: Kind = {
  ...shared,
  start: { tests: [{ key: 'single', testName: '', parameters: [] }] },
  // Drops the rows that filledIn leaves out, unless none would remain: if it keeps one of two
  // rows, one stays; if it keeps none, the entry comes back as it was, with both.
  tidy(entry) {
    const tests = entry.tests.map((test) => ({ ...test, parameters: filledIn(test.parameters) }));
    return tests.some(({ parameters }) => parameters.length) ? { ...entry, tests } : entry;
  },
  checks: (draft, stored) => [
    ...checks(draft),
    [hasWordsToSend(parametersIn(draft), parametersIn({ entry: stored })), common.error_enter_number_text],
    [hasWrongRange(parametersIn(draft)), 'Please enter valid Maximum and Minimum'],
  ],
  read: (record: Report) => ({
    date: storedDay(record.date),
    entry: entryOf({
      name: record.labTestName,
      doctor: record.labTestRefferedBy,
      notes: record.additionalNotes,
      tests: [singleTestOf(record)],
      files: storedFiles(record.testResultFiles),
    }),
  }),
  identify,
  ask: askFor('TEST_REPORT', 'labResults'),
  // The spread filing brings the ID along, which is '' for a new record. The stored parameters go
  // to numbersToSend beside the entered ones, just as the checks compare the two.
  send: (client, { entry, date, stored, files, filing, testSequence }) =>
    saveRecord(client, ADD_PATIENT_LAB_TEST_RECORD, {
      AddLabTestRecordInput: {
        ...filing,
        labTestName: entry.name,
        labTestDate: date,
        recordType: 'TEST_REPORT',
        referringDoctor: entry.doctor,
        observations: '',
        additionalNotes: entry.notes,
        labTestResults: numbersToSend(parametersIn({ entry }), parametersIn({ entry: stored })),
        testResultFiles: files,
        testSequence,
      },
    }),
};

/** The records of the family's reports, those of one report together. */
function documentsIn(records: Report[]): Document[] {
  const documents = new Map<unknown, Document & { reports: Report[] }>();
  // Records with the documentIds A, B, A become two documents, A with two reports and B with one.
  // A document takes its own fields from its first record and stands where that one stood, as a
  // Map keeps the order of insertion.
  for (const record of records) {
    const document = documents.get(record.documentId) ?? { ...record, reports: [] };
    document.reports.push(record);
    documents.set(record.documentId, document);
  }
  return [...documents.values()];
}

/** A report with any number of tests. */
export const severalTests: Kind = {
  ...shared,
  checks,
  read: (record: Document) => ({
    date: storedDay(record.date),
    entry: entryOf({
      name: record.documentName,
      doctor: record.labTestRefferedBy,
      notes: record.additionalNotes,
      tests: record.reports?.filter(({ labTestName }) => labTestName).map(testOf),
      files: storedFiles(record.testResultFiles),
    }),
  }),
  identify: ({ id, documentId, uhid, reports }: Document) => ({
    id: id ?? reports?.[0]?.id,
    documentId,
    uhid,
  }),
  isKnownByDocument: true,
  // The grouping has to happen here, because the keeper hands each answered record straight to
  // identify and read when it looks for a lost save.
  ask: async (client, whom) =>
    documentsIn((await askFor('TEST_REPORT', 'labResults')(client, whom)) as Report[]),
  send(client, { entry, date, files, filing, uhid }) {
    const { documentId, newUhid, isUserNotSelected, mobileNumber } = filing;
    const report = {
      documentName: entry.name,
      labTestName: entry.name,
      labTestDate: date && String(dayToStore(date)),
      labTestRefferedBy: entry.doctor,
      observation: '',
      additionalNotes: entry.notes,
      labResultDetails: testsToSend(entry.tests),
      testResultFiles: files,
      uhid,
    };
    // An empty documentId means a new report. Once the keeper has found an earlier attempt on
    // record, filing carries its documentId, so the next try edits that report and does not add a
    // second one.
    if (documentId) {
      const editLabResultInput = { ...report, documentId, newUhid: newUhid || null };
      return saveRecord(client, EDIT_PATIENT_LAB_TEST_RECORD_V1, {
        EditLabTestRecordInput_V1: { editLabResultInput, isUserNotSelected, mobileNumber },
      });
    }
    const addLabResultInput = { ...report, mobileNumber };
    return saveRecord(client, ADD_PATIENT_LAB_TEST_RECORD_V1, {
      AddLabTestRecordInput_V1: { addLabResultInput, isUserNotSelected, mobileNumber },
    });
  },
};
