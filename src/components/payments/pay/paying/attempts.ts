import type { Attempt } from '@/platform/payments';

/** Asks the payment kit for the money. An offer that was refused is left out the next time. */
export type Transaction = (attempt: Attempt, withOffer: boolean) => void | Promise<void>;

/** One payment at a time, and one result: to be asked before anything is sent, and before a result shows. */
export function createAttempts() {
  let isPreparing = false;
  let isUnderway = false;
  let isOver = false;
  let isTold = false;
  let asked: string | undefined;
  let instrument: string | undefined;
  let last: Transaction | undefined;

  return {
    /** False while another payment is prepared, or once this order is paid. */
    begin() {
      if (isPreparing || isOver) return false;
      isPreparing = true;
      isUnderway = true;
      return true;
    },
    /** The order that the payment kit is asked to take money for. */
    ask(orderId: string) {
      asked = orderId;
    },
    /** From here on the payment kit keeps the user from starting another. */
    handOver(transaction: Transaction) {
      isPreparing = false;
      last = transaction;
    },
    /** `hasResult`: it has failed, and was not only kept from starting. */
    end(hasResult = false) {
      isPreparing = false;
      isUnderway = false;
      asked = undefined;
      if (hasResult) isTold = false;
    },
    /** False when the result shows already. */
    finish() {
      if (isOver) return false;
      isOver = true;
      isUnderway = false;
      return true;
    },
    /** Whether an answer can belong to this payment: some name no order. */
    isUnderway: (orderId?: string) => isUnderway && (!orderId || orderId === asked),
    /** Analytics hear of a start, and with what the user pays where they name it. */
    tellStart(name: string | undefined) {
      instrument = name;
      last = undefined;
      isTold = true;
    },
    instrument: () => instrument,
    /** Whether they have heard of a start without a result since. */
    isTold: () => isTold,
    last: () => last,
  };
}

export type Attempts = ReturnType<typeof createAttempts>;
