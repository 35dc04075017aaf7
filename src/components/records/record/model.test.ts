/*
 * Checks the texts that records of different kinds produce, without rendering anything. A table
 * covers the lines and dates of the card, and the tests after it cover the findings, including how
 * the last day of a medicine is judged.
 */
import { today } from '@/helpers/days';
import { findingsOf } from './findings';
import { categoryOf, datesOf, linesOf, type HealthRecord } from './model';

const day = '2024-03-05T06:00:00.000Z';
const later = '2024-03-09T06:00:00.000Z';
/**
 * Taken from the parameter of `categoryOf`, because `model.ts` does not export the type.
 */
type Flags = Parameters<typeof categoryOf>[0];

// Each case gives a name, the flags of the page, the record, the lines of the card and its dates
// as heading and text. Both stays name a hospital: the one with the source `self` shows
// `hospitalName`, the other shows `siteDisplayName`. A date of 0 turns a span into a single day.
test.each<[string, Flags, HealthRecord, lines: string[], dates: string[]]>([
  [
    'a family history',
    { healthCondition: true },
    { diseaseName: 'Diabetes', familyMember: 'MOTHER', age: 1, recordDateTime: day, source: 'self' },
    ['Diabetes', 'Mother', '1 Yr'],
    ['Updated', 'On 05 Mar, 2024'],
  ],
  [
    'a stay in a hospital',
    { hospitalization: true },
    {
      doctorName: 'Kavita Menon',
      hospitalName: 'Town Clinic',
      source: 'self',
      dateOfHospitalization: day,
      date: later,
    },
    ['Dr. Kavita Menon', 'Town Clinic'],
    ['Discharge Date', 'From 05 Mar, 2024 to 09 Mar, 2024'],
  ],
  [
    'a stay whose beginning nobody knows',
    { hospitalization: true },
    { siteDisplayName: 'Lotus Hill', hospitalName: 'Other', dateOfHospitalization: 0, date: later },
    ['Lotus Hill'],
    ['Discharge Date', 'On 09 Mar, 2024'],
  ],
  [
    'an insurance without end',
    { medicalInsurance: true },
    { insuranceCompany: 'Example', policyNumber: 'E-1', startDateTime: day, endDateTime: 0 },
    ['Example', 'E-1'],
    ['Insurance Date', 'On 05 Mar, 2024'],
  ],
  [
    'a report without a date',
    {},
    { labTestName: 'CBC', labTestRefferedBy: 'Meena Pillai', labTestSource: 'hubself' },
    ['CBC', 'Dr. Meena Pillai', 'Self upload'],
    ['Checkup Date', ''],
  ],
])('%s', (_name, flags, record, lines, dates) => {
  const category = categoryOf(flags);
  expect(linesOf(category, record).map(({ text }) => text)).toEqual(lines);
  // `Object.values` follows the order in which `datesOf` writes its fields, so heading must stay
  // before text there.
  expect(Object.values(datesOf(category, record))).toEqual(dates);
});

test('a report lists each value with its range and unit', () => {
  // A range of `0 - 0` counts as no range and shows "N/A".
  const labTestResults = [{ parameterName: 'HbA1c', result: '6.4', unit: '%', range: '0 - 0' }];
  expect(findingsOf({ labTestName: 'HbA1c', labTestResults })!.groups).toEqual([
    {
      heading: 'HbA1c',
      rows: [
        { title: 'Normal Range', value: 'N/A' },
        { title: 'Units', value: '%' },
        { title: 'Result', more: ['6.4'] },
      ],
    },
  ]);
});

test('findings of a medicine that is still taken, and of one that is not', () => {
  // The first group is enough here, since only laboratory values make more than one.
  const rowsOf = (record: HealthRecord) => findingsOf(record)!.groups[0]!.rows;
  const medicine = { medicineName: 'Metformin', startDateTime: day, morning: true, evening: true };
  expect(rowsOf(medicine)).toEqual([
    { title: 'Medical Condition Name', value: 'N/A' },
    { title: 'Duration', value: 'Active', more: ['Started: 05 Mar 2024'] },
    { title: 'Dosage Level', value: 'Morning, Evening' },
  ]);
  // `slice(1)` skips the row with the medical condition. No time of day is set, so the dosage is
  // "N/A".
  expect(rowsOf({ medicineName: 'Metformin', startDateTime: day, endDateTime: later }).slice(1)).toEqual([
    { title: 'Duration', value: '', more: ['Started: 05 Mar 2024', 'Ended: 09 Mar 2024'] },
    { title: 'Dosage Level', value: 'N/A' },
  ]);
  // Index 1 is the duration. An end of today is not over yet, and without a start `more` holds the
  // "Until" text alone.
  const lastDay = rowsOf({ medicineName: 'Metformin', endDateTime: `${today()}T00:00:00.000Z` })[1];
  expect(lastDay).toMatchObject({ value: 'Active', more: [expect.stringMatching(/^Until: /)] });
  // Notes alone are no findings.
  expect(findingsOf({ notes: 'Nothing else' })).toBeUndefined();
});
