import { within } from '@/common/within';
import { storage } from '@/platform/storage';
import type { Patient } from '@/providers/appCommonValues';

/** The payment that failed, and whose it was. */
export type Failed = {
  paymentId: string;
  currentPatient: Patient | undefined;
  /** At the payment service. */
  customerID?: string | null;
};

/** The product line's own reason, for the user to read, and the way to what can be ordered instead. */
export class OrderRefused extends Error {
  constructor(
    message: string,
    readonly goOn?: () => void,
  ) {
    super(message);
  }
}

const LIMIT = 20_000;

/** An order that was placed without an answer is replaced by the next one. */
export const inTime = <Answer>(call: Promise<Answer>) => within(LIMIT, call, 'Ordering again');

/** What the order was placed with. */
export async function kept<Value>(key: string): Promise<Value | undefined> {
  const text = await storage.get(key);
  return text ? (JSON.parse(text) as Value) : undefined;
}
