let isAhead = false;

/** Fetches code that nobody waits for yet. In browsers it leaves room for what the user opens meanwhile. */
export function ahead<Code>(fetchCode: () => Promise<Code>) {
  isAhead = true;
  try {
    return fetchCode();
  } finally {
    isAhead = false;
  }
}

/** Asked while an `import()` begins. */
export const isFetchedAhead = () => isAhead;
