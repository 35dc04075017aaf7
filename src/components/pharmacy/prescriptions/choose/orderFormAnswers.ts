type OnSubmitOrder = (isAgreed: true, email: string) => void;

// Parameters of a route must survive being stored as text, which functions do not.
const waiting = new Map<string, OnSubmitOrder>();
let last = 0;

/** Keeps what the opener of the order form does with its answer. The form gets the key as `answerKey`. */
export function keepOrderFormAnswer(onSubmitOrder: OnSubmitOrder) {
  const key = String(++last);
  waiting.set(key, onSubmitOrder);
  return key;
}

export const answerOrderForm = (key: string | undefined, email: string) =>
  waiting.get(key ?? '')?.(true, email);

export const forgetOrderFormAnswer = (key?: string) => void waiting.delete(key ?? '');
