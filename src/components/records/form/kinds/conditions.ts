/*
 * Describes four kinds of health condition as data: the rows to fill in, the checks on a draft,
 * and the way from a stored record to a draft and from a draft to the input of a mutation. Each
 * kind maps its own back-end fields onto the same general entry, so `name`, `choice` and `about`
 * stand for different things from kind to kind. `read` and `send` have to use the same pairs, or a
 * record would change just by being opened and saved. Family history is defined apart and joins
 * the others in the list at the end.
 */
import { saveRecord } from '@/graphql/calls/records';
import {
  ADD_PATIENT_ALLERGY_RECORD,
  ADD_PATIENT_HEALTH_RESTRICTION_RECORD,
  ADD_PATIENT_MEDICAL_CONDITION_RECORD,
  ADD_PATIENT_MEDICATION_RECORD,
} from '@/graphql/documents/records/writing';
import {
  AllergySeverity,
  HealthRestrictionNature,
  MedicalConditionIllnessTypes,
} from '@/graphql/enums/records';
import { storedDay } from '@/helpers/days';
import { storedFiles } from '../../files';
import type { Draft } from '../entry';
import { familyHistory } from './familyHistory';
import type { Condition, Stored } from './kind';
import { askFor, entryOf, identify } from './reading';
import { doctor, endDateOf, nameOf, notes } from './rows';

/**
 * Shared by the four kinds below; family history spells out the same text itself, so both have to
 * change together to stay equal.
 */
const source = 'Health Conditions';
/** An end on the day on which the condition began is too early as well. */
const endsTooEarly = ({ date, entry }: Draft) => entry.endDate !== '' && entry.endDate <= date;
/**
 * An empty end date goes out as null instead of an empty text; a filled one goes out unchanged.
 */
const endOf = ({ entry }: Draft) => entry.endDate || null;

/**
 * Here `choice` is the severity and `about` the reaction. Nothing in `details` has to be filled
 * in; the end date is checked only once it has a value.
 */
const allergy: Condition = {
  type: 'ALLERGY',
  question: 'Do you have any allergy?',
  rows: [
    {
      row: 'text',
      name: 'name',
      label: 'Allergy name',
      placeholder: nameOf('allergy'),
      isRequired: true,
    },
    {
      row: 'choice',
      name: 'choice',
      label: 'Severity of allergy',
      options: [
        AllergySeverity.MILD,
        AllergySeverity.SEVERE,
        AllergySeverity.LIFE_THREATENING,
        AllergySeverity.NOT_KNOWN,
      ],
      isRequired: true,
    },
  ],
  details: [
    doctor,
    endDateOf('allergy'),
    { row: 'text', name: 'about', label: 'Allergy Reaction', placeholder: 'Enter allergy reaction' },
    { row: 'files' },
    notes,
  ],
  operation: 'ADD_PATIENT_ALLERGY_RECORD',
  source,
  // The last check compares texts, which orders days correctly only if both are written year first
  // with leading zeros. With a `date` of 2024-03-05, an end on 2024-03-05 is refused and one on
  // 2024-03-06 passes. The checks do not look at `isRequired` in the rows, so a row that becomes
  // required needs a line here too.
  checks: (draft) => [
    [!draft.entry.name, 'Please enter name of allergy'],
    [!draft.entry.choice, 'Please select allergy severity'],
    [endsTooEarly(draft), 'Please select correct end date of allergy'],
  ],
  // The group in `Stored` has to be the one given to `askFor` below. The compiler does not notice
  // a mismatch, because `read` is declared as a method that takes any object.
  read: (record: Stored<'allergies'>) => ({
    date: storedDay(record.startDateTime),
    entry: entryOf({
      name: record.allergyName,
      choice: record.severity,
      doctor: record.doctorTreated,
      endDate: storedDay(record.endDateTime),
      about: record.reactionToAllergy,
      notes: record.notes,
      files: storedFiles(record.attachmentList),
    }),
  }),
  identify,
  ask: askFor('ALLERGY', 'allergies'),
  // `files` and `filing` are taken out, and the rest still has the `date` and `entry` that `endOf`
  // needs. The input is picked field by field, so other parts of the draft, such as `stored`, are
  // not sent. `filing` brings the ids, which lets one mutation serve new and replaced records.
  send: (client, { files, filing, ...draft }) =>
    saveRecord(client, ADD_PATIENT_ALLERGY_RECORD, {
      addAllergyRecordInput: {
        ...filing,
        allergyName: draft.entry.name,
        doctorTreated: draft.entry.doctor,
        reactionToAllergy: draft.entry.about,
        notes: draft.entry.notes,
        severity: draft.entry.choice,
        startDate: draft.date,
        endDate: endOf(draft),
        recordType: 'ALLERGY',
        attachmentList: files,
      },
    }),
};

