/*
 * Describes what a search can find and how each line of business looks, and cuts raw answers down
 * to the few rows that are shown. lookUp passes its answers through labTestsOf and consultRowsOf,
 * so the hooks and the screen get lists without nulls. The same rows later feed suggestionsIn for
 * the events.
 */
import type { ComponentType } from 'react';
import type { Maybe } from '@/common/maybe';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { DoctorIcon } from '@/components/ui/icons/DoctorIcon';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { TestsIcon } from '@/components/ui/icons/TestsIcon';
import type { getDiagnosticSearchResults } from '@/graphql/calls/labTests';
import type { GET_DOCTOR_LIST } from '@/graphql/documents/consultations/doctors';
import { MedicalRecordType } from '@/graphql/enums/patients';
import type { ResultOf } from '@/graphql/graphql';

type DoctorList = ResultOf<typeof GET_DOCTOR_LIST>['getDoctorList'];
type TestList = Awaited<ReturnType<typeof getDiagnosticSearchResults>>['data']['searchDiagnosticItem'];

export type LabTest = NonNullable<NonNullable<NonNullable<TestList>['data']>[number]>;
export type Speciality = NonNullable<NonNullable<NonNullable<DoctorList>['specialties']>[number]>;
/**
 * Written by hand rather than derived from the query, and consultRowsOf casts the answer to it.
 * The compiler will therefore not notice when the query stops asking for one of these fields.
 */
export type Doctor = {
  id: string;
  displayName?: Maybe<string>;
  name?: Maybe<string>;
  specialtydisplayName?: Maybe<string>;
  symptoms?: Maybe<string>;
  allowBookingRequest?: Maybe<boolean>;
};

/** What the user looks for under each line of business. */
export type Found = {
  MEDICATION: { name: string }[];
  TEST_REPORT: LabTest[];
  CONSULTATION: ({ doctor: Doctor } | { speciality: Speciality })[];
};
export type Vertical = keyof Found;

/**
 * The groups appear in this order. The check for a finished search walks the same list, so a line
 * missing here would neither be shown nor waited for.
 */
export const verticals = [
  MedicalRecordType.MEDICATION,
  MedicalRecordType.TEST_REPORT,
  MedicalRecordType.CONSULTATION,
] as const;

type Look = { title: string; Icon: ComponentType<Partial<IconProps>>; width: number; tint: string };

export const searchVerticals: Record<Vertical, Look> = {
  MEDICATION: { title: 'In Medicines', Icon: MedicineIcon, width: 24, tint: '#EAF6FF' },
  TEST_REPORT: { title: 'In Lab Tests', Icon: TestsIcon, width: 18, tint: '#FEE7DA' },
  CONSULTATION: { title: 'In Consult', Icon: DoctorIcon, width: 18, tint: '#E5FFFD' },
};

const MOST_ROWS = 3;

/**
 * Empty entries go before the cut, so null, a, b, c, d gives a, b, c. No answer at all gives an
 * empty list.
 */
export const labTestsOf = (answer: TestList): LabTest[] =>
  (answer?.data ?? []).filter((test) => test !== null).slice(0, MOST_ROWS);

/**
 * At most three doctors and then one speciality, so four rows at the most. The key, doctor or
 * speciality, is what later code tells the two kinds apart by.
 */
export function consultRowsOf(answer: DoctorList): Found['CONSULTATION'] {
  const doctors = ((answer?.doctors ?? []) as Maybe<Doctor>[]).filter((doctor) => !!doctor);
  const specialities = (answer?.specialties ?? []).filter((speciality) => speciality !== null);
  return [
    ...doctors.slice(0, MOST_ROWS).map((doctor) => ({ doctor })),
    ...specialities.slice(0, 1).map((speciality) => ({ speciality })),
  ];
}

/** What events tell of the doctors and specialities that were offered. */
export const suggestionsIn = (rows: Found['CONSULTATION']) => ({
  'Consult Search Suggestion Doctors': rows
    .map((row) => ('doctor' in row ? (row.doctor.displayName ?? '') : ''))
    .join(),
  'Consult Search Suggestion Specialities': rows
    .flatMap((row) => ('speciality' in row ? [row.speciality.specialtydisplayName ?? ''] : []))
    .join(),
});
