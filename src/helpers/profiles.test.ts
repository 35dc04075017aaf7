/*
 * Checks how a profile is put into words, how a family list is searched and classed, and how a
 * stored value is read back. The storage test depends on its order: it reads the key before
 * anything is set, then after a readable value, then after a broken one.
 */
import dayjs from 'dayjs';
import { storage } from '@/platform/storage';
import * as profiles from './profiles';

/**
 * Counted back from today, so the expected ages stay right whenever the tests run.
 */
const bornYearsAgo = (years: number) => dayjs().subtract(years, 'year').format('YYYY-MM-DD');

test.each([
  [
    { firstName: 'Ravi', lastName: 'Rao', gender: 'MALE', dateOfBirth: bornYearsAgo(34) },
    'Ravi Rao',
    'Male, 34',
    'Mr.',
  ],
  [{ firstName: 'Asha', gender: 'FEMALE', dateOfBirth: bornYearsAgo(0) }, 'Asha ', 'Female, 0', 'Ms.'],
  [{ lastName: 'Rao', gender: 'OTHER' }, ' Rao', 'Other, ', ''],
  [{ gender: 'MALE', dateOfBirth: '31/12/1990' }, ' ', 'Male, ', 'Mr.'],
  [undefined, ' ', ', ', ''],
])('%j is shown', (profile, patientName, genderAgeText, patientSalutation) => {
  // The space between the names stays even when one or both are missing. A birth date that cannot
  // be read leaves the age empty.
  expect(profiles.extractPatientDetails(profile)).toEqual({ patientName, genderAgeText, patientSalutation });
});

test('a family', () => {
  const family = [
    { id: '1', firstName: 'Asha', lastName: 'Rao' },
    { id: '2', isConsulted: true },
  ];
  expect(profiles.getPatientNameById(family, '1')).toBe('Asha Rao');
  expect(profiles.getPatientNameById(family, '3')).toBe('');
  // The text "true" does not count as consulted.
  expect([family, [], null, [{ isConsulted: 'true' }]].map(profiles.getUserType)).toEqual([
    'Repeat',
    'New',
    'New',
    'New',
  ]);

  const relations = profiles.getRelations();
  expect(relations).toHaveLength(15);
  expect([relations[0], relations[1], relations.at(-1)]).toEqual([
    { key: 'ME', title: 'Self' },
    { key: 'BROTHER', title: 'Brother' },
    { key: 'OTHER', title: 'Other' },
  ]);
  expect(profiles.getRelations('Me')[0]?.title).toBe('Me');
});

test('the profile that the user last selected', async () => {
  expect(await profiles.dataSavedUserID('selectedProfileId')).toBeNull();
  await storage.set('selectedProfileId', '"42"');
  expect(await profiles.dataSavedUserID('selectedProfileId')).toBe('42');
  await storage.set('selectedProfileId', '{');
  await expect(profiles.dataSavedUserID('selectedProfileId')).rejects.toThrow('JSON');
});
