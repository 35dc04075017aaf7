/** Phones find a new place for the focus by themselves. */
export function useKeptFocus(_name?: string) {}
