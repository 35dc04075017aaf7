/*
 * Turns health records into plain text, one fact to a line. Reports and prescriptions open with
 * the same four heading lines, followed by whatever notes they have and a rule; a report then
 * lists its results below the rule. A hospital stay has no heading and consists of its dates and
 * diagnosis notes alone.
 */
import { type Instant, dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import type { LabReport, Prescription, Stay } from './types';

type Text = string | null | undefined;
const RULE = '---------------';
/**
 * Returns a list of one or none, so that spreading it into a summary leaves no blank line for an
 * empty value.
 */
const line = (name: string, value: Text) => (value ? [`${name}: ${value}`] : []);
const dayOf = (date: unknown) => dateFormatterDDMM(storedDayRead(date as Instant), 'DD-MMM-YYYY');
type Owner = { uhid?: Text } | undefined;

/**
 * These four lines stand even when data is missing: a dash takes the place of an absent name, UHID
 * or date, and a date that is not a string counts as absent.
 */
const heading = (source: Text, name: Text, owner: Owner, date: unknown) => [
  `${source ?? ''} Report`,
  `Test Name: ${name || '-'}`,
  `UHID: ${owner?.uhid || '-'}`,
  `Test Date: ${typeof date === 'string' && date ? date : '-'}`,
];

/** A lab report in words, for a doctor who reads a chat: of a relative perhaps, so that it names its owner. */
export const summaryOfReport = (report: LabReport, owner: Owner) =>
  [
    ...heading(report.labTestSource, report.labTestName, owner, report.date),
    ...line('Observation Notes', report.observation),
    ...line('Additional Notes', report.additionalNotes),
    RULE,
    ...(report.labTestResults ?? []).flatMap((one) => {
      if (!one) return [];
      const { parameterName, result, unit } = one;
      // A result without a parameter name is free text and has no unit after it.
      if (!parameterName) return [`Summary: ${result ?? ''}`];
      // The result "5" with the unit "mg" gives "Result: 5 mg"; the check before the template
      // keeps a missing result from being printed as "undefined mg".
      return [parameterName, ...line('Result', result && `${result} ${unit ?? ''}`)];
    }),
  ].join('\n');

export const summaryOfPrescription = (prescription: Prescription, owner: Owner) =>
  [
    ...heading(prescription.source, prescription.prescriptionName, owner, prescription.date),
    ...line('Additional Notes', prescription.notes),
    RULE,
  ].join('\n');

export function summaryOfStay(stay: Stay) {
  const { dateOfHospitalization, dateOfDischarge, diagnosisNotes } = stay;
  // Each date brings its own line break, so that an absent one leaves no gap.
  const begin = dateOfHospitalization ? `Date of Hospitalization: ${dayOf(dateOfHospitalization)}\n` : '';
  const end = dateOfDischarge ? `Date of Discharge: ${dayOf(dateOfDischarge)}\n` : '';
  return `${begin}${end}${diagnosisNotes ? `Diagnosis Notes: ${diagnosisNotes}` : ''}`;
}
