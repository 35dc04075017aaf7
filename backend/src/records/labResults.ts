/*
 * Holds the shape of a measured value and answers questions about results: a report as a PDF, the
 * course of one value over time, and the content codes of parameters. A PDF comes from a file
 * already attached to the record or, failing that, is printed from the stored values and
 * remembered for that record. Person and uhid are checked against the signed-in account before an
 * answer is given.
 */
import { labParameters } from '../../demo/labParameters.ts';
import { loincCodes } from '../../demo/loincCodes.ts';
import { isOnBadDay, nameOf } from '../core/accounts.ts';
import { originOf, ownPerson, signedIn, type Context } from '../core/context.ts';
import { dayText } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { pdfOf } from '../core/pdf.ts';
import { keepFile, type StoredFile } from './files.ts';
import { isSamePerson, ownUhid } from './owners.ts';
import { recordOf, recordsOf, type HealthRecord } from './store.ts';

/** A measured value as a record holds it. */
type Measured = {
  parameterName: string;
  unit: string;
  result: string;
  range: string;
  /** Null for a result that cannot be compared with a range. */
  outOfRange: boolean | null;
  loincCode: string | null;
  resultDate: number;
};

type Value = Pick<Measured, 'parameterName' | 'unit' | 'result' | 'range' | 'outOfRange'>;

/**
 * Adds the LOINC code by an exact match on the parameter name. An unlisted name gets null and can
 * then be found by name alone.
 */
export const measured = (value: Value, at: number): Measured => ({
  ...value,
  loincCode: loincCodes[value.parameterName] ?? null,
  resultDate: at,
});

/**
 * A record's fields are loosely typed, so the cast relies on writers having used `measured`.
 * Records without results give an empty list.
 */
const resultsIn = ({ fields }: HealthRecord) => (fields.labTestResults ?? []) as Measured[];

/**
 * A value reads like "HbA1c: 7.5 %   (normal: 4 - 5.7)   Outside the range". The remark is left
 * out for null as well as false, so a result that could not be compared looks like an ordinary
 * one.
 */
const linesOf = (record: HealthRecord) => [
  `# ${String(record.fields.labTestName ?? 'Test report')}`,
  `${nameOf(record.owner)}  ${record.date ? dayText(record.date) : ''}`,
  record.site,
  '',
  ...resultsIn(record).map(
    ({ parameterName, result, unit, range, outOfRange }) =>
      `${parameterName}: ${result} ${unit}${range ? `   (normal: ${range})` : ''}${outOfRange ? '   Outside the range' : ''}`,
  ),
];

/**
 * Asking twice for the same record gives the same stored file. The weak key drops the entry once
 * the record is gone.
 */
const printed = new WeakMap<HealthRecord, StoredFile>();

function reportOf(context: Context, patientId: string, recordId: string) {
  // Run for its check of the patient; the person it returns is not used.
  ownPerson(context, patientId);
  const account = signedIn(context);
  const record = recordOf(account, recordId);
  // On a bad day the laboratory has not written it yet.
  if (record.kind !== 'TEST_REPORT' || isOnBadDay(account)) throw refuse('REPORT_NOT_AVAILABLE');
  const file = printed.get(record) ?? keepFile(account, 'Test report.pdf', () => pdfOf(linesOf(record)));
  printed.set(record, file);
  return { url: file.addressAt(originOf(context)) };
}

type ReportArguments = { patientId: string; recordId: string };

/** The report as the laboratory wrote it, or else the values that are on record. */
export function getLabResultpdf(_: unknown, { patientId, recordId }: ReportArguments, context: Context) {
  // Uses find, not recordOf, so an unknown id passes on to reportOf and meets the lookup there.
  const record = recordsOf(signedIn(context)).find(({ id }) => id === recordId);
  // Files on a record with source 'self' are the family's own uploads, so they are passed over and
  // the values are printed instead.
  const [written] = record?.source === 'self' ? [] : (record?.files ?? []);
  if (!written) return reportOf(context, patientId, recordId);
  ownPerson(context, patientId);
  return { url: written.addressAt(originOf(context)) };
}

export const getIndividualTestResultPdf = (
  _: unknown,
  { patientId, recordId }: ReportArguments,
  context: Context,
) => reportOf(context, patientId, recordId);

type HistoryArguments = { uhid: string; parameterName: string; loincCode: string; parameterUnit: string };

/**
 * A uhid of "null" gives no person, and then the records without an owner are the ones that match.
 * For a person, records of linked ids count too. If a LOINC code is sent, the parameter name is
 * ignored.
 */
export function getVisualizationData(_: unknown, { uhid, ...wanted }: HistoryArguments, context: Context) {
  const person = ownUhid(context, uhid);
  const values = recordsOf(signedIn(context))
    .filter(
      ({ kind, owner }) =>
        kind === 'TEST_REPORT' && (owner && person ? isSamePerson(owner, person) : owner === person),
    )
    .flatMap((record) =>
      resultsIn(record).map((value) => ({ ...value, brandName: record.site || 'Self upload' })),
    )
    .filter(({ loincCode, parameterName }) =>
      wanted.loincCode ? loincCode === wanted.loincCode : parameterName === wanted.parameterName,
    );
  // Oldest first, so the latest result stands at the end.
  return { response: values.toSorted((one, other) => one.resultDate - other.resultDate) };
}

type Parameter = {
  parameterName?: string | null;
  testName?: string | null;
  loincCode?: string | null;
} | null;

export function getInformativeContent(
  _: unknown,
  { uhid, params }: { uhid: string; params?: Parameter[] | null },
  context: Context,
) {
  ownUhid(context, uhid);
  // A null parameter spreads to nothing and still yields an entry, which keeps the answer in step
  // with the request. An unlisted name leaves contentCode undefined.
  return {
    response: (params ?? []).map((parameter) => ({
      ...parameter,
      contentCode: labParameters.find(({ name }) => name === parameter?.parameterName)?.code,
    })),
  };
}
