import { createListeners } from '@/common/listeners';
import { tellNews } from '@/common/news';
import { onSignOut } from '@/common/session';
import { inTime } from '@/common/inTime';
import type { VeloraClient } from '@/graphql/client/client';
import { rupees } from '@/helpers/money';
import { storage } from '@/platform/storage';

/**
 * A payment that was handed to a bank, which has not decided yet. Whatever it pays for is not sold again
 * meanwhile: the bank could take the money for both.
 */
export type BankPayment = {
  /** The payment order. */
  paymentId: string;
  /** In rupees. */
  amount: number;
  /** What the bank was asked for: health credits and vouchers may cover the rest. */
  asked: number;
  businessLine: string;
  /** What it pays for, named by `goods`. */
  paysFor: readonly string[];
  /** The product line's own record of it, for the page that tells how it stands. */
  orderDetails: Record<string, unknown>;
  /** The bank has let it through at last: then what it pays for is bought, and not to be sold again either. */
  isPaid?: boolean;
};

type Id = string | number | null | undefined;

/** One name for everything that can be paid for, whichever page sells it. */
export const goods = {
  membership: 'membership',
  medicine: (patientId: Id, sku: Id) => `medicine ${sku} for ${patientId}`,
  labTest: (patientId: Id, itemId: Id) => `lab test ${itemId} for ${patientId}`,
  consultation: (patientId: Id, doctorId: Id) => `consultation of ${doctorId} for ${patientId}`,
  vaccination: (patientId: Id, dose: Id) => `vaccination ${dose} for ${patientId}`,
  /** Packages are the whole family's, but for the doctor who calls one patient at once. */
  consultationPackage: (packageId: Id, oneTapPatientId?: Id) =>
    oneTapPatientId ? `package ${packageId} for ${oneTapPatientId}` : `package ${packageId}`,
};

const KEY = 'bankPayments';
/** Milliseconds for the back end to tell of one payment: an order that is about to be placed waits for it. */
const LIMIT = 10_000;

async function read() {
  try {
    return JSON.parse((await storage.get(KEY)) ?? '[]') as BankPayment[];
  } catch {
    return [];
  }
}

let lastChange: Promise<unknown> = Promise.resolve();

/** One change after another, or the second would write back what the first has removed. */
function change(edit: (open: BankPayment[]) => BankPayment[]) {
  const changed = lastChange.then(async () => {
    const open = edit(await read());
    await (open.length ? storage.set(KEY, JSON.stringify(open)) : storage.remove(KEY)).catch(() => {});
  });
  lastChange = changed;
  return changed;
}

onSignOut(() => change(() => []));

/** From here on the bank may take the money, also when the application is closed. */
export const handToBank = (payment: BankPayment) =>
  change((open) => [...open.filter(({ paymentId }) => paymentId !== payment.paymentId), payment]);

const paidListeners = createListeners<[payment: BankPayment]>();

/** Tells of a payment that a bank has let through: what it pays for leaves the carts. */
export const onBankPaid = paidListeners.add;

/** The bank has decided. After a refusal everything may be sold again. */
export async function bankDecided(paymentId: string, isPaid: boolean) {
  let decided: BankPayment | undefined;
  await change((open) => {
    decided = open.find((one) => one.paymentId === paymentId);
    return open.filter((one) => one !== decided);
  });
  if (decided && isPaid) paidListeners.tell(decided);
  if (decided) tellNews();
}

/** Loaded when needed: every cart imports this file, and few users have a payment to ask for. */
const statusOf = async (client: VeloraClient, paymentId: string) =>
  (await import('@/graphql/calls/payments')).paymentStatusOf(client, paymentId);

/**
 * The payments that no bank has decided by now, and those that turn out to be paid. Where the back end cannot be
 * asked they count as undecided.
 */
export async function askBankPayments(client: VeloraClient): Promise<BankPayment[]> {
  await lastChange;
  const asked = (await read()).map(async (payment) => {
    const { paymentId } = payment;
    const status = await inTime(statusOf(client, paymentId), 'Asking for the payment', LIMIT).catch(
      () => 'PENDING',
    );
    if (status === 'PENDING') return payment;
    const isPaid = status === 'TXN_SUCCESS';
    await bankDecided(paymentId, isPaid);
    return isPaid ? { ...payment, isPaid } : [];
  });
  return (await Promise.all(asked)).flat();
}

/** The payment among them that pays for any of these things. */
export const bankPaymentFor = (open: readonly BankPayment[], things: readonly string[]) =>
  open.find(({ paysFor }) => paysFor.some((thing) => things.includes(thing)));

/** Why something is not sold that a payment is on its way for, or has arrived for by now. */
export const whyNotSold = ({ asked, isPaid }: Pick<BankPayment, 'asked' | 'isPaid'>) =>
  isPaid
    ? `Your payment of ${rupees(asked)} has come through, and your order is placed. You have not been charged again.`
    : `Your payment of ${rupees(asked)} is being checked by the bank. What it pays for cannot be ordered again until the bank has decided.`;
