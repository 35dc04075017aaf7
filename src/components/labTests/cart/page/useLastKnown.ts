import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useState } from 'react';

/** What an answer said stays while the next one is awaited, so that nothing jumps on the page. */
export function useLastKnown<Value>(value: Value, isLoading: boolean): Value {
  const [known, setKnown] = useState(value);
  const isNew = !isLoading && !isEqual(known, value);
  if (isNew) setKnown(value);
  return isNew ? value : known;
}
