/*
 * Checks how a record is matched to a member of the family, which hospital IDs belong together,
 * whom a request names and what events tell. The cases share two profiles and two Whose values
 * that differ only in isAll.
 */
import { aboutOwner, idsOf, ownerOf, whomToAskFor, type Whose } from './whose';

const asha = { id: 'a', uhid: 'UH1', gender: 'FEMALE', dateOfBirth: '1985-04-12' } as const;
/**
 * Has no dateOfBirth, which the events test below needs to get an empty age.
 */
const ravi = { id: 'r', uhid: 'UH2', gender: 'MALE' } as const;
/**
 * No profile is set here, so among all there is no picked person to describe, and the gender comes
 * out undefined in the last test.
 */
const one: Whose = { chosen: ravi, family: [asha, ravi], mobileNumber: '+919800090002', isAll: false };
const all: Whose = { ...one, isAll: true };

// A known UHID wins over the chosen profile: 'UH1' gives 'a' although the chosen one is 'r'. With
// null the chosen profile is taken, and the unknown 'UH9' among all falls back to the first of the
// family, 'a'.
test.each([
  ['of a relative', one, 'UH1', 'a'],
  ['without hospital ID', one, null, 'r'],
  ['of nobody known, among all', all, 'UH9', 'a'],
  ['of a relative, among all', all, 'UH2', 'r'],
])('the owner of a record %s', (_, whose, uhid, id) => {
  expect(ownerOf(whose, { uhid })?.id).toBe(id);
});

// In the copied family both profiles have the primary 'UH1', so asking for 'UH2' gives both IDs.
// Without primaryUhid just the ID itself comes back, and null becomes a list with one empty
// string.
test('linked hospital ids are one person’s', () => {
  const family = [asha, ravi].map((profile) => ({ ...profile, primaryUhid: 'UH1' }));
  expect([idsOf({ ...one, family }, 'UH2'), idsOf(one, 'UH2'), idsOf(one, null)]).toEqual([
    ['UH1', 'UH2'],
    ['UH2'],
    [''],
  ]);
});

test('the whole family is asked for by its first profile', () => {
  expect([one, all].map((whose) => whomToAskFor(whose).patientId)).toEqual(['r', 'a']);
});

// The UHID comes from the record, but gender and birth date from the chosen person, so one event
// can mix two people: here 'UH2' stands beside the details of the profile with 'UH1'.
test('events name the owner of the record, and describe the person whose records show', () => {
  const whose = { ...one, chosen: asha };
  expect(aboutOwner(whose, { uhid: 'UH2' }, 'Bills')).toEqual({
    'Nav src': 'Bills',
    'Patient UHID': 'UH2',
    'Patient gender': 'FEMALE',
    'Patient age': '12-04-1985',
    all: false,
  });
  // Without a UHID on the record, that of the chosen profile fills in.
  expect(aboutOwner(one, {}, 'Bills')).toMatchObject({ 'Patient UHID': 'UH2', 'Patient age': '' });
  expect(aboutOwner(all, { uhid: 'UH1' }, 'Bills')).toMatchObject({
    'Patient UHID': 'UH1',
    'Patient gender': undefined,
  });
});
