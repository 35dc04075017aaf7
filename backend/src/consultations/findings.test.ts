import { findingsFor } from './findings';
import { newPerson } from '../core/accounts';
import { productOf } from '../pharmacy/catalogue';

const bornYearsAgo = (years: number) =>
  newPerson('9800000000', {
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
