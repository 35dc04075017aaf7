/*
 * Sells memberships and consultation packages, starts them once they are paid and takes packages
 * back. CreateUserSubscription prices the offer, registers a purchase and stores a Bought entry;
 * when the purchase settles successfully, `begin` starts the plan and gives it the entry's id.
 * That shared id is how records, refunds and cancelling find their way from a held plan to its
 * purchase. CancelSubscription handles packages only and refunds what was paid, less what is still
 * booked.
 */
import { randomUUID } from 'node:crypto';
import { appointmentsOf } from '../consultations/appointments.ts';
import { newDocumentName, offerDocument } from '../core/documents.ts';
import { perAccount, type Account } from '../core/accounts.ts';
import { giveBackPackage, packageOf, packagesOf, planOf, startPackage } from '../core/consultPackages.ts';
import { originOf, ownMobile, signedIn, type Context } from '../core/context.ts';
import { couponOn } from '../core/coupons.ts';
import { DAY, dayText } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { creditsOf } from '../core/healthCredits.ts';
import { membershipOf, orderMembership, orvanaPlanId, orvanaPlans } from '../core/membership.ts';
import { givenIn } from '../core/ledger.ts';
import { round, rupees, sumOf } from '../core/money.ts';
import { send } from '../core/outbox.ts';
import { paidLines } from '../core/paidRecord.ts';
import {
  newPaymentOrderId,
  paidFor,
  purchasesPaidBy,
  registerPurchase,
  type Purchase,
} from '../core/purchases.ts';
import { giveBack, refundsFor, toldBack } from '../core/refunds.ts';
import { beginPayment, ownPaymentOrder } from '../payments/paymentOrders.ts';

type Maybe<Value> = Value | null | undefined;

export const orvanaName = 'ORVANA PLAN';

/** The membership, or a package of consultations. */
function offerOf(planId: string, subPlanId: string) {
  // Both ids must match. A membership id with an unknown sub-plan falls through to the packages
  // and is refused there unless they know it.
  const membership = planId === orvanaPlanId && orvanaPlans.find((plan) => plan.subPlanId === subPlanId);
  if (membership) {
    const { currentSellingPrice: price, durationInMonth: months } = membership;
    return {
      name: orvanaName,
      planName: `${months} months`,
      about: 'Lower prices for members',
      price,
      months,
    };
  }
  const found = packageOf(planId);
  const plan = planOf({ planId, subPlanId });
  if (!found || !plan) throw refuse('INVALID_PLAN');
  return {
    name: found.name,
    planName: plan.name,
    about: found.about,
    price: plan.price,
    months: plan.months,
  };
}

/** A plan that was bought here. */
export type Bought = ReturnType<typeof offerOf> & {
  /**
   * Given to the started membership or package as well, so both can be looked up by it.
   */
  id: string;
  planId: string;
  subPlanId: string;
  at: Date;
  /**
   * Until the payment succeeds, this and the end are an estimate made when ordering; `begin` puts
   * the real dates in.
   */
  startsAt: Date;
  endsAt: Date;
  purchase: Purchase;
  invoice: string;
  isCancelled?: boolean;
  /** Missing for packages. */
  ordered?: ReturnType<typeof orderMembership>;
};

/**
 * Entries are only appended: unpaid and cancelled plans stay, and callers have to tell them apart.
 */
const bought = perAccount((): Bought[] => []);
export const boughtPlansOf = (account: Account): readonly Bought[] => bought(account);

/**
 * Works on a copy, so `start` is left as it was. A day that the month lacks rolls over: 31 August
 * plus 6 months is 3 March, or 2 March in a leap year.
 */
const monthsFrom = (start: Date, months: number) => {
  const end = new Date(start);
  end.setMonth(end.getMonth() + months);
  return end;
};

