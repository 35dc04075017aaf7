/*
 * Checks the pure part of the list: how entries are merged, grouped and titled, and which cards
 * can be changed. The builders make small entries that differ only in the fields a case is about,
 * and `shown` runs them through reportsIn, sectionsOf and textsOf to give a plain object of
 * headings and cards. Comparing lists of sections, not objects, also checks their order.
 */
import { textsOf } from './cardTexts';
import {
  FILTER_TYPE,
  reportsIn,
  sectionsOf,
  type ListedReport,
  type ReportEntry,
  type Sorting,
} from './model';

const value = (parameterName: string, result = '5') => ({ parameterName, result, unit: '%', range: '4 - 6' });
const hospital = (id: string, more: ListedReport): ReportEntry => ({
  type: 'testReports',
  data: {
    id,
    uhid: 'V.1',
    labTestSource: 'Hospital',
    date: '2001-03-05',
    labTestResults: [value('Iron')],
    ...more,
  },
});
/**
 * Shares one documentId with its siblings, so several of these merge into a single report named
 * Camp.
 */
const own = (id: string, labTestName: string, name: string): ReportEntry =>
  hospital(id, {
    documentId: 'camp',
    documentName: 'Camp',
    labTestSource: 'self',
    labTestName,
    billNo: '',
    labTestResults: [value(name), value('')],
  });
const check: ReportEntry = {
  type: 'healthCheck',
  data: { id: 'h', healthCheckName: 'Annual Check', source: 'Hospital', date: '2001-03-05' },
};

/** The sections by their headings; a bill shows its tests, a single card its title. */
const shown = (entries: ReportEntry[], sorting?: Sorting) =>
  Object.fromEntries(
    sectionsOf(reportsIn(entries), sorting).map(({ key, data, ...rest }) => [
      'label' in rest ? rest.label : key,
      data.map((card) =>
        'bill' in card ? card.bill.map((entry) => entry.data.id) : textsOf(card, sorting).prescriptionName,
      ),
    ]),
  );

test('bills stand together, and what was not billed by itself', () => {
  const entries = [
    hospital('1', { billNo: '900' }),
    hospital('2', { billNo: 'A7' }),
    own('3', 'HbA1c', 'HbA1c'),
    hospital('4', { billNo: '12' }),
    hospital('5', { billNo: '900' }),
    check,
    own('6', 'Lipids', 'HDL'),
    hospital('7', { billNo: '' }),
    hospital('8', { billNo: '', uhid: 'V.2' }),
    hospital('9', { billNo: null, labTestName: 'Iron' }),
  ];
  // Number-like keys come first in ascending order, 12 before 900, then the others as they were
  // first met: A7, the unbilled ones, and the groups by uhid. Entries 1 and 5 share bill 900, and
  // 3 and 6 are one Camp.
  const cards = [['4'], ['1', '5'], ['2'], 'Camp', 'Annual Check', 'Iron', ['7'], ['8']];
  expect(shown(entries)).toEqual({ 'More than 5 years': cards });
  expect(shown(entries, FILTER_TYPE.DATE)).toEqual({ '05 Mar 2001': cards });
  const older = hospital('10', { date: '2000-12-31', labTestName: 'Iron' });
  const days = Object.keys(shown([older, ...entries], FILTER_TYPE.DATE));
  // The stored days are sorted, 2000-12-31 before 2001-03-05. Sorting the labels would put "05 Mar
  // 2001" first.
  expect(days).toEqual(['31 Dec 2000', '05 Mar 2001']);
  expect(shown([])).toEqual({});
});

test('each way to sort has its own sections and titles', () => {
  const entries = [
    own('1', 'HbA1c', 'HbA1c'),
    own('2', 'Lipids', 'HDL'),
    hospital('3', {
      labTestResults: [value('Iron', '7')],
      labTestName: 'iron study',
      packageName: 'Basic',
      siteDisplayName: 'Lotus Hill',
    }),
    hospital('4', { labTestName: 'Allergy', packageName: '-' }),
    hospital('5', { labTestName: 'Scan', labTestResults: [] }),
    hospital('6', { documentId: 'd', documentName: 'Travel', labTestSource: 'VLHB', labTestName: 'HBsAg' }),
    check,
  ];
  const sections = (sorting: Sorting) => Object.entries(shown(entries, sorting));
  // Travel is missing because its merged report has no labTestName and is not the user's own.
  // Capitals do not count in the order, so "iron study" comes after "Camp".
  expect(sections(FILTER_TYPE.TEST_NAME)).toEqual([
    ['Allergy', ['Allergy']],
    ['Camp', ['Camp']],
    ['iron study', ['iron study']],
  ]);
  // A package name of "-" counts as none, so Allergy stands under its test name.
  expect(sections(FILTER_TYPE.PACKAGE).map(([name]) => name)).toEqual(['Allergy', 'Basic', 'Camp']);
  expect(sections(FILTER_TYPE.SOURCE)).toEqual([
    ['Hospital', ['iron study', 'Allergy']],
    ['Self upload', ['Camp']],
    ['Velorahub', ['Travel']],
  ]);
  // HbA1c precedes HDL because names are compared in lower case. The results 7 and 5 give the same
  // title, since it is made of range and unit; Travel is a whole document and keeps its name.
  expect(sections(FILTER_TYPE.PARAMETER_NAME)).toEqual([
    ['HbA1c', ['Camp']],
    ['HDL', ['Camp']],
    ['Iron', ['4 - 6 %', '4 - 6 %', 'Travel']],
  ]);
});

test.each<[string, ReportEntry, boolean]>([
  ['the user’s own', own('1', 'HbA1c', 'HbA1c'), true],
  ['of nobody knows whom', hospital('1', { labTestSource: '' }), true],
  ['of a hospital', hospital('1', {}), false],
  ['a health check', { ...check, data: { ...check.data, source: 'self' } }, false],
])('whether a report can be changed that is %s', (_, entry, canChange) => {
  const { showUpdateDeleteOption, hideUpdateDeleteOption } = textsOf({ key: '', entry });
  // Both flags must agree. The health check is refused by its type, whatever its source says.
  expect(showUpdateDeleteOption && !hideUpdateDeleteOption).toBe(canChange);
});
