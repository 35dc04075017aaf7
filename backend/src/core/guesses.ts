/**
 * Wrong codes, by the number or address that they were guessed for. They count on when a new code is asked for,
 * so nobody gets through by asking again and again.
 */
const MOST = 15;
const WITHIN = 3_600_000;
const wrong = new Map<string, number[]>();

const recent = (whose: string) =>
  (wrong.get(whose.toLowerCase()) ?? []).filter((at) => at > Date.now() - WITHIN);

export const isGuessedTooOften = (whose: string) => recent(whose).length >= MOST;
export const countWrongGuess = (whose: string) =>
  void wrong.set(whose.toLowerCase(), [...recent(whose), Date.now()]);