const invoiceOf = ({ name, planName, startsAt, endsAt, purchase }: Bought) => [
  '# Velorahub: invoice of a plan',
  `${name}, ${planName}`,
  `From ${dayText(startsAt)} to ${dayText(endsAt)}`,
  '',
  `Total: ${rupees(purchase.amount)}`,
  ...paidLines(paidFor(purchase), refundsFor(purchase)),
];

/**
 * Runs when the purchase has settled successfully and the plan is still needed, not when it is
 * ordered.
 */
function begin(account: Account, plan: Bought) {
  const { planId, subPlanId, id, ordered } = plan;
  const begun = ordered?.begin() ?? startPackage(account, planId, subPlanId);
  // Without this, refundPackage and the payment reference in membership.ts could not match the
  // held plan to its purchase.
  begun.id = id;
  plan.startsAt = new Date(begun.startsAt);
  plan.endsAt = new Date(begun.endsAt);
  // Uses the name chosen when ordering, so the link in boughtRecord leads here once the status is
  // 'active'.
  offerDocument(plan.invoice, () => invoiceOf(plan));
  // Whoever left while a bank still decided learns it from here.
  send(account.mobile, {
    channel: 'sms',
    text: `Velorahub: your ${plan.name} is active till ${dayText(plan.endsAt)}.`,
  });
}

/**
 * A payment that failed and one that was broken off look the same to the client.
 */
const statuses = {
  TXN_SUCCESS: 'active',
  TXN_FAILURE: 'payment_failed',
  TXN_ABORTED: 'payment_failed',
  PENDING: 'payment_pending',
};

/** A plan that was bought, as every answer about payments and plans tells it. */
export function boughtRecord(context: Context, plan: Bought) {
  const { id, planId, subPlanId, name, planName, about, price, startsAt, endsAt, purchase } = plan;
  const { payment } = purchase;
  const paid = paidFor(purchase);
  const mobileNumber = `+91${purchase.account.mobile}`;
  // Cancelling outweighs the payment, which itself stays successful. A purchase with no payment
  // yet counts as pending.
  const status = plan.isCancelled ? 'CANCELLED' : statuses[payment?.status ?? 'PENDING'];
  // A plan of 499 paid with credits shows amount_paid 0, HC_used 499 and purchase_via_HC true. The
  // duration is rounded to whole days, so an hour gained or lost to a clock change does not
  // matter.
  return {
    _id: id,
    mobile_number: mobileNumber,
    status,
    start_date: startsAt.toISOString(),
    end_date: endsAt.toISOString(),
    expires_in: Math.ceil((endsAt.getTime() - Date.now()) / DAY),
    // As the result of its payment names it.
    order_id: `${mobileNumber}-${subPlanId}`,
    plan_id: planId,
    sub_plan_id: subPlanId,
    group_plan_id: planId,
    transaction_date_time: plan.at.toISOString(),
    payment_reference: {
      payment_status: payment?.status ?? 'PENDING',
      // Without the health credits, which stand beside it.
      amount_paid: round(givenIn(paid) - paid.credits),
      HC_used: paid.credits,
      purchase_via_HC: paid.credits > 0,
      selling_price: price,
      invoice_url: status === 'active' ? `${originOf(context)}/documents/${plan.invoice}` : null,
    },
    group_plan: {
      _id: planId,
      name,
      plan_id: planId,
      status,
      price,
      valid_duration: Math.round((endsAt.getTime() - startsAt.getTime()) / DAY),
      plan_summary: planId === orvanaPlanId ? orvanaPlans : [],
      meta: { description: about, is_corporate_plan: false },
    },
    group_sub_plan: { plan_id: subPlanId, name: planName },
  };
}

/**
 * Packages have no `ordered`, so the comparison is with undefined and they are always needed. Only
 * a membership that answers false is not.
 */
const isNeeded = ({ ordered }: Bought) => ordered?.isNeeded() !== false;

/**
 * Compares the purchase objects themselves, and leaves out memberships that are not needed any
 * more.
 */
