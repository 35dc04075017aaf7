/*
 * Checks how health records are grouped by age and how the sorting functions order them. The
 * grouping tests run inside `inTimeZones` with the clock fixed at 6 November 2024, so each label
 * can be worked out from that day. The sorting tests need no clock; they look at ties, missing
 * dates and ids that are not numbers.
 */
import dayjs from 'dayjs';
import { inTimeZones, setClock } from '../../../jest/timeZones';
import * as records from './recordGroups';

inTimeZones(() => {
  beforeEach(() => setClock('2024-11-06T10:00:00'));
  afterEach(() => jest.useRealTimers());

  // Groups a single item into an empty list, so the first section's key is that item's label.
  const label = (category: string, item: records.RecordItem) =>
    records.initialSortByDays(category, [item], [])[0]?.key;

  // Ages are measured from 23:59 today in whole units. 30 October is 7 full days back and 29
  // October is 8, which moves it to the next label. 27 September is one full month but 40 days
  // back, hence "Past 2 months". A date later this year still counts as recent, while one over a
  // year ahead gives negative years and lands in "Past 12 months".
  test.each([
    ['2024-11-06', 'Past 7 days'],
    ['2024-12-24', 'Past 7 days'],
    // The clocks went back in between in one of the zones.
    ['2024-10-30', 'Past 7 days'],
    ['2024-10-29', 'Past 30 days'],
    ['2024-09-27', 'Past 2 months'],
    ['2024-09-06', 'Past 6 months'],
    ['2024-04-06', 'Past 12 months'],
    ['2023-10-06', 'Past 2 years'],
    ['2021-11-06', 'Past 5 years'],
    ['2018-11-06', 'More than 5 years'],
    ['2026-01-01', 'Past 12 months'],
    [null, 'Past 12 months'],
    ['soon', 'Past 12 months'],
    [undefined, 'Past 7 days'],
  ])('a bill of %s stands under %s', (billDateTime, expected) => {
    expect(label('bills', { data: { billDateTime } })).toBe(expected);
  });

  const lastYear = '2023-10-06T10:00:00.000Z';
  // In the second health condition the start date must win: by its record date, which is today, it
  // would stand under "Past 7 days". The clinical document carries its date as milliseconds in a
  // text.
  test.each([
    ['consults', { data: { mainContent: { date: lastYear } } }],
    ['lab-results', { data: { date: lastYear } }],
    ['hospitalizations', { data: { date: lastYear } }],
    ['insurance', { data: { startDateTime: lastYear } }],
    ['health-conditions', { data: { recordDateTime: lastYear } }],
    ['health-conditions', { data: { startDateTime: lastYear, recordDateTime: '2024-11-06' } }],
    ['immunization', { data: { dateOfImmunization: lastYear } }],
    ['clinicalDocument', { createddate: String(Date.parse(lastYear)) }],
  ])('%s are grouped by their own date', (category, item) => {
    expect(label(category, item)).toBe('Past 2 years');
  });

  test('a document without a date is the oldest; other categories are not dated', () => {
    // A null start date is a date that cannot be read, not a missing field, so it does not count
    // as today's.
    expect(label('health-conditions', { data: { startDateTime: null } })).toBe('Past 12 months');
    // Null turns into the number 0, which is the start of 1970.
    expect(label('clinicalDocument', { createddate: null })).toBe('More than 5 years');
    expect(label('others', { data: { date: lastYear } })).toBe('Past 7 days');
  });

  test('sections stand in the order in which they are first needed', () => {
    // 45 days before the fixed day is one full month and more than 30 days, so the middle item
    // opens a second section. The third item then joins the first section.
    const [two, fortyFive, three] = [2, 45, 3].map((age) => ({
      data: { date: dayjs().subtract(age, 'day').format('YYYY-MM-DD') },
    }));
    expect(records.initialSortByDays('lab-results', [two!, fortyFive!, three!], [])).toEqual([
      { key: 'Past 7 days', data: [two, three] },
      { key: 'Past 2 months', data: [fortyFive] },
    ]);
  });
});

test('records are sorted in place, newest first, the larger id first on one date', () => {
  const given = [
    { data: { id: '9', date: '2024-01-01' } },
    { data: { id: '10', date: '2024-01-01' } },
    { data: { id: '1', bookingDate: '2024-03-01' } },
  ];
  // The same array must come back, as callers may hold on to it. Ids are compared as numbers: as
  // text, "9" would stand before "10".
  expect(records.phrSortByDate(given)).toBe(given);
  expect(given.map(({ data }) => data.id)).toEqual(['1', '10', '9']);

  const consults = [1, 3, 2].map((sequenceId) => ({
    data: { mainContent: { date: '2024-01-01', sequenceId } },
  }));
  records.consultSortByDate(consults);
  expect(consults.map(({ data }) => data.mainContent.sequenceId)).toEqual([3, 2, 1]);

  // The first record has only `date`, which this function does not read. It is therefore placed by
  // its id, 1, after 2, although its date is later.
  const other = [{ data: { id: 1, date: '2024-05-01' } }, { data: { id: 2, sortByDate: '2024-04-01' } }];
  expect(records.phrSortBySortDate(other).map(({ data }) => data.id)).toEqual([2, 1]);
});

test('a record without a date does not upset the order of the others', () => {
  const dated = (id: number, date?: string) => ({ data: { id, date } });
  // The dated records come first as 1, 3. The undated ones are then put in, larger id first, each
  // before the first smaller id: 4 goes before 1, then 2 goes between 4 and 1.
  const given = [dated(3, '2023-01-01'), dated(2), dated(1, '2024-01-01'), dated(4)];
  expect(records.phrSortByDate(given).map(({ data }) => data.id)).toEqual([4, 2, 1, 3]);
});

test('records with dates of another kind stand by their ids, or as they came where those are no numbers', () => {
  // Each record has only `billDateTime`, which this sort ignores although it differs from record
  // to record.
  const ordered = (...ids: string[]) =>
    records
      .phrSortByDate(ids.map((id, at) => ({ data: { id, billDateTime: `202${at}-01-01` } })))
      .map(({ data }) => data.id);
  expect([ordered('2', '10'), ordered('b9', 'a1')]).toEqual([
    ['10', '2'],
    ['b9', 'a1'],
  ]);
});

test('health conditions are sorted by their first date', () => {
  const given = [
    { recordDateTime: '2023-01-01' },
    { date: 'soon' },
    { startDateTime: '2024-01-01', recordDateTime: '2020-01-01' },
  ];
  // The entries are named before the call because the sort rearranges `given` itself. The start
  // date outranks the record date of 2020, and the unreadable date goes last.
  const [old, unreadable, recent] = given;
  expect(records.phrSortWithDate(given)).toEqual([recent, old, unreadable]);
  expect(records.phrSortWithDate(undefined)).toBeUndefined();
});
