import { compact } from 'es-toolkit/array/compact';
import { sortBy } from 'es-toolkit/array/sortBy';
import { common } from '@/config/strings/common';
import { type Instant, dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { getSourceName } from '@/helpers/records/healthRecords';
import { isDate } from '../record/model';

type Text = string | null | undefined;

export type Result = {
  parameterName?: Text;
  result?: Text;
  unit?: Text;
  range?: Text;
  outOfRange?: boolean | null;
  loincCode?: Text;
  resultDate?: number | null;
};
type ReportFile = { fileName?: Text; downloadUrl?: Text; file_Url?: Text };

/** One test as the back end keeps it. */
export type LabTest = {
  id?: Text;
  uhid?: Text;
  documentId?: Text;
  documentName?: Text;
  labTestName?: Text;
  labTestSource?: Text;
  source?: Text;
  labTestRefferedBy?: Text;
  siteDisplayName?: Text;
  additionalNotes?: Text;
  testSequence?: Text;
  date?: Instant;
  labTestResults?: readonly (Result | null)[] | null;
  testResultFiles?: readonly (ReportFile | null)[] | null;
};

/** A report: the tests of one document, or a single test with its own results. */
export type Report = LabTest & {
  reports?: readonly LabTest[];
  packageName?: Text;
  billNo?: Text;
  userName?: Text;
  healthCheckName?: Text;
  healthCheckDate?: Instant;
  startDateTime?: Instant;
  billDateTime?: Instant;
  /** The only file of a record that has no list of files. */
  fileName?: Text;
  downloadUrl?: Text;
};

export const sourceOf = ({ labTestSource, siteDisplayName, source }: LabTest) =>
  getSourceName(labTestSource, siteDisplayName, source);

/** The user uploaded the test, or wrote it down. Health checks have a report of the hospital's form, whoever brought them. */
export const isOwn = ({ labTestSource }: LabTest) =>
  getSourceName(labTestSource) === common.clicnical_document_text;

export const isOfHospital = ({ labTestSource }: LabTest) => labTestSource === 'Hospital';

/** The tests of a report, whichever of its two forms it has. */
export const testsOf = (report: Report): readonly LabTest[] =>
  report.reports ?? (report.labTestResults?.length ? [report] : []);

export const resultsOf = ({ labTestResults }: LabTest) =>
  compact(labTestResults ?? []).filter(({ result }) => result);

/** The tests of a document as the document has them; lists bring the newest first. */
export const inOrder = <Test extends LabTest>(tests: readonly Test[]) =>
  sortBy(tests, [({ testSequence }) => Number(testSequence) || 0]);

/** All tests that came from one document. */
export function reportIn(tests: readonly LabTest[], documentId: string): Report | undefined {
  const reports = inOrder(tests.filter((test) => test.documentId === documentId));
  return reports[0] && { ...reports[0], reports };
}

export function nameOf(report: Report) {
  const name = (report.reports?.length && report.documentName) || report.labTestName || '';
  return (name.includes('.pdf') ? name.slice(0, -4) : name) || report.healthCheckName || '';
}

export function dateOf({ date, startDateTime, billDateTime }: Report) {
  const known = [date, startDateTime, billDateTime].find(isDate);
  return known ? dateFormatterDDMM(storedDayRead(known), common.date_placeholder_text) : '';
}

/** The files that can be fetched. */
export const filesOf = ({ testResultFiles, fileName: ownName, downloadUrl: own }: Report) =>
  compact(testResultFiles?.length ? testResultFiles : [{ fileName: ownName, downloadUrl: own }]).flatMap(
    ({ fileName, downloadUrl, file_Url }) => {
      const address = downloadUrl || file_Url;
      return address ? [{ fileName, file_Url: address }] : [];
    },
  );
