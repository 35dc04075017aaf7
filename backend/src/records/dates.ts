import { refuse } from '../core/errors.ts';

export const DAY = 86_400_000;

export const moment = (at: number) => new Date(at).toISOString();

/** Midnight here of a date such as 2024-12-31, or the milliseconds that a text holds; null for an empty text. */
export function momentIn(text: unknown) {
  if (typeof text !== 'string' || !text) return null;
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(text) ?? [];
  const date = /^-?\d+$/.test(text)
    ? new Date(Number(text))
    : new Date(Number(year), Number(month) - 1, Number(day));
  if (Number.isNaN(date.getTime())) throw refuse('INVALID_DATE');
  return date.toISOString();
}
