import { storage } from '@/platform/storage';
import { reported } from '../../jest/reported';
import { addUxCamUserProperty, configureInitialUxCamProperty, tagScreenForUxCam } from './sessionRecording';

const answer = (list: string, patient: object) => ({
  currentPatient: JSON.stringify({ data: { [list]: { patients: [patient] } } }),
});
const asha = { id: 'p1', firstName: 'Asha', lastName: 'Rao' };

test.each([
  [
    'a member',
    { isOrvanaMember: 'yes', ...answer('getPatientByMobileNumber', asha) },
    [{ 'Orvana Member': 'yes' }, { PatientId: 'p1' }, { id: 'Asha Rao' }],
  ],
  [
    'somebody without a last name',
    answer('getPatientByMobileNumber', { ...asha, lastName: null }),
    [{ 'Orvana Member': 'no' }, { PatientId: 'p1' }],
  ],
  ['profiles of a registration', answer('getCurrentPatients', asha), [{ 'Orvana Member': 'no' }]],
])('says whose recording it is: %s', async (_who, stored, expected) => {
  await storage.removeMany(await storage.allKeys());
  for (const [key, value] of Object.entries(stored)) await storage.set(key, value);
  const events = await reported('9100000421', configureInitialUxCamProperty, expected.length);
  expect(events.map(({ data }) => data)).toEqual(expected);
});

test('leaves out only what is not there', async () => {
  const events = await reported(
    '9100000422',
    () => {
      tagScreenForUxCam('');
      addUxCamUserProperty('a', undefined);
      addUxCamUserProperty('b', null);
      addUxCamUserProperty('c', false);
      addUxCamUserProperty('d', 0);
    },
    2,
  );
  expect(events.map(({ data }) => data)).toEqual([{ c: false }, { d: 0 }]);
});
