import { refusalOfFiles } from '../files';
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

/** The form as it opens. */
export function startOf(kinds: (Kind | Condition)[], params: AddRecordParams) {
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
  return { date, sections };
}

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
