/**
 * Offers the ways to sort lab tests, each with its two directions. The list is built from the
 * constants, so a chosen entry can be compared with them.
 */
export const SORT_TYPES = {
  PRICE: 'Price',
  NAME: 'Name',
  POPULARITY: 'Popularity',
  PARAMETER_COUNT: 'No of tests',
} as const;

export const SORT_NUMBER_TYPE = { ASCENDING: 'Low to High', DESCENDING: 'High to Low' } as const;
export const SORT_ALPHABET_TYPE = { ASCENDING: 'A-Z', DESCENDING: 'Z-A' } as const;

/**
 * Descending comes first, unlike names, which begin with A-Z.
 */
const byNumber = [SORT_NUMBER_TYPE.DESCENDING, SORT_NUMBER_TYPE.ASCENDING] as const;

/**
 * `index` repeats the place in the array, so moving an entry means renumbering it.
 */
export const diagnosticSortingJson = [
  { index: 0, title: SORT_TYPES.PRICE, data: byNumber },
  { index: 1, title: SORT_TYPES.NAME, data: [SORT_ALPHABET_TYPE.ASCENDING, SORT_ALPHABET_TYPE.DESCENDING] },
  { index: 2, title: SORT_TYPES.POPULARITY, data: byNumber },
  { index: 3, title: SORT_TYPES.PARAMETER_COUNT, data: byNumber },
] as const;
