import { useState } from 'react';

/** What an answer said stays while the same is asked anew, so that nothing jumps on the page. */
export function useLastKnown<Value>(question: string, value: Value, isLoading: boolean): Value {
  const [known, setKnown] = useState<{ question?: string; value: Value }>({ value });
  const isNew = !isLoading && known.question !== question;
  if (isNew) setKnown({ question, value });
  return isNew ? value : known.value;
}
