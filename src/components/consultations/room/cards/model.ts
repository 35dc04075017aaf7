import dayjs from 'dayjs';
import { dateFormatterDDMM } from '@/helpers/dateDisplay';
import type { Entry } from '../core/state';
import { isDrawn, type ChatMessage } from '../protocol';

export const formatMessageTime = ({ messageDate }: ChatMessage) =>
  messageDate ? dateFormatterDDMM(messageDate, 'DD MMM, YYYY h:mm A') : '--';

export type Row = Entry & {
  isPatients: boolean;
  /** The first that a side says before the other one answers. */
  isFirst: boolean;
  /** Said on another day than what stands before it. */
  isNewDay: boolean;
};

/** What of the chat is drawn, and how it hangs together. */
export function rowsOf(entries: readonly Entry[], patientId: string): Row[] {
  const rows: Row[] = [];
  let day = dayjs();
  for (const entry of entries) {
    const { id, messageDate } = entry.record;
    const said = messageDate ? dayjs(messageDate) : day;
    const isPatients = id === patientId;
    if (isDrawn(entry.record)) {
      const isFirst = rows.at(-1)?.isPatients !== isPatients;
      rows.push({ ...entry, isPatients, isFirst, isNewDay: !said.isSame(day, 'day') });
    }
    day = said;
  }
  return rows;
}

/** An address of a picture; others would draw nothing. */
export const isPicture = (address?: string | null): address is string =>
  /^https?:\/\/\S+\.(jpe?g|png|jfif|gif|webp|svg)(\?|$)/i.test(address ?? '');

type Assessment = {
  staticQuestions?: Record<string, string | number | null | undefined>;
  dynamicQuestions: {
    symptom?: string;
    since?: string;
    severity?: string;
    howOften?: string;
    details?: Record<string, string[] | string | null>;
  }[];
};

/** The answers that a patient gave before the consultation; nothing when they cannot be read. */
export function assessmentIn(text = ''): Assessment | undefined {
  try {
    const [first] = JSON.parse(text) as (Assessment | undefined)[];
    const questions = first?.dynamicQuestions;
    return first && { ...first, dynamicQuestions: Array.isArray(questions) ? questions : [] };
  } catch {
    return undefined;
  }
}

type Piece = { text: string; number?: string };

/** A text in pieces, with the number to dial for those that hold one. */
export function phonePiecesOf(text: string): Piece[] {
  return text
    .split(' ')
    .filter(Boolean)
    .map((word) => {
      const number = /(?:[-+()]*\d){10,13}/.exec(word)?.[0];
      if (number) return { text: word, number };
      return { text: word === '\n' ? word : `${word.trim()} ` };
    });
}

/** Only pages are opened, whatever the word begins like. */
export const isLink = (word: string) => /^https?:\/\/\S/i.test(word);
