import { createListeners } from '@/common/listeners';
import { tellNews } from '@/common/news';
import { onSignOut } from '@/common/session';
import { inTime } from '@/common/inTime';
import type { VeloraClient } from '@/graphql/client/client';
import { dayText, isTodaysDate } from '@/helpers/dates';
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
  /** When it was handed over, in milliseconds. */
  at?: number;
  /** The bank has let it through at last, and the user has yet to be told before any of it is sold again. */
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
  change((open) => [
    ...open.filter(({ paymentId }) => paymentId !== payment.paymentId),
    { ...payment, at: Date.now() },
  ]);

const paidListeners = createListeners<[payment: BankPayment]>();

/** Tells of a payment that a bank has let through: what it pays for leaves the carts. */
export const onBankPaid = paidListeners.add;

/**
 * Notes what a bank has decided, of which everybody else hears once. With `untold` the payment stays known, for the
 * user has yet to be told.
 */
async function note(paymentId: string, isPaid: boolean, untold?: BankPayment) {
  let known: BankPayment | undefined;
  await change((open) => {
    known = open.find((one) => one.paymentId === paymentId);
    return open.flatMap((one) => (one === known ? (untold ?? []) : one));
  });
  if (!known || known.isPaid) return;
  if (isPaid) paidListeners.tell(untold ?? known);
  tellNews();
}

/** The bank has decided, and the user knows. Everything may be sold again. */
export const bankDecided = (paymentId: string, isPaid: boolean) => note(paymentId, isPaid);

/** Loaded when needed: every cart imports this file, and few users have a payment to ask for. */
async function askFor(client: VeloraClient, paymentId: string) {
  const { calledOffOf, paymentStatusOf } = await import('@/graphql/calls/payments');
  const [status, calledOff] = await Promise.all([
    paymentStatusOf(client, paymentId),
    calledOffOf(client, paymentId),
  ]);
  return { status, calledOff };
}

/**
 * The payments that no bank has decided by now, and those that are paid without the user having been told. What was
 * called off since is not among what they pay for. Where the back end cannot be asked they stay as they were.
 */
export async function askBankPayments(client: VeloraClient): Promise<BankPayment[]> {
  await lastChange;
  const asked = (await read()).map(async (payment) => {
    const { paymentId } = payment;
    const answer = await inTime(askFor(client, paymentId), 'Asking for the payment', LIMIT).catch(() => null);
    if (!answer) return payment;
    const paysFor = payment.paysFor.filter((thing) => !answer.calledOff.includes(thing));
    if (answer.status === 'PENDING') return { ...payment, paysFor };
    const isPaid = answer.status === 'TXN_SUCCESS' && paysFor.length > 0;
    const untold = isPaid ? { ...payment, paysFor, isPaid } : undefined;
    await note(paymentId, isPaid, untold);
    return untold ?? [];
  });
  return (await Promise.all(asked)).flat();
}

/** For whoever tells of no other: the payments that no bank has decided by now. */
export const askUndecided = async (client: VeloraClient) =>
  (await askBankPayments(client)).filter(({ isPaid }) => !isPaid);

/** By which numbers the user finds what was paid for: medicines come in several orders. */
const orderIdsOf = ({ orderDetails: { orderId, orders } }: BankPayment) => [
  orderId,
  ...(Array.isArray(orders) ? (orders as { orderAutoId?: Id }[]) : []).map(({ orderAutoId }) => orderAutoId),
];

/** The user sees these orders, which tells as much as any message that they are paid. */
export async function ordersSeen(client: VeloraClient, orderIds: readonly Id[]) {
  const isSeen = (payment: BankPayment) =>
    orderIdsOf(payment).some((id) => id && orderIds.includes(id as Id));
  if (!(await read()).some(isSeen)) return;
  const seen = (await askBankPayments(client)).filter((payment) => payment.isPaid && isSeen(payment));
  await Promise.all(seen.map(({ paymentId }) => bankDecided(paymentId, true)));
}

/** The payment among them that pays for any of these things. */
export const bankPaymentFor = (open: readonly BankPayment[], things: readonly string[]) =>
  open.find(({ paysFor }) => paysFor.some((thing) => things.includes(thing)));

/** Why something is not sold that a payment is on its way for, or has arrived for by now. */
export function whyNotSold({ asked, at = Date.now(), isPaid }: Pick<BankPayment, 'asked' | 'at' | 'isPaid'>) {
  // The user may come back long after, and must not take it for the order of today.
  const from = isTodaysDate(at) ? '' : ` from ${dayText(at)}`;
  return isPaid
    ? `Your payment of ${rupees(asked)}${from} has come through, and your order is placed. You have not been charged again. If you want the same once more, please order again.`
    : `Your payment of ${rupees(asked)} is being checked by the bank. What it pays for cannot be ordered again until the bank has decided.`;
}
