/*
 * Derives the shapes of consultations, medicine orders, lab reports, prescriptions and hospital
 * stays from the results of the GraphQL documents that fetch them. When a document selects other
 * fields, these types change with it, and code that reads a dropped field no longer compiles.
 */
import type { GET_PAST_CONSULTS_PRESCRIPTIONS_BY_MOBILE } from '@/graphql/documents/consultations/appointments';
import type {
  GET_MEDICAL_LUMYX_RECORD_V3,
  GET_PRESCRIPTIONS_BY_MOBILE_NUMBER,
} from '@/graphql/documents/records/reading';
import type { ResultOf } from '@/graphql/graphql';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';

/** What somebody chose to attach elsewhere. */
export type ChosenRecord = EPrescription & {
  fileName?: string;
  /** The record in words. */
  message?: string;
  healthRecord?: true;
};

/**
 * Takes null and undefined off the list, then off its elements: a nullable array of "Stay or null"
 * gives plain Stay. Anything that is not an array gives never.
 */
type Item<List> = NonNullable<NonNullable<List> extends readonly (infer One)[] ? One : never>;

export type PastOfPerson = Item<
  ResultOf<
    typeof GET_PAST_CONSULTS_PRESCRIPTIONS_BY_MOBILE
  >['getLinkedProfilesPastConsultsAndPrescriptionsByMobile']
>;
export type Consult = Item<PastOfPerson['consults']>;
export type MedicineOrder = Item<PastOfPerson['medicineOrders']>;

export type RecordsOfPerson = Item<
  ResultOf<typeof GET_PRESCRIPTIONS_BY_MOBILE_NUMBER>['getPrescriptionsByMobileNumber']
>;
export type LabReport = Item<NonNullable<RecordsOfPerson['test_report']>['response']>;
export type Prescription = Item<NonNullable<RecordsOfPerson['prescription']>['response']>;

type AllRecords = NonNullable<
  ResultOf<typeof GET_MEDICAL_LUMYX_RECORD_V3>['getPatientLumyxMedicalRecords_V3']
>;
export type Stay = Item<NonNullable<AllRecords['hospitalizations']>['response']>;