/**
 * Here `about` is the condition that the medicine is taken for. The row of ticks has no `name`:
 * its keys are themselves the fields of the entry.
 */
const medication: Condition = {
  type: 'MEDICATION',
  question: 'Are you taking any medication?',
  rows: [
    { row: 'text', name: 'name', label: 'Medicine name', placeholder: nameOf('medicine'), isRequired: true },
  ],
  details: [
    { row: 'text', name: 'about', label: 'Medical condition', placeholder: 'Enter medical condition' },
    doctor,
    endDateOf('medicine'),
    { row: 'ticks', label: 'Dosage Level', ticks: { morning: 'Morning', noon: 'Noon', evening: 'Evening' } },
    { ...notes, placeholder: 'Enter additional notes' },
  ],
  operation: 'ADD_PATIENT_MEDICATION_RECORD',
  source,
  checks: (draft) => [
    [!draft.entry.name, 'Please enter name of medicine'],
    [endsTooEarly(draft), 'Please select correct end date of medicine'],
  ],
  // A tick that is null on record is dropped by `entryOf` and keeps its value from the empty
  // entry.
  read: (record: Stored<'medications'>) => ({
    date: storedDay(record.startDateTime),
    entry: entryOf({
      name: record.medicineName,
      about: record.medicalCondition,
      doctor: record.doctorName,
      endDate: storedDay(record.endDateTime),
      morning: record.morning,
      noon: record.noon,
      evening: record.evening,
      notes: record.notes,
    }),
  }),
  identify,
  ask: askFor('MEDICATION', 'medications'),
  // There is no row for files in this kind, so `files` is neither read nor sent.
  send: (client, { filing, ...draft }) =>
    saveRecord(client, ADD_PATIENT_MEDICATION_RECORD, {
      addPatientMedicationRecordInput: {
        ...filing,
        medicineName: draft.entry.name,
        doctorName: draft.entry.doctor,
        medicalCondition: draft.entry.about,
        notes: draft.entry.notes,
        morning: draft.entry.morning,
        noon: draft.entry.noon,
        evening: draft.entry.evening,
        startDate: draft.date,
        endDate: endOf(draft),
        recordType: 'MEDICATION',
      },
    }),
};

/**
 * Here `choice` is the nature of the restriction; `about` is not used.
 */
