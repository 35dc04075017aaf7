/** What the search reports when the user switches between kinds of results. */
export const UNIVERSAL_SEARCH_ACTION = { searchToogle: 'search toggle' } as const;
