/*
 * Runs patientFor over a family of four profiles, in which two people each have a second, linked
 * id, and checks whose profile comes back.
 */
import type { Patient } from './appCommonValues';
import { patientFor } from './choosePatient';

test.each([
  ['nobody named', undefined, 'asha'],
  ['the selected patient', 'asha', 'asha'],
  ['an id linked with that of the selected patient', 'asha again', 'asha'],
  ['a relative', 'rohan', 'rohan'],
  ['an id linked with that of a relative', 'rohan again', 'rohan'],
  ['a profile that is gone', 'kamala', 'asha'],
])('a prescription is ordered by for its owner: %s', (_, patientId, expected) => {
  // 'rohan again' gets the primaryPatientId 'rohan'; 'rohan' points to itself.
  const family = ['asha', 'asha again', 'rohan', 'rohan again'].map((id) => ({
    id,
    primaryPatientId: id.replace(' again', ''),
  })) as Patient[];
  expect(patientFor(family, family[0]!, patientId).id).toBe(expected);
});
