const SHORTEST = 3;

/** Fewer letters would find almost everything. */
export const isSearch = (text: string) => text.length >= SHORTEST;
