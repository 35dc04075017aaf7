/*
 * Describes the family history as a health condition that is asked about a relative. It differs
 * from the other conditions in having an age in place of a doctor and an end date. The age is text
 * in the form and a number on record, so `read`, `tidy`, `checks` and `send` each handle the
 * change between the two.
 */
import { saveRecord } from '@/graphql/calls/records';
import { ADD_FAMILY_HISTORY_RECORD } from '@/graphql/documents/records/writing';
import { Relation } from '@/graphql/enums/patients';
import { storedDay } from '@/helpers/days';
import { storedFiles } from '../../files';
import type { Condition, Stored } from './kind';
import { askFor, entryOf, identify } from './reading';
import { nameOf, notes } from './rows';

const relations = [
  Relation.ME,
  Relation.MOTHER,
  Relation.FATHER,
  Relation.SISTER,
  Relation.BROTHER,
  Relation.COUSIN,
  Relation.WIFE,
  Relation.HUSBAND,
  Relation.OTHER,
  Relation.SON,
  Relation.GRANDSON,
  Relation.GRANDMOTHER,
  Relation.GRANDFATHER,
  Relation.GRANDDAUGHTER,
  Relation.DAUGHTER,
];

/** NaN for a text that does not begin with a digit. */
const yearsIn = (age: string) => parseInt(age, 10);

export const familyHistory: Condition = {
  type: 'FAMILY_HISTORY',
  question: 'Have any family medical history?',
  rows: [
    {
      row: 'text',
      name: 'name',
      label: 'Medical history name',
      placeholder: nameOf('medical history'),
      isRequired: true,
    },
    { row: 'choice', name: 'choice', label: 'Relation', options: relations, isRequired: true },
  ],
  details: [
    { row: 'age', name: 'age', label: 'Age', placeholder: 'Enter the age of relative' },
    { row: 'files' },
    notes,
  ],
  start: { choice: Relation.ME },
  operation: 'ADD_FAMILY_HISTORY_RECORD',
  source: 'Health Conditions',
  // Keeps the whole years only: '45.5' becomes '45', and a text without a leading number becomes
  // empty.
  tidy: (entry) => ({ ...entry, age: Number.isNaN(yearsIn(entry.age)) ? '' : String(yearsIn(entry.age)) }),
  // Comparisons with NaN are false, so an empty age passes. Of the numbers, 1 to 100 pass, while 0
  // and 101 are refused.
  checks: ({ entry }) => [
    [!entry.name, 'Please enter medical history name'],
    [!entry.choice, 'Please select relation'],
    [yearsIn(entry.age) <= 0 || yearsIn(entry.age) > 100, 'Please enter correct age'],
  ],
  read: (record: Stored<'familyHistory'>) => ({
    date: storedDay(record.recordDateTime),
    entry: entryOf({
      name: record.diseaseName,
      choice: record.familyMember,
      age: record.age?.toString(),
      notes: record.notes,
      files: storedFiles(record.familyHistoryFiles),
    }),
  }),
  identify,
  ask: askFor('FAMILY_HISTORY', 'familyHistory'),
  // An empty age is sent as null, because parsing it would give NaN, which JSON cannot hold.
  send: (client, { entry, date, files, filing }) =>
    saveRecord(client, ADD_FAMILY_HISTORY_RECORD, {
      familyHistoryParameters: {
        ...filing,
        diseaseName: entry.name,
        familyMember: entry.choice,
        notes: entry.notes,
        recordDate: date,
        age: entry.age ? yearsIn(entry.age) : null,
        attachmentList: files,
      },
    }),
};
