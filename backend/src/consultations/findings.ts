import { everydayFindings, findingsBySpeciality, findingsInChildren } from '../../demo/prescriptions.ts';
import { ageOf, type Person } from '../core/accounts.ts';

/** What a doctor finds and prescribes: to children nothing whose dose is meant for grown-ups. */
export function findingsFor(patient: Person, speciality = '') {
  const findings = findingsBySpeciality[speciality] ?? everydayFindings;
  return (ageOf(patient) ?? Infinity) < findings.fromAge ? findingsInChildren : findings;
}
