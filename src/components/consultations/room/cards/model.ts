import dayjs from 'dayjs';
import { dateFormatterDDMM } from '@/helpers/dates';
import type { Entry } from '../core/state';
import { isDrawn, type ChatMessage } from '../protocol';

export const formatMessageTime = ({ messageDate }: ChatMessage) =>
  messageDate ? dateFormatterDDMM(messageDate, 'DD MMM, YYYY h:mm A') : '--';

export type Row = Entry & {
  isPatients: boolean;
  /** The first of several messages of the same side in a row. */
  isFirst: boolean;
  /** Sent on another day than the message before. */
  isNewDay: boolean;
};

/** The messages that show in the chat, marked where the side or the day changes. */
export function rowsOf(entries: readonly Entry[], patientId: string): Row[] {
  const rows: Row[] = [];
  let day = dayjs();
  for (const entry of entries) {
    const { id, messageDate } = entry.record;
    const said = messageDate ? dayjs(messageDate) : day;
    if (isDrawn(entry.record)) {
      const isPatients = id === patientId;
      const isFirst = rows.at(-1)?.isPatients !== isPatients;
      rows.push({ ...entry, isPatients, isFirst, isNewDay: !said.isSame(day, 'day') });
    }
    day = said;
  }
  return rows;
}

/** Whether an address is that of a picture. */
export const isPicture = (address?: string | null): address is string =>
  /^https?:.+\.(jpe?g|png|jfif)/i.test(address ?? '');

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

/** Whether a word is the address of a web page: only those are opened. */
export const isLink = (word: string) => /^https?:\/\/\S/i.test(word);
