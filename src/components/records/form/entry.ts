import { isValidText } from '@/helpers/validation';
import type { AttachedFile } from '../files';
import type { TestEntry } from './tests/tests';

/** What the user enters for one record. The kinds of records take from it what they have. */
export type Entry = {
  name: string;
  doctor: string;
  place: string;
  number: string;
  amount: string;
  /** A day such as 2024-12-31. */
  endDate: string;
  /** The key that was picked in the menu. */
  choice: string;
  about: string;
  age: string;
  notes: string;
  morning: boolean;
  noon: boolean;
  evening: boolean;
  tests: TestEntry[];
  files: AttachedFile[];
};

type NamesOf<Value> = { [Name in keyof Entry]: Entry[Name] extends Value ? Name : never }[keyof Entry];
export type TextName = NamesOf<string>;
export type TickName = NamesOf<boolean>;

/** A record as the form shows it. */
export type Draft = { date: string; entry: Entry };

export const emptyEntry: Entry = {
  name: '',
  doctor: '',
  place: '',
  number: '',
  amount: '',
  endDate: '',
  choice: '',
  about: '',
  age: '',
  notes: '',
  morning: false,
  noon: false,
  evening: false,
  tests: [],
  files: [],
};

/** What can be typed: any other change leaves a field as it is. */
export const filters = {
  text: isValidText,
  number: (text: string) => /^[\d.]*$/.test(text),
  unit: (text: string) => text === '' || /^[A-Za-z0-9 %][A-Za-z0-9 %.\\/?,&-]*$/.test(text),
};
