/*
 * Runs the pure helpers of the search model over small tables of inputs and expected results.
 * Nothing is drawn and no service is called: the lists are built here with no more than the fields
 * a helper reads. The later rows of a table mostly stand on either side of a limit, so a changed
 * number in the model shows up as one named row.
 */
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { byName, capitalised, differentDoctors, doctorRows, trackerPlaces, type Found } from './model';

// A comma is rewritten just when a small letter follows it, so 'fever,Cough' and 'fever,3 days'
// keep their missing space.
test.each([
  ['fever,cough,  cold', 'Fever, Cough, Cold'],
  ['fever,Cough', 'Fever,Cough'],
  ['fever,3 days', 'Fever,3 days'],
  [null, ''],
])('symptoms %p read as %p', (symptoms, text) => expect(capitalised(symptoms)).toBe(text));

/**
 * Fills the lists by count alone. Procedures stay empty, so symptoms serve as the second group
 * beside the doctors.
 */
const found = (doctors: number, specialities: number, symptoms = 0): Found => ({
  doctors: Array.from({ length: doctors }, (_, at): DoctorRecord => ({ id: String(at) })),
  specialities: Array.from({ length: specialities }, (_, at) => ({ id: String(at) })),
  procedures: [],
  symptoms: Array.from({ length: symptoms }, () => ({})),
});

// With one other group the limit is 6, so 6 doctors leave nothing to show and 7 do.
test.each([
  ['alone', found(9, 0), false, { count: 9, hasMore: false }],
  ['beside one group, few', found(6, 1), false, { count: 6, hasMore: false }],
  ['beside one group, many', found(7, 1), false, { count: 6, hasMore: true }],
  ['beside two groups', found(3, 1, 1), false, { count: 2, hasMore: true }],
  ['beside two groups, all asked for', found(3, 1, 1), true, { count: 3, hasMore: false }],
])('doctors %s', (_, results, showsAll, rows) => expect(doctorRows(results, showsAll)).toMatchObject(rows));

test.each([
  [{ doctors: 3, searches: 3, specialities: 9 }, ['doctors', 'searches']],
  [{ doctors: 3, searches: 4, specialities: 9 }, ['doctors']],
  [{ doctors: 2, searches: 4, specialities: 9 }, ['searches']],
  [{ doctors: 2, searches: 0, specialities: 4 }, ['specialities']],
])('with %p the symptom checker stands among %p', (lists, places) => {
  // Object.entries keeps the order in which trackerPlaces writes its keys, so the expected places
  // must be listed in that order too.
  const shown = Object.entries(trackerPlaces({ ...lists, isSearchesListKnown: true }));
  expect(shown.filter(([, isShown]) => isShown).map(([place]) => place)).toEqual(places);
});

test('specialities are in the order of their names, doctors known once', () => {
  const names = ['ENT', 'eye', 'Cardiology'].map((name) => ({ id: name, name }));
  // 'ENT' comes before 'eye' because a capital E has a lower character code than a small e.
  expect(names.toSorted(byName).map(({ name }) => name)).toEqual(['Cardiology', 'ENT', 'eye']);
  expect(differentDoctors(['a', 'b', 'a'].map((id) => ({ id })))).toEqual([{ id: 'a' }, { id: 'b' }]);
});