export const boughtWith = ({ purchases }: { purchases: readonly Purchase[] }) =>
  purchases.flatMap((purchase) =>
    bought(purchase.account).filter((plan) => plan.purchase === purchase && isNeeded(plan)),
  );

/** Nobody needs two memberships: one that was ordered by itself and not paid makes room for the next. */
function withdrawUnpaid(account: Account) {
  for (const { planId, purchase } of bought(account)) {
    // Without a payment the status is empty text, which is in neither case. A pending payment is
    // spared because the bank may still take the money.
    const isBeingPaid = ['TXN_SUCCESS', 'PENDING'].includes(purchase.payment?.status ?? '');
    // A membership that shares its payment order with another purchase is kept, since withdrawing
    // it would change what that order costs.
    const isAlone = purchasesPaidBy(account, purchase.paymentOrderId).length === 1;
    if (planId === orvanaPlanId && !isBeingPaid && isAlone) purchase.isWithdrawn = true;
  }
}

type CreateArguments = {
  UserSubscription: {
    mobile_number: string;
    plan_id: string;
    sub_plan_id?: Maybe<string>;
    payment_reference?: Maybe<{
      purchase_via_HC?: Maybe<boolean>;
      coupon_used_details?: Maybe<{ coupon_code?: Maybe<string> }>;
    }>;
  };
};

export function CreateUserSubscription(
  _: unknown,
  { UserSubscription: input }: CreateArguments,
  context: Context,
) {
  const account = ownMobile(context, input.mobile_number);
  const planId = input.plan_id;
  const subPlanId = input.sub_plan_id ?? '';
  const offer = offerOf(planId, subPlanId);
  const { coupon_used_details, purchase_via_HC: withCredits } = input.payment_reference ?? {};
  const code = coupon_used_details?.coupon_code;
  // The coupon is judged against the full price and whether the user is a member now. Without a
  // code the discount is 0.
  const coupon = code ? couponOn(code, 'Subs', offer.price, !!membershipOf(account)) : { discount: 0 };
  if ('reason' in coupon) throw refuse('INVALID_COUPON');
  // 499 with a discount of 50 leaves 449.
  const amount = round(offer.price - coupon.discount);
  // Credits must cover the whole amount; paying a part with them is not possible here. The
  // shortage is told in the answer and not thrown.
  if (withCredits && creditsOf(account).available < amount)
    return { code: 400, success: false, message: 'You do not have enough Health Credits for this plan.' };

  // Stands after every refusal, so a bad coupon or too few credits leaves the earlier order alone,
  // and before the new entry is stored, so that one is not withdrawn.
  if (planId === orvanaPlanId) withdrawUnpaid(account);
  const id = randomUUID();
  const at = new Date();
  // A renewal goes on where the running membership ends.
  const running = planId === orvanaPlanId ? membershipOf(account) : null;
  const purchase = registerPurchase({
    paymentOrderId: newPaymentOrderId(),
    account,
    businessLine: planId === orvanaPlanId ? 'subscription' : 'packages',
    amount,
    orderIds: [id],
    // `plan` is declared further down, so this callback and `standingOf` may only run after that;
    // called during registration they would throw.
    onSettled: ({ status }) => {
      // A membership that is paid but not needed does not start.
      if (status === 'TXN_SUCCESS' && isNeeded(plan)) begin(account, plan);
    },
    standingOf: () => (plan.isCancelled || !isNeeded(plan) ? 'gone' : 'awaited'),
  });
  // With a membership that ends in 20 days, three months are counted from that end and not from
  // today. Packages are always counted from now.
  const plan: Bought = {
    ...offer,
    id,
    planId,
    subPlanId,
    at,
    startsAt: at,
    endsAt: monthsFrom(running ? new Date(running.endsAt) : at, offer.months),
    purchase,
    invoice: newDocumentName(),
    ordered: planId === orvanaPlanId ? orderMembership(account, subPlanId) : undefined,
  };
  bought(account).push(plan);
  // Credits pay the full amount at once through the ordinary payment path. The answer is built
  // afterwards, so it shows the payment as that call left it.
  if (withCredits)
    beginPayment(ownPaymentOrder(context, purchase.paymentOrderId), {
      healthCredits: amount,
      cash: 0,
      online: 0,
    });
  return { code: 200, success: true, message: 'Subscription created', response: boughtRecord(context, plan) };
}

