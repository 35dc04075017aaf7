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
  /** The bank has refused it, and the user has yet to be told. */
  hasFailed?: boolean;
  /** A part of what it pays for was called off since. */
  isPart?: boolean;
  /** The payer is still at the bank, or has gone without paying. It keeps nobody from buying. */
  isUnbegun?: boolean;
  /** The user has seen that it came through, before this was stored as decided. */
  isShown?: boolean;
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
/** Milliseconds within which a payer at the bank may still pay. */
const TIME_TO_PAY = 24 * 60 * 60 * 1000;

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

/** A payment as it stands by now; nothing where the user need not hear of it any more. */
async function latestOf(client: VeloraClient, payment: BankPayment): Promise<BankPayment | undefined> {
  // Loaded when needed: every cart imports this file, and few users have a payment to ask for.
  const [{ paymentStatusOf }, { isPayable, paymentStateOf }, { calledOffIn }] = await Promise.all([
    import('./paymentOutcome'),
    import('./paymentStates'),
    import('./calledOff'),
  ]);
  const asked = Promise.all([paymentStatusOf(client, payment.paymentId), calledOffIn(client, payment)]);
  const answer = await inTime(asked, 'Asking for the payment', LIMIT).catch(() => undefined);
  if (!answer) return payment;
  const [status, calledOff] = answer;
  const paysFor = payment.paysFor.filter((thing) => !calledOff.includes(thing));
  const isPart = payment.isPart || paysFor.length < payment.paysFor.length;
  const hasFailed = paymentStateOf(status) === 'failed';
  const now = { ...payment, paysFor, isPart, hasFailed, isUnbegun: false };
  if (status === 'PENDING') return now;
  if (calledOff.length && !paysFor.length) return undefined;
  if (hasFailed) return now;
  if (isPayable(status))
    return Date.now() - (payment.at ?? 0) < TIME_TO_PAY ? { ...now, isUnbegun: true } : undefined;
  return status === 'TXN_SUCCESS' ? { ...now, isPaid: true } : undefined;
}

const isDecided = (payment: BankPayment | undefined) => !payment || payment.isPaid || payment.hasFailed;

/**
 * The payments that no bank has decided by now, and those that are paid without the user having been told. What was
 * called off since is not among what they pay for. Where the back end cannot be asked they stay as they were.
 */
export async function askBankPayments(client: VeloraClient): Promise<BankPayment[]> {
  await lastChange;
  const asked = await Promise.all(
    (await read()).map(async (before) => ({ before, now: await latestOf(client, before) })),
  );
  if (!asked.length) return [];
  const decided: (BankPayment | undefined)[] = [];
  let open: BankPayment[] = [];
  await change((stored) => {
    open = stored.flatMap((one) => {
      // Another attempt to pay may have been handed over meanwhile.
      const answer = asked.find(({ before }) => before.paymentId === one.paymentId && before.at === one.at);
      if (!answer) return one;
      const { now } = answer;
      if (!isDecided(one) && isDecided(now)) decided.push(now);
      return (one.isShown && now?.isPaid) || !now ? [] : now;
    });
    return open;
  });
  for (const one of decided) if (one?.isPaid) paidListeners.tell(one);
  if (decided.length) tellNews();
  return open.filter(({ hasFailed, isUnbegun }) => !hasFailed && !isUnbegun);
}

/** For whoever tells of no other: the payments that no bank has decided by now. */
export const askUndecided = async (client: VeloraClient) =>
  (await askBankPayments(client)).filter(({ isPaid }) => !isPaid);

/** From here on the user knows of payments that are decided, and may buy the same again. */
const forget = (isKnown: (payment: BankPayment) => boolean) =>
  change((open) => open.filter((payment) => !isDecided(payment) || !isKnown(payment)));

/** A message has told the user of this payment. */
export const paymentTold = ({ paymentId }: BankPayment) => forget((one) => one.paymentId === paymentId);

/**
 * The page of its result shows that a payment came through: that is no news any more, also if the page closes at
 * once.
 */
export const paidShown = (paymentId: string) =>
  change((open) => open.map((one) => (one.paymentId === paymentId ? { ...one, isShown: true } : one)));

/** How pages know a payment: by its number, by those of its orders, of which there may be several, or by its goods. */
const namesOf = ({ paymentId, paysFor, orderDetails: { orderId, orders } }: BankPayment) => [
  paymentId,
  ...paysFor,
  orderId,
  ...(Array.isArray(orders) ? (orders as { id?: Id; orderAutoId?: Id }[]) : []).flatMap(
    ({ id, orderAutoId }) => [id, orderAutoId],
  ),
];

let seen: Promise<unknown> = Promise.resolve();

/** The user sees how these orders or payments stand, which tells as much as any message. */
export async function ordersSeen(client: VeloraClient, names: readonly Id[]) {
  const isSeen = (payment: BankPayment) =>
    namesOf(payment).some((name) => name && names.includes(name as Id));
  async function forgetSeen() {
    if (!(await read()).some(isSeen)) return;
    // The carts hear of it, too.
    await askBankPayments(client);
    await forget(isSeen);
  }
  const forgotten = forgetSeen();
  seen = Promise.all([seen, forgotten]);
  await forgotten;
}

const beingTold = new Set<string>();
onSignOut(() => beingTold.clear());

/**
 * Hands over, once, the payments that are decided without the user having been told, which is up to the caller. They
 * stay known until `paymentTold`: the application may be closed before the user has read of them.
 */
export async function takeUntold() {
  // Whoever leaves the page of an order at once has seen it all the same.
  await seen;
  await lastChange;
  const nameOf = ({ paymentId, at }: BankPayment) => `${paymentId} ${at}`;
  const untold = (await read()).filter((one) => isDecided(one) && !beingTold.has(nameOf(one)));
  for (const one of untold) beingTold.add(nameOf(one));
  return untold;
}

/** The payment among them that pays for any of these things. */
export const bankPaymentFor = (open: readonly BankPayment[], things: readonly string[]) =>
  open.find(({ paysFor }) => paysFor.some((thing) => things.includes(thing)));

/** Why something is not sold that a payment is on its way for, or has arrived for by now. */
export function whyNotSold({ asked, at = Date.now(), isPaid, isPart }: Omit<BankPayment, 'paysFor'>) {
  // The user may come back long after, and must not take it for the order of today.
  const from = isTodaysDate(at) ? '' : ` from ${dayText(at)}`;
  const again = `the same once more${isPart ? ', or what was cancelled since' : ''}`;
  return isPaid
    ? `Your payment of ${rupees(asked)}${from} has come through, and your order is placed. You have not been charged again. If you want ${again}, please order again.`
    : `Your payment of ${rupees(asked)} is being checked by the bank. What it pays for cannot be ordered again until the bank has decided.`;
}
