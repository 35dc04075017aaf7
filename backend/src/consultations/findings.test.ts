/*
 * Checks how age, speciality and the patient's own words decide what is found and prescribed, and
 * that the catalogue knows each product named for a complaint. The two helpers build a patient of
 * a given age and turn prescribed product keys into names.
 */
import { findingsFor } from './findings';
import { complaintRows } from '../../demo/complaints';
import { newPerson } from '../core/accounts';
import { rowsOf } from '../core/tables';
import { productOf } from '../pharmacy/catalogue';

/**
 * The extra tenth of a year, about 36 days, puts the birthday safely in the past, so that leap
 * days cannot make the patient a year younger.
 */
const bornYearsAgo = (years: number) =>
  newPerson('9800090007', {
    dateOfBirth: new Date(Date.now() - (years + 0.1) * 365.25 * 86_400_000).toLocaleDateString('en-CA'),
  });

const medicines = (years: number, speciality?: string) =>
  findingsFor(bornYearsAgo(years), speciality).medicines.map(({ product }) => productOf(product)?.name);

test('a child is prescribed nothing meant for grown-ups, whatever the doctor', () => {
  for (const speciality of [undefined, 'Paediatrics', 'Cardiology', 'ENT']) {
    expect(medicines(6, speciality)).toEqual(['Velora Life ORS Powder Orange, 5 sachets']);
    expect(findingsFor(bornYearsAgo(6), speciality).tests).toEqual([]);
  }
  expect(medicines(38)).toContain("Velora Paracetamol 650 mg Tablet 15's");
});

test('what the patient has told decides, where it names a complaint', () => {
  const heard = (told: string, years = 38, speciality = 'General Physician') => {
    const { symptoms = [], medicines: lines } = findingsFor(bornYearsAgo(years), speciality, told);
    return [
      symptoms.map(({ symptom }) => symptom),
      lines.map(({ product }) => productOf(product)?.substance),
    ];
  };
  expect(heard('My head aches and I have a dry cough. Since 3 days. No fever')).toEqual([
    ['Cough', 'Headache'],
    ['Dextromethorphan', 'Paracetamol'],
  ]);
  expect(heard("I don't have a fever or sore throat, only a cold")[0]).toEqual(['Cold']);
  // The complaint is still recorded for a child; only the medicine is left out.
  expect(heard('He coughs a lot', 6)).toEqual([['Cough'], []]);
  expect(heard('Thank you')).toEqual(heard(''));
  // This speciality prescribes no medicines, so findingsFor ignores what was told.
  expect(heard('I have a headache', 38, 'Psychology')).toEqual([[], []]);
});

test('the pharmacy sells what is prescribed for each complaint', () => {
  const keys = rowsOf(complaintRows).flatMap(([, , , , product]) => product || []);
  expect(keys.filter((key) => !productOf(key))).toEqual([]);
});
