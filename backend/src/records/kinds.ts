/** The kinds of records: where they stand in an answer, what their list of files is called, and how new ones are counted. */
export const kinds = {
  TEST_REPORT: { group: 'labResults', files: 'testResultFiles', counter: 'LabTest' },
  PRESCRIPTION: { group: 'prescriptions', files: 'prescriptionFiles', counter: 'Prescription' },
  HEALTHCHECK: { group: 'healthChecks', files: 'healthCheckFiles', counter: 'HealthCheck' },
  HOSPITALIZATION: { group: 'hospitalizations', files: 'hospitalizationFiles', counter: 'Hospitalization' },
  MEDICALBILL: { group: 'medicalBills', files: 'billFiles', counter: 'Bill' },
  MEDICALINSURANCE: { group: 'medicalInsurances', files: 'insuranceFiles', counter: 'Insurance' },
  MEDICALCONDITION: { group: 'medicalConditions', files: 'medicationFiles', counter: 'MedicalCondition' },
  MEDICATION: { group: 'medications', files: null, counter: 'Medication' },
  HEALTHRESTRICTION: { group: 'healthRestrictions', files: null, counter: 'Restriction' },
  ALLERGY: { group: 'allergies', files: 'attachmentList', counter: 'Allergy' },
  FAMILY_HISTORY: { group: 'familyHistory', files: 'familyHistoryFiles', counter: null },
  IMMUNIZATION: { group: 'immunizations', files: 'immunizationFiles', counter: null },
} as const;

/**
 * Follows the keys of `kinds`, so a new row there becomes a valid kind without a second list. A
 * null `files` leaves the list of files out of an answer, and a null `counter` leaves the kind out
 * of the notification counts.
 */
export type Kind = keyof typeof kinds;
/**
 * Object.keys is typed as plain strings, hence the cast. Answers and counts built from this list
 * follow the order of the rows above.
 */
export const allKinds = Object.keys(kinds) as Kind[];
