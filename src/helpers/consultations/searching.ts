const SHORTEST = 3;

/** Fewer letters would find almost everything. */
export const isSearch = (text: string) => text.length >= SHORTEST;

/** Milliseconds. The user may have to allow it first. */
export const LOCATING_LIMIT = 60_000;
