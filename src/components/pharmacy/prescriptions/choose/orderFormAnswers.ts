type OnSubmitOrder = (isAgreed: true, email: string) => void;

// Functions have no place among the parameters of a route: those must survive being written down.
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
