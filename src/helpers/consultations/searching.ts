const SHORTEST = 3;

/** Fewer letters would find almost everything. */
export const isSearch = (text: string) => text.length >= SHORTEST;

/** Milliseconds. Who waits longer is told that it did not work, and may try again. */
export const LIMIT = 20_000;

/** The user may have to allow it first. */
export const LOCATING_LIMIT = 60_000;
