/*
 * Pins the exact wording of a shared recommendation, what is left of it when data about the doctor
 * is missing, and how the ways to consult are read.
 */
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { locationOf, offeredModes, recommendation } from './model';

const doctor: DoctorRecord = {
  id: 'D',
  displayName: 'Dr. Asha Rao',
  specialtydisplayName: 'Cardiologist',
  gender: 'FEMALE',
  doctorfacility: 'Velora, Pune',
  doctorHospital: [{ facility: { city: 'Delhi' } }],
};

test('recommends a doctor in words', () => {
  expect(recommendation({ doctor })).toBe(
    'Dr. Asha Rao from Velora, Pune is one of the top CARDIOLOGIST doctors in the country. \n\n' +
      'I strongly recommend her for any relevant health issues!\n\n' +
      'You can easily consult with Dr. Asha Rao online over Velorahub App and Website.',
  );
  // Missing values become empty text rather than "null", while the spaces around them stay.
  const unknown = recommendation({ doctor: { ...doctor, gender: null, doctorfacility: null } });
  expect(unknown).toContain('Dr. Asha Rao  is one');
  expect(unknown).toContain('recommend  for');
  // A profile takes the hospital's place instead of `doctorfacility`; this one has a city but no
  // name, so no comma precedes "Delhi".
  expect(locationOf({ doctor, isProfile: true })).toBe('Delhi');
});

test('a list and a single value tell the ways to consult', () => {
  expect(offeredModes('BOTH')).toEqual({ isOnline: true, isPhysical: true });
  expect(offeredModes(['PHYSICAL'])).toEqual({ isOnline: false, isPhysical: true });
  expect(offeredModes()).toEqual({ isOnline: false, isPhysical: false });
});
