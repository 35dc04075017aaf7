/*
 * Describes how the input of each listed mutation becomes the fields of a health record. An entry
 * names the argument that holds the input, the kind of record and the input field with its date,
 * and its function picks and renames the fields. Input that a function does not name is dropped,
 * and dates go through dayIn, which throws on one that it cannot read. clinicalDocuments.ts looks
 * entries up by kind and takes the first match, so a kind should stand here once.
 */
import { dayIn } from './dates.ts';
import type { Kind } from './kinds.ts';

/**
 * Nothing checks these values; apart from dates, they are passed on as they were sent.
 */
type Input = Record<string, unknown>;

/** How the mutation of each form fills the fields of a record. */
export type Form = {
  argument: string;
  kind: Kind;
  /** The list of new files, where it is not called as in the record. */
  files?: string;
  /** The date by which the record is put in order. */
  date: string;
  /**
   * Takes the input without its wrapping argument. A field that was not sent comes out as
   * undefined.
   */
  fields: (input: Input) => Record<string, unknown>;
};

/**
 * Each day is kept under two names with one value: 2024-12-31 becomes 2024-12-31T00:00:00.000Z in
 * startDate and startDateTime, and an endDate of null stays null in both.
 */
const fromTo = ({ startDate, endDate }: Input) => ({
  startDate: dayIn(startDate),
  startDateTime: dayIn(startDate),
  endDate: dayIn(endDate),
  endDateTime: dayIn(endDate),
});

export const forms: Record<string, Form> = {
  addPatientPrescriptionRecord: {
    argument: 'addPrescriptionRecordInput',
    kind: 'PRESCRIPTION',
    date: 'dateOfPrescription',
    // Three fields change their names here. prescriptionRecord in consultations.ts reads
    // prescribedBy and notes, so a new name has to be changed there too.
    fields: ({ prescriptionName, issuingDoctor, additionalNotes, dateOfPrescription, location }) => ({
      prescriptionName,
      prescribedBy: issuingDoctor,
      notes: additionalNotes,
      date: dayIn(dateOfPrescription),
      hospital_name: location,
      prescriptionSource: 'self',
    }),
  },
  addPatientHospitalizationRecord: {
    argument: 'addHospitalizationRecordInput',
    kind: 'HOSPITALIZATION',
    date: 'dischargeDate',
    // The day of discharge also serves as the date of the record.
    fields: ({ doctorName, dischargeDate, hospitalName, diagnosisNotes }) => ({
      doctorName,
      hospitalName,
      diagnosisNotes,
      date: dayIn(dischargeDate),
      dateOfDischarge: dayIn(dischargeDate),
    }),
  },
  addPatientMedicalBillRecord: {
    argument: 'addPatientMedicalBillRecordInput',
    kind: 'MEDICALBILL',
    date: 'billDate',
    fields: ({ hospitalName, billDate, bill_no }) => ({
      hospitalName,
      bill_no,
      billDate: dayIn(billDate),
      billDateTime: dayIn(billDate),
    }),
  },
  addPatientMedicalInsuranceRecord: {
    argument: 'addPatientMedicalInsuranceRecordInput',
    kind: 'MEDICALINSURANCE',
    date: 'startDate',
    // The rest parameter carries startDate and endDate to fromTo, which reads nothing else from
    // it, so other input is not kept. The forms below with a rest parameter work the same way.
    fields: ({ insuranceCompany, policyNumber, sumInsured, notes, ...input }) => ({
      insuranceCompany,
      policyNumber,
      sumInsured,
      notes,
      ...fromTo(input),
    }),
  },
  addPatientAllergyRecord: {
    argument: 'addAllergyRecordInput',
    kind: 'ALLERGY',
    date: 'startDate',
    fields: ({ allergyName, doctorTreated, reactionToAllergy, notes, severity, ...input }) => ({
      allergyName,
      doctorTreated,
      reactionToAllergy,
      notes,
      severity,
      ...fromTo(input),
    }),
  },
  addPatientMedicationRecord: {
    argument: 'addPatientMedicationRecordInput',
    kind: 'MEDICATION',
    date: 'startDate',
    // The times of day are not defaulted: one that was not sent stays undefined and does not
    // become false.
    fields: ({ medicineName, doctorName, medicalCondition, notes, morning, noon, evening, ...input }) => ({
      medicineName,
      doctorName,
      medicalCondition,
      notes,
      morning,
      noon,
      evening,
      ...fromTo(input),
    }),
  },
  addPatientHealthRestrictionRecord: {
    argument: 'addPatientHealthRestrictionRecordInput',
    kind: 'HEALTHRESTRICTION',
    date: 'startDate',
    fields: ({ restrictionName, suggestedByDoctor, nature, notes, ...input }) => ({
      restrictionName,
      suggestedByDoctor,
      nature,
      notes,
      ...fromTo(input),
    }),
  },
  addPatientMedicalConditionRecord: {
    argument: 'addMedicalConditionRecordInput',
    kind: 'MEDICALCONDITION',
    date: 'startDate',
    fields: ({ medicalConditionName, doctorTreated, notes, illnessType, ...input }) => ({
      medicalConditionName,
      doctorTreated,
      notes,
      illnessType,
      ...fromTo(input),
    }),
  },
  savePatientFamilyHistoryToLUMYX: {
    argument: 'familyHistoryParameters',
    kind: 'FAMILY_HISTORY',
    files: 'attachmentList',
    date: 'recordDate',
    // The day is kept as recordDateTime alone, although the input calls it recordDate.
    fields: ({ diseaseName, familyMember, notes, recordDate, age }) => ({
      diseaseName,
      familyMember,
      notes,
      age,
      recordDateTime: dayIn(recordDate),
    }),
  },
  addPatientImmunizationRecord: {
    argument: 'addImmunizationRecordInput',
    kind: 'IMMUNIZATION',
    date: 'dateOfImmunization',
    // Everything keeps its name here, and just the date is converted.
    fields: ({
      immunizationName,
      vaccineName,
      batchno,
      vaccine_location,
      registrationId,
      dateOfImmunization,
    }) => ({
      immunizationName,
      vaccineName,
      batchno,
      vaccine_location,
      registrationId,
      dateOfImmunization: dayIn(dateOfImmunization),
    }),
  },
};
