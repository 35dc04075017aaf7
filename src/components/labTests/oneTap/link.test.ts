/*
 * Checks how the text of a link becomes lists of tests for each member of a family, including
 * gaps, unknown patients and children, without rendering anything.
 */
import dayjs from 'dayjs';
import { itemIdsOf, patientsIn, readLink } from './link';

/**
 * Ages are counted back from today, so the child of eight stays a child whenever this runs.
 */
const born = (years: number) => dayjs().subtract(years, 'year').format('YYYY-MM-DD');
const family = [
  { id: 'asha', uhid: 'U1', dateOfBirth: born(38) },
  { id: 'rohan', uhid: 'U2', dateOfBirth: born(40) },
  { id: 'ishaan', uhid: 'U3', dateOfBirth: born(8) },
];
const testsByPatient = (link: string) =>
  patientsIn(readLink(link), family).map(({ profile, itemIds }) => `${profile.id}: ${itemIds.join(' ')}`);

// Gaps keep their place. In the sixth row the lists become `[[101],null,[102,null]]`: U1 stands
// second and gets nothing, U2 stands third and gets 102.
test.each([
  ['patientId=[U2,U1]&itemIds=[[101],[102,103]]', ['rohan: 101', 'asha: 102 103']],
  ['patientId=U9,U1::itemIds=[["101"],["102"]]', ['asha: 102']],
  ['patientId=U1&itemIds=[[101,undefined,102,null]]&addressId=7', ['asha: 101 102']],
  ['patientId=U3,U1&itemIds=[[101,2446],[101]]', ['ishaan: 2446', 'asha: 101']],
  ['patientId=U3&itemIds=[[101]]', []],
  ['patientId=[null,U1,U2]&itemIds=[[101],undefined,[102,]]', ['rohan: 102']],
  ["patientId=,U1,U2&itemIds=[,[''],[103]]", ['rohan: 103']],
])('each patient of %s gets their own tests', (link, expected) => {
  expect(testsByPatient(link)).toEqual(expected);
});

// The bare 101 is neither a list nor a gap, so no place tells its owner.
test('a list that does not say whose tests it has is not guessed at', () => {
  expect(() => testsByPatient("patientId=U1&itemIds=['',101,undefined,null]")).toThrow('whose tests');
});

test('reads what else a link fixes', () => {
  const link = readLink('itemIds=[[5,6],[5]]::slotDate=04-01-2027::slotTime=08:30::ctaEvent=1700000000000');
  expect(link).toMatchObject({
    slotDate: '04-01-2027',
    slotTime: '08:30',
    issuedAt: 1_700_000_000_000,
    uhids: [],
  });
  expect(itemIdsOf(link)).toEqual([5, 6]);
  expect(readLink('patientId=U1').itemLists).toBeUndefined();
});
