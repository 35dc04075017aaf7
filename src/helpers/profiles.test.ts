import dayjs from 'dayjs';
import { storage } from '@/platform/storage';
import * as profiles from './profiles';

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
  expect(profiles.extractPatientDetails(profile)).toEqual({ patientName, genderAgeText, patientSalutation });
});

test('a family', () => {
  const family = [
    { id: '1', firstName: 'Asha', lastName: 'Rao' },
    { id: '2', isConsulted: true },
  ];
  expect(profiles.getPatientNameById(family, '1')).toBe('Asha Rao');
  expect(profiles.getPatientNameById(family, '3')).toBe('');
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

const [picked, owner, shown, first] = ['picked', 'owner', 'shown', 'first'];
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
    profiles.allProfileRecordForSelection(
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
    profiles.allProfileRecordForSelection(pickedId, 'ALL', 'uhid', owner, '', shown, true, first, 'doc');
  expect([save(''), save(picked)]).toEqual([null, {}]);
});

test('records', () => {
  expect(profiles.editDeleteData('MEDICALBILL')).toEqual([
    { key: 'Edit Details', value: 'Edit Details' },
    { key: 'Delete Bill', value: 'Delete Bill' },
  ]);
  expect(profiles.editDeleteData('CONSULTATION')).toEqual([]);
  expect(profiles.getPhrNotificationAllCount({ Bill: 2, Insurance: 1, Allergy: null })).toBe(3);
  expect(profiles.getPhrNotificationAllCount()).toBe(0);
  expect(profiles.getUsageKey('Family History')).toBe('healthConditions-usage');
  expect(profiles.getUsageKey('Other')).toBeUndefined();
});

test.each([
  ['self', '', '', 'Self upload'],
  ['hubself', '', '', 'Self upload'],
  ['Lab', 'Velorahubself', '', 'Self upload'],
  ['Lab', '', 'VelorahubselfConsultation', 'Self upload'],
  ['', 'VelorahubselfConsultation', '', 'VelorahubselfConsultation'],
  ['', '', 'City Lab', 'City Lab'],
  [null, undefined, undefined, ''],
])('a record from %s, %s, %s came from "%s"', (source, site, second, expected) => {
  expect(profiles.getSourceName(source, site, second)).toBe(expected);
});

test('the profile that the user last selected', async () => {
  expect(await profiles.dataSavedUserID('selectedProfileId')).toBeNull();
  await storage.set('selectedProfileId', '"42"');
  expect(await profiles.dataSavedUserID('selectedProfileId')).toBe('42');
  await storage.set('selectedProfileId', '{');
  await expect(profiles.dataSavedUserID('selectedProfileId')).rejects.toThrow('JSON');
});