const restriction: Condition = {
  type: 'HEALTHRESTRICTION',
  question: 'Do you have any health restrictions?',
  rows: [
    {
      row: 'text',
      name: 'name',
      label: 'Health restriction name',
      placeholder: nameOf('health restriction'),
      isRequired: true,
    },
    {
      row: 'choice',
      name: 'choice',
      label: 'Nature of restriction',
      options: [
        HealthRestrictionNature.Physical,
        HealthRestrictionNature.Dietary,
        HealthRestrictionNature.OTHER,
      ],
      isRequired: true,
    },
  ],
  details: [doctor, endDateOf('restriction'), notes],
  operation: 'ADD_PATIENT_HEALTH_RESTRICTION_RECORD',
  source,
  checks: (draft) => [
    [!draft.entry.name, 'Please enter name of health restriction'],
    [!draft.entry.choice, 'Please select restriction nature'],
    [endsTooEarly(draft), 'Please select correct end date of restriction'],
  ],
  read: (record: Stored<'healthRestrictions'>) => ({
    date: storedDay(record.startDateTime),
    entry: entryOf({
      name: record.restrictionName,
      choice: record.nature,
      doctor: record.suggestedByDoctor,
      endDate: storedDay(record.endDateTime),
      notes: record.notes,
    }),
  }),
  identify,
  ask: askFor('HEALTHRESTRICTION', 'healthRestrictions'),
  // The doctor goes out as `suggestedByDoctor`, the field from which `read` takes it.
  send: (client, { filing, ...draft }) =>
    saveRecord(client, ADD_PATIENT_HEALTH_RESTRICTION_RECORD, {
      addPatientHealthRestrictionRecordInput: {
        ...filing,
        restrictionName: draft.entry.name,
        suggestedByDoctor: draft.entry.doctor,
        nature: draft.entry.choice,
        startDate: draft.date,
        endDate: endOf(draft),
        recordType: 'HEALTHRESTRICTION',
        notes: draft.entry.notes,
      },
    }),
};

/**
 * Unlike in the other kinds, the doctor is required: the shared row is copied with `isRequired`
 * set and stands among the main rows, not in the details.
 */
const illness: Condition = {
  type: 'MEDICALCONDITION',
  question: 'Are you suffering from any medical condition?',
  rows: [
    {
      row: 'text',
      name: 'name',
      label: 'Medical condition name',
      placeholder: nameOf('medical condition'),
      isRequired: true,
    },
    { ...doctor, isRequired: true },
    {
      row: 'choice',
      name: 'choice',
      label: 'Illness type',
      options: [
        MedicalConditionIllnessTypes.Acute,
        MedicalConditionIllnessTypes.Chronic,
        MedicalConditionIllnessTypes.Intermittent,
        MedicalConditionIllnessTypes.Recurring,
      ],
      isRequired: true,
    },
  ],
  details: [endDateOf('condition'), { row: 'files' }, notes],
  operation: 'ADD_PATIENT_MEDICAL_CONDITION_RECORD',
  source,
  checks: (draft) => [
    [!draft.entry.name, 'Please enter medical condition name'],
    [!draft.entry.doctor, 'Please enter name of doctor'],
    [!draft.entry.choice, 'Please select illness type'],
    [endsTooEarly(draft), 'Please select correct end date of condition'],
  ],
  read: (record: Stored<'medicalConditions'>) => ({
    date: storedDay(record.startDateTime),
    entry: entryOf({
      name: record.medicalConditionName,
      doctor: record.doctorTreated,
      choice: record.illnessType,
      endDate: storedDay(record.endDateTime),
      notes: record.notes,
      files: storedFiles(record.medicationFiles),
    }),
  }),
  identify,
  ask: askFor('MEDICALCONDITION', 'medicalConditions'),
  // The files go out as `medicationFiles`, not as `attachmentList` as for an allergy; `read` takes
  // them from the same field.
  send: (client, { files, filing, ...draft }) =>
    saveRecord(client, ADD_PATIENT_MEDICAL_CONDITION_RECORD, {
      addMedicalConditionRecordInput: {
        ...filing,
        medicalConditionName: draft.entry.name,
        doctorTreated: draft.entry.doctor,
        notes: draft.entry.notes,
        illnessType: draft.entry.choice,
        startDate: draft.date,
        endDate: endOf(draft),
        recordType: 'MEDICALCONDITION',
        medicationFiles: files,
      },
    }),
};

/** In the order in which they are asked for and saved. */
export const conditions = [allergy, medication, restriction, illness, familyHistory];
