import { isEqual } from 'es-toolkit/predicate/isEqual';
import { caughtUp } from '@/helpers/caughtUp';
import { refusalOfFiles, type AttachedFile } from '../files';
import { emptyEntry, type Entry } from './entry';
import type { Condition, Kind } from './kinds/kind';
import type { AddRecordParams } from './params';

/** One kind of record in the form. */
export type Section = {
  kind: Kind | Condition;
  entry: Entry;
  /** As it is on record. */
  stored: Entry;
  /** There is something to save; for a health condition the user has said so. */
  isAnswered: boolean;
  /** Whether the details of the condition show. */
  isOpen: boolean;
};

export const isCondition = (kind: Kind | Condition): kind is Condition => 'question' in kind;

export type Form = {
  date: string;
  /** As it is on record. */
  storedDate: string;
  sections: Section[];
};

/** The form as it opens. */
export function startOf(kinds: (Kind | Condition)[], params: AddRecordParams): Form {
  const { selectedRecord, documentName } = params;
  let date = '';
  const sections = kinds.map((kind): Section => {
    const read = selectedRecord ? kind.read(selectedRecord) : undefined;
    const stored = read?.entry ?? { ...emptyEntry, ...kind.start };
    date = read?.date ?? '';
    const name = kind.isKnownByDocument && documentName ? documentName : stored.name;
    const isShown = Boolean(selectedRecord) || !isCondition(kind);
    return { kind, entry: { ...stored, name }, stored, isAnswered: isShown, isOpen: isShown };
  });
  return { date, storedDate: date, sections };
}

/** The files of a record after another phone has added some or removed them. */
function filesNow(entered: AttachedFile[], before: AttachedFile[], stored: AttachedFile[]) {
  const nameOf = ({ id, title }: AttachedFile) => `${id} ${title}`;
  if (isEqual(before.map(nameOf), stored.map(nameOf))) return entered;
  const removed = before.filter(({ key }) => !entered.some((file) => file.key === key)).map(nameOf);
  return [
    ...stored.filter((file) => !removed.includes(nameOf(file))),
    ...entered.filter(({ id }) => id === undefined),
  ];
}

/** The form with its record as it is stored by now. What the user has changed stays. */
export const withStored = (form: Form, { date, sections }: Form): Form => ({
  date: form.date === form.storedDate ? date : form.date,
  storedDate: date,
  sections: form.sections.map((section, at) => {
    const { entry, stored: before } = section;
    const { stored } = sections[at]!;
    const files = filesNow(entry.files, before.files, stored.files);
    return { ...section, stored, entry: { ...caughtUp(entry, before, stored), files } };
  }),
});

function problemWithFiles({ kind, entry: { files } }: Section) {
  return kind.needsFile && !files.length ? 'Please add document' : refusalOfFiles(files);
}

function problemWithFields(date: string, { kind, entry, stored }: Section) {
  return kind.checks({ date, entry }, stored).find(([isWrong]) => isWrong)?.[1];
}

/** The first thing that keeps the form from being saved, in words. */
export function problemIn(date: string, sections: Section[]) {
  const answered = sections.filter(({ isAnswered }) => isAnswered);
  const [document] = answered.filter(({ kind }) => !isCondition(kind));
  if (document) return problemWithFiles(document) || problemWithFields(date, document);
  if (!date) return 'Please enter record date';
  if (!answered.length) return 'Please select any one option to proceed';
  return answered
    .map((section) => problemWithFields(date, section) || problemWithFiles(section))
    .find((problem) => problem);
}
