const SHORTEST = 3;

/** Whether a text is long enough to search for: fewer letters would find almost everything. */
export const isSearch = (text: string) => text.length >= SHORTEST;
