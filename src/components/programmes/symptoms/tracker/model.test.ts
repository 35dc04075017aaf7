/*
 * Checks the pure functions that decide whom the tracker offers and which address counts for the
 * samples, using made-up records with little more than the fields that matter here.
 */
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { collectionAddress, hasOthers, patientsToOffer } from './model';

const people = ['A', 'B', 'C', 'D', 'E', 'F', 'G'].map((id) => ({ id, uhid: `${id}.1`, firstName: id }));
const idsOf = (list: readonly { id: string }[]) => list.map(({ id }) => id).join('');

// With F selected the list is F, A, B, C, D; E and G fall beyond the limit. The twin has an id of
// its own but the uhid of A, so it counts as A. M and N have no uhid: two missing ones must not
// count as equal, or M would disappear.
test('five people have a button, the selected one first and nobody twice', () => {
  expect(idsOf(patientsToOffer(people, people[5]))).toBe('FABCD');
  const twin = { ...people[0]!, id: 'X' };
  expect(idsOf(patientsToOffer([people[0]!, twin, people[1]!], people[0]))).toBe('AB');
  const newborns = [{ id: 'M' }, { id: 'N' }];
  expect(idsOf(patientsToOffer(newborns, newborns[1]))).toBe('NM');
  expect(patientsToOffer(people)).toEqual([]);
  expect([6, 7].map((count) => hasOthers(people.slice(0, count)))).toEqual([false, true]);
});

const at = (id: string, latitude: number | null, defaultAddress = false) =>
  ({ id, latitude, defaultAddress }) as SavedAddress;

test.each([
  ['the usual address', [at('1', 17), at('2', 18, true)], '2'],
  ['the first where none is usual', [at('1', 17), at('2', 18)], '1'],
  ['none where the usual one is not on the map', [at('1', 17), at('2', null, true)], undefined],
  ['none without addresses', [], undefined],
])('samples are collected at %s', (_, addresses, id) => {
  expect(collectionAddress(addresses)?.id).toBe(id);
});
