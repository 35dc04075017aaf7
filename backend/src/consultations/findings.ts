import {
  everydayFindings,
  findingsBySpeciality,
  findingsInChildren,
  type Findings,
} from '../../demo/prescriptions.ts';
import { ageOf, type Person } from '../core/accounts.ts';
import { heardFrom } from './complaints.ts';

/**
 * What a doctor finds and prescribes, by what the patient has told where that says something: to children nothing whose
 * dose is meant for grown-ups.
 */
export function findingsFor(patient: Person, speciality = '', told = ''): Findings {
  const age = ageOf(patient) ?? Infinity;
  const findings = findingsBySpeciality[speciality] ?? everydayFindings;
  const usual = age < findings.fromAge ? findingsInChildren : findings;
  // Some only talk with their patients.
  const heard = findings.medicines.length ? heardFrom(told, age) : undefined;
  return heard ? { ...heard, fromAge: 0, followUpAfterInDays: usual.followUpAfterInDays } : usual;
}
