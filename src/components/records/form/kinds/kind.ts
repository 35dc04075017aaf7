import type { GET_MEDICAL_LUMYX_RECORD_V3, GET_PRESCRIPTIONS } from '@/graphql/documents/records/reading';
import type { VeloraClient } from '@/graphql/client/client';
import type { ResultOf } from '@/graphql/graphql';
import type { fileInputs } from '../../files';
import type { Whom } from '../../whose';
import type { Draft, Entry, TextName, TickName } from '../entry';
import type { RecordType } from '../params';

type Item<List> = NonNullable<NonNullable<List> extends readonly (infer One)[] ? One : never>;
export type Groups = NonNullable<
  ResultOf<typeof GET_MEDICAL_LUMYX_RECORD_V3>['getPatientLumyxMedicalRecords_V3']
>;
export type Stored<Group extends keyof Groups> = Item<NonNullable<Groups[Group]>['response']>;
export type StoredPrescription = Item<
  NonNullable<ResultOf<typeof GET_PRESCRIPTIONS>['getPresciptions']>['consultations']
>;

export type TextRow = {
  row: 'text' | 'doctor' | 'amount' | 'age' | 'notes' | 'date';
  name: TextName;
  label: string;
  placeholder: string;
  isRequired?: boolean;
};
export type ChoiceRow = {
  row: 'choice';
  name: TextName;
  label: string;
  options: readonly string[];
  isRequired: true;
};
export type TicksRow = { row: 'ticks'; label: string; ticks: Record<TickName, string> };

/** A row of the form, as the rows of all kinds are drawn. */
export type Row = TextRow | ChoiceRow | TicksRow | { row: 'files' } | { row: 'tests' };

/** Whose a saved record is, and which older record it replaces. */
export type Filing = {
  id: string;
  documentId: string;
  patientId?: string;
  isUserNotSelected: boolean;
  newUhid?: string;
  mobileNumber: string;
};

export type Outgoing = Draft & {
  /** The record as the back end has it. */
  stored: Entry;
  /** The new files. */
  files: ReturnType<typeof fileInputs>;
  filing: Filing;
  /** The hospital ID of the record's owner. */
  uhid: string | null;
  testSequence?: string | null;
};

export type Identity = {
  id?: string | null;
  documentId?: string | null;
  /** The hospital ID of the record's owner; without one the record belongs to the whole family. */
  uhid?: string | null;
};

type Check = [isWrong: boolean, text: string];

/** One kind of record: what is asked for it, and how it is read, judged and saved. */
export type Kind = {
  type: RecordType;
  rows: Row[];
  /** The operation that saves it, by which failures are recorded. */
  operation: string;
  /** Names its list in events. */
  source: string;
  needsFile?: boolean;
  /** The entry with which the form for a new record begins. */
  start?: Partial<Entry>;
  /** Makes of what the user has typed what will be on record: rows that were left empty go, and half years. */
  tidy?: (entry: Entry) => Entry;
  /** What may be wrong, in the order in which it is said. */
  checks: (draft: Draft, stored: Entry) => Check[];
  // Methods, so that each kind can take records of its own form.
  read(record: object): Draft;
  identify(record: object): Identity;
  /** The ids of such records change: only the id of their document stays the same. */
  isKnownByDocument?: boolean;
  /** All records of the kind that the family has by now. */
  ask: (client: VeloraClient, whom: Whom) => Promise<object[]>;
  send: (client: VeloraClient, outgoing: Outgoing) => Promise<unknown>;
};

/** A kind of health condition: the user is asked whether there is any. */
export type Condition = Kind & {
  question: string;
  /** Rows that show once the user unfolds the details of the condition. */
  details: Row[];
};
