import { perAccount, type Account } from './accounts.ts';

/** What the people of an account looked for: the code or id of a thing, or a text that was typed. */
export type Search = {
  type: 'DOCTOR' | 'MEDICINE' | 'MEDICINE_SEARCH' | 'SPECIALTY' | 'TEST';
  typeId: string;
  /** Absent when it is not known for whom. */
  patientId?: string;
  at?: number;
};

const MOST = 30;
const searches = perAccount((): Search[] => []);

export function rememberSearch(account: Account, search: Search) {
  const before = searches(account).findIndex(
    ({ type, typeId, patientId }) =>
      type === search.type && typeId === search.typeId && patientId === search.patientId,
  );
  if (before >= 0) searches(account).splice(before, 1);
  searches(account).unshift({ ...search, at: Date.now() });
  searches(account).splice(MOST);
}

/** The latest first. */
export const searchesOf = (account: Account, patientId: string) =>
  searches(account).filter((search) => !search.patientId || search.patientId === patientId);
