import type { OrderUnit } from '../shared/units';

export const tabs: readonly { title: string; unit?: OrderUnit }[] = [
  { title: 'All' },
  { title: 'Medicines', unit: 'medicines' },
  { title: 'Appointments', unit: 'doctor_appointments' },
  { title: 'Lab Tests', unit: 'lab_tests' },
];

/** The tab of a line of business, else that of all. */
export const tabOf = (codeKey: string | null | undefined) =>
  tabs.find(({ unit }) => unit && unit === codeKey) ?? tabs[0]!;
