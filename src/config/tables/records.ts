/**
 * Gives the labels for editing and deleting health records, and finds by the kind of a record its
 * way of deletion and the name for counting its use. The two lookups have different keys:
 * `deleteOptions` goes by `TEST_REPORT`, `usageKeys` by `Test Report`, so a key of one finds
 * nothing in the other. Both give `undefined` for a kind they lack. Allergies, medication,
 * restrictions, family history and medical conditions share one usage name and are not told apart
 * there.
 */
export const EDIT_DELETE_TYPE = {
  EDIT: 'Edit Details',
  DELETE: 'Delete Data',
  DELETE_PRESCRIPTION: 'Delete Prescription',
  DELETE_TEST_REPORT: 'Delete Test Report',
  DELETE_DISCHARGE_SUMMARY: 'Delete Discharge Summary',
  DELETE_HEALTH_CONDITION: 'Delete Health Condition',
  DELETE_BILL: 'Delete Bill',
  DELETE_INSURANCE: 'Delete Insurance',
  DELETE_VACCINATION: 'Delete Vaccination',
} as const;

/**
 * The label doubles as the key, so rewording it in `EDIT_DELETE_TYPE` also changes the key.
 */
export const ConsultRxEditDeleteArray = [
  { key: EDIT_DELETE_TYPE.EDIT, title: EDIT_DELETE_TYPE.EDIT },
  { key: EDIT_DELETE_TYPE.DELETE, title: EDIT_DELETE_TYPE.DELETE },
];

/** The way to delete a record, by its type. */
export const deleteOptions: Record<string, string | undefined> = {
  PRESCRIPTION: EDIT_DELETE_TYPE.DELETE_PRESCRIPTION,
  TEST_REPORT: EDIT_DELETE_TYPE.DELETE_TEST_REPORT,
  HOSPITALIZATION: EDIT_DELETE_TYPE.DELETE_DISCHARGE_SUMMARY,
  ALLERGY: EDIT_DELETE_TYPE.DELETE_HEALTH_CONDITION,
  IMMUNIZATION: EDIT_DELETE_TYPE.DELETE_VACCINATION,
  MEDICALBILL: EDIT_DELETE_TYPE.DELETE_BILL,
  MEDICALINSURANCE: EDIT_DELETE_TYPE.DELETE_INSURANCE,
};

/** Under which name the use of a kind of record is counted. */
export const usageKeys: Record<string, string | undefined> = {
  'Doctor Consults': 'consults-usage',
  'Test Report': 'testReports-usage',
  Hospitalization: 'hospitalizations-usage',
  Allergy: 'healthConditions-usage',
  Medication: 'healthConditions-usage',
  Restriction: 'healthConditions-usage',
  'Family History': 'healthConditions-usage',
  MedicalCondition: 'healthConditions-usage',
  Bill: 'bills-usage',
  Insurance: 'insurance-usage',
};

/** Headings in the list of health conditions. */
export const HEALTH_CONDITIONS_TITLE = {
  ALLERGY: 'ALLERGIES DETAIL',
  MEDICATION: 'MEDICATION',
  HEALTH_RESTRICTION: 'RESTRICTION',
  MEDICAL_CONDITION: 'MEDICAL CONDITION',
  FAMILY_HISTORY: 'FAMILY HISTORY',
} as const;
