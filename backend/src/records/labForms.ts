/*
 * Turns the laboratory report forms into TEST_REPORT records, one for each test, joined by a
 * shared document id. The two newer mutations add or replace a whole report, while the older one
 * adds or changes a single test. All three check the account first, then build through
 * reportRecords, which measures the values against their ranges. An edit keeps the identity and
 * origin of the records it replaces, and is turned down with status false when a record may not be
 * changed.
 */
import { randomUUID } from 'node:crypto';
import type { Person } from '../core/accounts.ts';
import { ownMobile, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { dayIn } from './dates.ts';
import { keepUpload, type StoredFile, type Upload } from './files.ts';
import { measured } from './labResults.ts';
import { ownerFor, ownUhid, type Filing } from './owners.ts';
import {
  dropRecords,
  isChangeable,
  keepRecords,
  newRecord,
  recordOf,
  recordsOf,
  type HealthRecord,
} from './store.ts';

type Maybe<Value> = Value | null | undefined;
type Value = string | number;

type ParameterInput = {
  parameterName?: Maybe<string>;
  unit?: Maybe<string>;
  result?: Maybe<Value>;
  minimum?: Maybe<Value>;
  maximum?: Maybe<Value>;
};

/**
 * Number('') and Number(null) are both 0, so missing input is made NaN first to keep it from
 * passing as a real zero. Text such as "< 200" ends up as NaN too.
 */
const numberIn = (value: Maybe<Value>) => (value == null || value === '' ? NaN : Number(value));

/** Laboratories also write ranges with one end, such as "< 200", which stands in the minimum. */
const rangeOf = (minimum: Maybe<Value>, maximum: Maybe<Value>) =>
  (maximum == null || maximum === '' ? `${minimum ?? ''}` : `${minimum ?? ''} - ${maximum}`).trim();

/**
 * With a result of 7.5, a minimum of 4 and a maximum of 5.7, the range reads "4 - 5.7" and
 * outOfRange is true, since 7.5 > 5.7. Both ends count as inside. Without a date the value is
 * stamped with the present time.
 */
function valueOf({ parameterName, unit, result, minimum, maximum }: ParameterInput, date: string | null) {
  const value = numberIn(result);
  // "< 200" in the minimum with no maximum makes both ends NaN, so outOfRange becomes null and the
  // value is left unjudged. A maximum of 0 has the same effect.
  const [from, to] = [numberIn(minimum), numberIn(maximum)];
  return measured(
    {
      parameterName: parameterName ?? '',
      unit: unit ?? '',
      result: String(result ?? ''),
      range: rangeOf(minimum, maximum),
      // An empty range may come as zeros.
      outOfRange: !to || [value, from].some(Number.isNaN) ? null : value < from || value > to,
    },
    date ? Date.parse(date) : Date.now(),
  );
}

type Test = { testName?: Maybe<string>; paramObjects?: Maybe<Maybe<ParameterInput>[]> };

/**
 * Serves both adding and editing: `documentId` and `newUhid` are read by the edit, and `uhid`
 * names the owner of a new report.
 */
type Report = {
  documentName?: Maybe<string>;
  documentId?: Maybe<string>;
  labTestDate?: Maybe<string>;
  labTestRefferedBy?: Maybe<string>;
  observation?: Maybe<string>;
  additionalNotes?: Maybe<string>;
  labResultDetails?: Maybe<Maybe<Test>[]>;
  testResultFiles?: Maybe<Upload[]>;
  uhid?: Maybe<string>;
  newUhid?: Maybe<string>;
};

/** One record for each test; a report without values is one all the same. */
export function reportRecords(report: Report, documentId: string, owner: Person | null, files: StoredFile[]) {
  const date = dayIn(report.labTestDate);
  // The list may hold nulls, which are dropped before counting, so testSequence runs from 1
  // without gaps.
  const tests = (report.labResultDetails ?? []).filter((test) => !!test);
  // With no tests left, a single stand-alone test named after the document takes their place and
  // gets an empty list of results.
  return (tests.length ? tests : [{ testName: report.documentName }]).map((test: Test, at) =>
    newRecord({
      kind: 'TEST_REPORT',
      documentId,
      owner,
      date,
      files,
      fields: {
        documentName: report.documentName,
        labTestName: test.testName,
        labTestSource: 'self',
        labTestRefferedBy: report.labTestRefferedBy,
        observation: report.observation,
        additionalNotes: report.additionalNotes,
        testSequence: String(at + 1),
        date,
        labTestDate: date,
        labTestResults: (test.paramObjects ?? []).flatMap((value) => (value ? [valueOf(value, date)] : [])),
      },
    }),
  );
}

type NewReport = {
  addLabTestRecordInput_V1?: Maybe<{
    addLabResultInput?: Maybe<Report>;
    isUserNotSelected?: Maybe<boolean>;
    mobileNumber?: Maybe<string>;
  }>;
};

export function addPatientLabTestRecord_V1(
  _: unknown,
  { addLabTestRecordInput_V1: input }: NewReport,
  context: Context,
) {
  const account = ownMobile(context, input?.mobileNumber);
  const report = input?.addLabResultInput;
  if (!report) throw refuse('INVALID_RECORD');
  // Three outcomes: null for the whole family if nobody was selected, the person whose uhid was
  // sent, or else the first person of the account. An unknown uhid is refused here, before a file
  // is kept.
  const owner = input.isUserNotSelected ? null : (ownUhid(context, report.uhid) ?? account.people[0] ?? null);
  const files = (report.testResultFiles ?? []).map((upload) => keepUpload(account, upload));
  keepRecords(account, reportRecords(report, randomUUID(), owner, files));
  return { status: true };
}

/** A changed test is still the same record, from the same place. */
function asKnown(record: HealthRecord, before?: HealthRecord): HealthRecord {
  // An edit may add tests. One without a counterpart keeps the new id and origin that
  // reportRecords gave it.
  if (!before) return record;
  const { id, addedAt, source, site } = before;
  // The source also stands inside `fields`, where reportRecords has just written 'self', so it has
  // to be carried over separately.
  const { labTestSource } = before.fields;
  return { ...record, id, addedAt, source, site, fields: { ...record.fields, labTestSource } };
}

type ChangedReport = {
  editLabTestRecordInput_V1?: Maybe<{ editLabResultInput?: Maybe<Report>; mobileNumber?: Maybe<string> }>;
};

export function editPatientLabTestRecord_V1(
  _: unknown,
  { editLabTestRecordInput_V1: input }: ChangedReport,
  context: Context,
) {
  const account = ownMobile(context, input?.mobileNumber);
  const report = input?.editLabResultInput;
  const before = recordsOf(account).filter(({ documentId }) => documentId === report?.documentId);
  // Also stops a missing report, whose undefined documentId could otherwise match records that
  // have none.
  if (!report || !before[0]) throw refuse('INVALID_RECORD_ID');
  // Called for its refusal of an unknown uhid; the result is not needed.
  ownUhid(context, report.uhid);
  // One record that may not be changed holds back the whole report, and this is settled before
  // uploads are kept.
  if (!before.every(isChangeable)) return { status: false };
  // An absent `newUhid`, or "null", leaves the report with its present owner.
  const owner = ownUhid(context, report.newUhid) ?? before[0].owner;
  const added = (report.testResultFiles ?? []).map((upload) => keepUpload(account, upload));
  const after = reportRecords(report, before[0].documentId, owner, [...before[0].files, ...added]);
  // Old and new tests are paired by position. If three become two, the first two keep their ids
  // and the third is gone, because the old records are dropped before the new ones are kept.
  dropRecords(account, before);
  keepRecords(
    account,
    after.map((record, at) => asKnown(record, before[at])),
  );
  return { status: true };
}

type SingleTest = Filing & {
  id?: Maybe<string>;
  labTestName?: Maybe<string>;
  labTestDate?: Maybe<string>;
  referringDoctor?: Maybe<string>;
  observations?: Maybe<string>;
  additionalNotes?: Maybe<string>;
  labTestResults?: Maybe<Maybe<ParameterInput>[]>;
  testResultFiles?: Maybe<Upload[]>;
  mobileNumber?: Maybe<string>;
};

/** The older form, with one test in a record. */
export function addPatientLabTestRecord(
  _: unknown,
  { addLabTestRecordInput: input }: { addLabTestRecordInput?: Maybe<SingleTest> },
  context: Context,
) {
  if (!input) throw refuse('INVALID_RECORD');
  const account = ownMobile(context, input.mobileNumber);
  const before = input.id ? recordOf(account, input.id) : undefined;
  if (before && (before.kind !== 'TEST_REPORT' || !isChangeable(before))) return { status: false };
  const owner = ownerFor(context, input, !before);
  const added = (input.testResultFiles ?? []).map((upload) => keepUpload(account, upload));
  const files = [...(before?.files ?? []), ...added];
  // An existing record keeps its document name even if the test is renamed, so it still matches
  // the other tests of its report.
  const report = {
    documentName: (before?.fields.documentName as Maybe<string>) ?? input.labTestName,
    labTestDate: input.labTestDate,
    labTestRefferedBy: input.referringDoctor,
    observation: input.observations,
    additionalNotes: input.additionalNotes,
    labResultDetails: [{ testName: input.labTestName, paramObjects: input.labTestResults }],
  };
  // One test goes in, so exactly one record comes out. Reusing the document id keeps a changed
  // test within its report.
  const [record] = reportRecords(report, before?.documentId ?? randomUUID(), owner, files);
  if (before) {
    // Read these before the assignment below replaces `before.fields`. The rebuilt record has
    // testSequence "1", so without restoring it the third test of a report would turn into the
    // first.
    const { testSequence, labTestResults } = before.fields;
    // Changed in place, so whoever holds this record object sees the new content.
    Object.assign(before, asKnown(record!, before));
    Object.assign(before.fields, { testSequence });
    // Values that are not sent stay as they are.
    if (!input.labTestResults) Object.assign(before.fields, { labTestResults });
  } else keepRecords(account, [record!]);
  return { status: true };
}