/** Packages can be given back until three days after the first booking. */
const GRACE = 3 * DAY;

export function isCancellable(account: Account, packageId: string) {
  const bookings = appointmentsOf(account).filter(({ plan }) => plan?.packageId === packageId);
  // Without bookings the minimum of nothing is Infinity, so the package can be given back at any
  // time. Cancelled bookings count too: one made on Monday at 10:00 sets the limit to Thursday at
  // 10:00, even if it was called off.
  const first = Math.min(...bookings.map(({ bookedAt }) => bookedAt));
  return Date.now() < first + GRACE;
}

/** Gives back what was paid, less the price of the consultations that are still booked with it. */
function refundPackage(account: Account, id: string) {
  const plan = bought(account).find((one) => one.id === id);
  // A package that was not bought through this module has no payment to return, so it ends without
  // a refund.
  if (!plan) return undefined;
  plan.isCancelled = true;
  // Cancelled and transferred bookings cost nothing; completed ones do.
  const booked = appointmentsOf(account).filter(
    (one) => one.plan?.packageId === id && !['CANCELLED', 'TRANSFERRED'].includes(one.status),
  );
  const { purchase } = plan;
  const before = sumOf(purchase.refunds, ({ amount, healthCredits }) => amount + healthCredits);
  // Paid 1000, one booking at 400 and nothing returned yet gives 600. If that booking is cancelled
  // and this runs again, 1000 - 0 - 600 gives the remaining 400, so nothing is paid out twice.
  const due = round(givenIn(paidFor(purchase)) - sumOf(booked, ({ doctor }) => doctor.fees.ONLINE) - before);
  // Bookings can cost as much as the package or more; then nothing is returned, and nothing is
  // charged either.
  return due > 0
    ? giveBack(purchase, id, { amount: due, isGiven: true, reason: 'Package given back' })
    : undefined;
}

type CancelArguments = { CancelSubscriptionInput: { subscription_id: string } };

export function CancelSubscription(
  _: unknown,
  { CancelSubscriptionInput: { subscription_id } }: CancelArguments,
  context: Context,
) {
  const account = signedIn(context);
  const packages = packagesOf(account);
  // Looks among the account's own packages only, so a membership, or the package of someone else,
  // is refused.
  const held = packages.find(({ id }) => id === subscription_id);
  if (!held) throw refuse('INVALID_SUBSCRIPTION');
  const isAllowed = isCancellable(account, held.id);
  if (isAllowed) {
    // The refund is handed over as a function and not as an amount, because what is due depends on
    // the bookings at the time it runs.
    const refund = giveBackPackage(account, held.id, () => refundPackage(account, held.id));
    const text = `Velorahub: your ${packageOf(held.planId)!.name} is cancelled.${toldBack(refund)}`;
    send(account.mobile, { channel: 'sms', text });
  }
  // Past the limit nothing has changed: the answer carries 400 and the package stays 'active'.
  return {
    code: isAllowed ? 200 : 400,
    success: isAllowed,
    message: isAllowed ? 'Subscription cancelled' : 'This package can no longer be cancelled.',
    response: {
      _id: held.id,
      mobile_number: `+91${account.mobile}`,
      status: isAllowed ? 'CANCELLED' : 'active',
      start_date: new Date(held.startsAt).toISOString(),
      end_date: new Date(held.endsAt).toISOString(),
    },
  };
}
