/** Phones have all their code at hand. */
export const fetchForTapsFirst = () => {};
