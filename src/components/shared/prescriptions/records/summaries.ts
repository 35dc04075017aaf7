import dayjs from 'dayjs';
import type { LabReport, Prescription, Stay } from './types';

type Text = string | null | undefined;
const RULE = '---------------';
const line = (name: string, value: Text) => (value ? [`${name}: ${value}`] : []);
const heading = (source: Text, name: Text, uhid: Text, date: unknown) => [
  `${source ?? ''} Report`,
  `Test Name: ${name || '-'}`,
  `UHID: ${uhid || '-'}`,
  `Test Date: ${typeof date === 'string' && date ? date : '-'}`,
];

/** A lab report in words, for a doctor who reads a chat. The hospital's number is that of whom it is about. */
export const summaryOfReport = (report: LabReport, uhid: Text) =>
  [
    ...heading(report.labTestSource, report.labTestName, uhid, report.date),
    ...line('Observation Notes', report.observation),
    ...line('Additional Notes', report.additionalNotes),
    RULE,
    ...(report.labTestResults ?? []).flatMap((one) => {
      if (!one) return [];
      const { parameterName, result, unit } = one;
      if (!parameterName) return [`Summary: ${result ?? ''}`];
      return [parameterName, ...line('Result', result && `${result} ${unit ?? ''}`)];
    }),
  ].join('\n');

export const summaryOfPrescription = (prescription: Prescription, uhid: Text) =>
  [
    ...heading(prescription.source, prescription.prescriptionName, uhid, prescription.date),
    ...line('Additional Notes', prescription.notes),
    RULE,
  ].join('\n');

const dayOf = (date: unknown) => dayjs(date as string).format('DD-MMM-YYYY');

export function summaryOfStay({ dateOfHospitalization, dateOfDischarge, diagnosisNotes }: Stay) {
  const begin = dateOfHospitalization ? `Date of Hospitalization: ${dayOf(dateOfHospitalization)}\n` : '';
  const end = dateOfDischarge ? `Date of Discharge: ${dayOf(dateOfDischarge)}\n` : '';
  return `${begin}${end}${diagnosisNotes ? `Diagnosis Notes: ${diagnosisNotes}` : ''}`;
}
