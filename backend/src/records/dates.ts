import { DAY } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';

export const moment = (at: number) => new Date(at).toISOString();

/** How far the clocks of the hospitals are ahead of Greenwich. */
const AHEAD = 5.5 * 3_600_000;

/**
 * A day as records hold it: its midnight in Greenwich, wherever this runs. It comes as 2024-12-31 or as the milliseconds
 * of a moment at the hospitals; null for an empty text.
 */
export function dayIn(text: unknown) {
  if (typeof text !== 'string' || !text) return null;
  const at = /^-?\d+$/.test(text)
    ? Math.floor((Number(text) + AHEAD) / DAY) * DAY
    : Date.parse(text.slice(0, 10));
  if (Number.isNaN(new Date(at).getTime())) throw refuse('INVALID_DATE');
  return moment(at);
}

/** A day such as 2024-12-31. */
export const dayAgo = (days: number) => new Date(Date.now() - days * DAY).toLocaleDateString('en-CA');
