/*
 * Pins down the rules for health records: under which profile one is saved, what its menu offers,
 * how new ones are counted, whose upload it is and how its day reads. Most cases are tables of
 * inputs with the expected answer. The day labels run inside `inTimeZones` with a fixed clock,
 * because "Today" depends on both.
 */
import { inTimeZones, setClock } from '../../../jest/timeZones';
import * as records from './healthRecords';

/**
 * Each id is named after the part it plays in the call, so the expected `patientDupId` shows which
 * argument was chosen.
 */
const [picked, owner, shown, first] = ['picked', 'owner', 'shown', 'first'];
// The columns after the title are the edited document, whether all profiles show, the owner's
// UHID, the picked id and name, then the two expected fields. In the first row the document has no
// known owner, so the picked profile takes it and `isUserBool` is true; the same pick for a new
// record gives false.
test.each([
  ['an edited record of nobody known, profile picked', 'doc', true, '', picked, 'Asha', true, picked],
  ['an edited record of nobody known', 'doc', true, '', '', 'ALL', true, first],
  ['an edited record with an owner', 'doc', true, 'uhid', picked, 'Asha', false, owner],
  ['an edited record of the profile on screen', 'doc', false, 'uhid', picked, 'Asha', false, shown],
  ['a new record, profile picked', '', true, '', picked, 'Asha', false, picked],
  ['a new record for all', '', true, '', '', 'ALL', true, first],
  ['a new record of the profile on screen', '', false, '', picked, 'Asha', false, shown],
])('%s', (_case, document, fromAll, uhid, pickedId, name, isUserBool, patientDupId) => {
  expect(
    records.allProfileRecordForSelection(
      pickedId,
      name,
      uhid,
      owner,
      'record',
      shown,
      fromAll,
      first,
      document,
    ),
  ).toEqual({ isUserBool, patientDupId });
});

test('an edited record with an owner is not saved for all', () => {
  const save = (pickedId: string) =>
    records.allProfileRecordForSelection(pickedId, 'ALL', 'uhid', owner, '', shown, true, first, 'doc');
  // With "ALL" picked and the owner known there is no profile to save under: null without a picked
  // id, an empty object with one.
  expect([save(''), save(picked)]).toEqual([null, {}]);
});

test('records', () => {
  expect(records.editDeleteData('MEDICALBILL')).toEqual([
    { key: 'Edit Details', value: 'Edit Details' },
    { key: 'Delete Bill', value: 'Delete Bill' },
  ]);
  expect(records.editDeleteData('CONSULTATION')).toEqual([]);
  // The null counter adds 0, so 2 + 1 + 0 gives 3.
  expect(records.getPhrNotificationAllCount({ Bill: 2, Insurance: 1, Allergy: null })).toBe(3);
  expect(records.getPhrNotificationAllCount()).toBe(0);
  expect(records.getUsageKey('Family History')).toBe('healthConditions-usage');
  expect(records.getUsageKey('Other')).toBeUndefined();
});

// The two "Consultation" names count as the patient's own in the first and third column but not as
// a site name, which is why the fifth row returns its text unchanged.
test.each([
  ['self', '', '', 'Self upload'],
  ['hubself', '', '', 'Self upload'],
  ['Lab', 'Velorahubself', '', 'Self upload'],
  ['Lab', '', 'VelorahubselfConsultation', 'Self upload'],
  ['', 'VelorahubselfConsultation', '', 'VelorahubselfConsultation'],
  ['', '', 'City Lab', 'City Lab'],
  [null, undefined, undefined, ''],
])('a record from %s, %s, %s came from "%s"', (source, site, second, expected) => {
  expect(records.getSourceName(source, site, second)).toBe(expected);
});

inTimeZones(() => {
  beforeEach(() => setClock('2024-06-14T10:00:00'));
  afterEach(() => jest.useRealTimers());

  // The clock stands at 14 June 2024. 18:31 UTC on the 13th is 00:01 on the 14th at an offset of
  // five and a half hours, and 18:29 is still 23:59 on the 13th. The same day a year earlier is
  // not "Today", as the year counts too.
  test.each([
    // A minute after midnight at the network, and one before.
    ['2024-06-13T18:31:00.000Z', 'Today'],
    ['2024-06-13T18:29:00.000Z', 'Yesterday'],
    ['2023-06-14', '14 Jun'],
    ['soon', 'Invalid date'],
    ['', 'Invalid date'],
  ])('a record of %s reads "%s"', (stored, expected) => {
    expect(records.getPrescriptionDate(stored)).toBe(expected);
  });
});
