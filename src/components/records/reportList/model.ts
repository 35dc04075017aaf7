import { groupBy } from 'es-toolkit/array/groupBy';
import { sortBy } from 'es-toolkit/array/sortBy';
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { omit } from 'es-toolkit/object/omit';
import { common } from '@/config/strings/common';
import { dayText } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { initialSortByDays, type RecordSection } from '@/helpers/records/recordGroups';
import { nameFormater } from '@/helpers/text';
import { inOrder, isOwn, testsOf, type LabTest, type Report, type Result } from '../report/model';

type Text = string | null | undefined;

export type ListedReport = Report & { observation?: Text };
export type ReportEntry = { type: 'testReports' | 'healthCheck'; data: ListedReport };

export const FILTER_TYPE = {
  SORT_BY: 'Sort by',
  TEST_NAME: 'Test Name',
  DATE: 'Bill Date',
  PACKAGE: 'Package',
  PARAMETER_NAME: 'Parameter Name',
  SOURCE: 'Source',
} as const;
export type Sorting = Exclude<(typeof FILTER_TYPE)[keyof typeof FILTER_TYPE], 'Sort by'>;

/** One value of a test. */
export type Parameter = { test: LabTest; value: Result };
export type SingleCard = { key: string; entry: ReportEntry; parameter?: Parameter };
/** The tests of one hospital bill. */
type BillCard = { key: string; bill: ReportEntry[] };
export type Card = SingleCard | BillCard;

const PRODUCT = 'VLHB';

const hasDocument = ({ type, data }: ReportEntry) =>
  type === 'testReports' && Boolean(data.documentId) && (data.labTestSource === PRODUCT || isOwn(data));

/** The id by which a report is deleted: the tests of one document are deleted together. */
export const idOf = (entry: ReportEntry) =>
  (hasDocument(entry) ? entry.data.documentId : entry.data.id) ?? '';

/** The tests of one document as one report; what comes from a laboratory stays as it is. */
export function reportsIn(entries: readonly ReportEntry[]) {
  const documents = groupBy(entries.filter(hasDocument), idOf);
  const firsts = uniqBy(entries, (entry) => (hasDocument(entry) ? idOf(entry) : entry));
  return firsts.map((entry): ReportEntry => {
    if (!hasDocument(entry)) return entry;
    const reports = inOrder(documents[idOf(entry)]!.map(({ data }) => data));
    const ofOneTest = ['id', 'labTestName', 'labTestResults', 'observation'] as const;
    return { ...entry, data: { ...omit(entry.data, ofOneTest), reports } };
  });
}

export const packageOf = ({ packageName }: ListedReport) => (packageName === '-' ? '' : packageName);

/** The section in which a report stands; without one it is left out. */
function groupOf({ data }: ReportEntry, sorting: Sorting) {
  const { date, reports, documentName, labTestName, labTestSource } = data;
  const name = (isOwn(data) && documentName) || labTestName;
  if (sorting === FILTER_TYPE.DATE) return date ? String(date) : '';
  if (sorting === FILTER_TYPE.SOURCE) return isOwn(data) ? 'self' : labTestSource;
  if (sorting === FILTER_TYPE.PACKAGE && !isOwn(data)) return packageOf(data) || name;
  if (sorting === FILTER_TYPE.PARAMETER_NAME && !reports) return '';
  return name;
}

type Place = { group: Text; card: SingleCard };

function placesOf(entry: ReportEntry, sorting: Sorting): Place[] {
  const key = `${entry.type} ${idOf(entry)}`;
  const whole = [{ group: groupOf(entry, sorting), card: { key, entry } }];
  if (sorting === FILTER_TYPE.DATE) return whole;
  const tests = testsOf(entry.data);
  if (!tests.length) return [];
  if (sorting !== FILTER_TYPE.PARAMETER_NAME) return whole;
  const named = tests.filter(({ labTestName }) => labTestName);
  const parameters = named.flatMap((test) =>
    (test.labTestResults ?? []).flatMap((value, at): Place[] =>
      value?.parameterName
        ? [
            {
              group: value.parameterName,
              card: { key: `${key} ${test.id} ${at}`, entry, parameter: { test, value } },
            },
          ]
        : [],
    ),
  );
  return named.length < tests.length ? [...parameters, ...whole] : parameters;
}

function sorted(reports: readonly ReportEntry[], sorting: Sorting): RecordSection<SingleCard>[] {
  const places = reports.flatMap((entry) => placesOf(entry, sorting)).filter(({ group }) => group);
  const sections = Object.entries(groupBy(places, ({ group }) => group!)).map(([key, found]) => ({
    key,
    data: found.map(({ card }) => card),
  }));
  return sortBy(sections, [({ key }) => nameFormater(key, 'lower')]);
}

const isBilled = ({ type, data }: ReportEntry) =>
  type !== 'healthCheck' && !isOwn(data) && (data.billNo ?? 'null') !== 'null';

/** Hospital records without a number are together only as far as they are of one person. */
const billOf = (entry: ReportEntry) =>
  isBilled(entry) ? entry.data.billNo || `of ${entry.data.uhid}` : 'none';

/**
 * What was billed together shows in one card. Bills whose number has only digits come first, in ascending order: so
 * objects keep such keys.
 */
const billed = ({ key: section, data }: RecordSection<ReportEntry>): RecordSection<Card> => ({
  key: section,
  data: Object.entries(groupBy(data, billOf)).flatMap(([number, bill]): Card[] =>
    number === 'none'
      ? bill.map((entry) => ({ key: `${entry.type} ${idOf(entry)}`, entry }))
      : [{ key: `bill ${number} ${section}`, bill }],
  ),
});

const sourceLabels: Record<string, string | undefined> = {
  self: common.clicnical_document_text,
  [PRODUCT]: 'Velorahub',
};

/** The reports, which come newest first, by their age or as the user wants them sorted. */
export function sectionsOf(reports: readonly ReportEntry[], sorting?: Sorting) {
  if (!sorting) return initialSortByDays('lab-results', reports, []).map(billed);
  const sections = sorted(reports, sorting);
  if (sorting === FILTER_TYPE.DATE)
    return sections.map(({ key, data }) => ({
      ...billed({ key, data: data.map(({ entry }) => entry) }),
      label: dayText(storedDayRead(data[0]!.entry.data.date)),
    }));
  return sections.map((section) => ({ ...section, label: sourceLabels[section.key] ?? section.key }));
}
