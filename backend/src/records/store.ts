import { randomUUID } from 'node:crypto';
import { perAccount, type Account, type Person } from '../core/accounts.ts';
import { refuse } from '../core/errors.ts';
import type { StoredFile } from './files.ts';
import type { Kind } from './kinds.ts';

/** Where records come from that the user may change. */
export const ownSources = ['self', 'hubself'];

export type HealthRecord = {
  /** Digits: lists without dates are put in order by them. */
  id: string;
  /** Shared by the tests of one report. */
  documentId: string;
  kind: Kind;
  /** Nobody, for what was saved for the whole family. */
  owner: Person | null;
  source: string;
  site: string;
  addedAt: number;
  /** The date by which records are put in order. */
  date: string | null;
  fields: Record<string, unknown>;
  files: StoredFile[];
};

let lastId = 910_000_000;

export const newRecord = (
  given: Pick<HealthRecord, 'kind' | 'owner' | 'fields'> & Partial<HealthRecord>,
): HealthRecord => ({
  id: String(++lastId),
  documentId: randomUUID(),
  source: 'self',
  site: '',
  addedAt: Date.now(),
  date: null,
  files: [],
  ...given,
});

/** What an account has on record at its first request; the demonstration fills it. */
export const history: { of: (account: Account) => HealthRecord[] } = { of: () => [] };
/** Records that other domains write, such as the reports of the laboratory. */
export const alsoFrom: ((account: Account) => HealthRecord[])[] = [];

const lists = perAccount((account) => history.of(account));

export const recordsOf = (account: Account) => [
  ...lists(account),
  ...alsoFrom.flatMap((records) => records(account)),
];

export const keepRecords = (account: Account, records: HealthRecord[]) =>
  void lists(account).push(...records);

export function dropRecords(account: Account, records: HealthRecord[]) {
  const left = lists(account).filter((record) => !records.includes(record));
  lists(account).splice(0, Infinity, ...left);
}

/** What the user added can be changed and deleted, and so can what nobody knows the source of. */
export const isChangeable = ({ source }: HealthRecord) => !source || ownSources.includes(source);

/** A record of the account by its id; refuses anybody else's. */
export function recordOf(account: Account, id: string | null | undefined) {
  const record = recordsOf(account).find((one) => one.id === id);
  if (!record) throw refuse('INVALID_RECORD_ID');
  return record;
}
