/*
 * Answers the queries about a user's memberships, packages, plan prices, cashback and savings.
 * Most resolvers first resolve the account from the mobile number, then read its last membership
 * and corporate plan, and shape them with the record builders or by hand. The overview queries
 * differ in what they show: V2 groups records by plan family and shows plans the user does not
 * hold, while the others list what is held, filtered by the statuses asked for. Payment details
 * come from the purchase where there is one, and otherwise from a payment made up once per
 * account.
 */
import { corporatePlan, orvanaBenefits, varaPlans } from '../../demo/memberships.ts';
import { appointmentsOf } from '../consultations/appointments.ts';
import { perAccount, type Account } from '../core/accounts.ts';
import { packageOf, packagesOf } from '../core/consultPackages.ts';
import { originOf, ownMobile, type Context } from '../core/context.ts';
import { DAY, dayText } from '../core/dates.ts';
import { newDocumentName, offerDocument } from '../core/documents.ts';
import { refuse } from '../core/errors.ts';
import { lastMembershipOf, orvanaPlanId, orvanaPlans, type Membership } from '../core/membership.ts';
import { round, rupees } from '../core/money.ts';
import { pictureAddress } from '../core/pictures.ts';
import { cashbackPercentages } from '../pharmacy/memberCashback.ts';
import { hasBeen, ordersOf } from '../pharmacy/orders.ts';
import { standardDeliveryCharge } from '../pharmacy/pricing.ts';
import { benefitRecord, isWithPartner } from './benefits.ts';
import { corporatePlanOf } from './corporate.ts';
import {
  corporateRecord,
  orvanaRecord,
  packageRecord,
  planSummary,
  statusOf,
  varaRecord,
} from './membershipRecords.ts';
import { boughtPlansOf, boughtRecord, orvanaName } from './subscriptions.ts';

/** A membership can be renewed when it is about to end. */
const RENEWABLE = 30 * DAY;

type Mobile = { mobile_number: string };

const found = <Response>(response: Response) => ({ code: 200, success: true, message: 'Success', response });

export function GetAllUserSubscriptionsWithPlanBenefitsV2(
  _: unknown,
  { mobile_number }: Mobile,
  context: Context,
) {
  const account = ownMobile(context, mobile_number);
  const origin = originOf(context);
  // corporateRecord also describes an ended package, so the check for a running one comes first.
  // Without it the value is null, and spreading that below adds no key.
  const corporate = corporatePlanOf(account) && corporateRecord(origin, account);
  // The VELORA and VARA entries are there for every account, held or not, so that selling pages
  // have something to show; their status tells the difference.
  return found({
    VELORA: [orvanaRecord(origin, account)],
    VARA: [varaRecord(origin, account)],
    VELORA_CONSULT: packagesOf(account).map((held) => packageRecord(origin, account, held)),
    ...(corporate && { [corporatePlan.group]: [corporate] }),
  });
}

/** The payment for the membership that members of the demonstration have had from the beginning. */
const firstPayments = perAccount((account) => {
  // Runs within perAccount, so the account keeps one invoice name and the link stays the same from
  // one answer to the next.
  const invoice = newDocumentName();
  const { startsAt = '' } = lastMembershipOf(account) ?? {};
  // Takes the last plan in the list, whatever sub-plan the membership itself names.
  const { currentSellingPrice: price } = orvanaPlans.at(-1)!;
  offerDocument(invoice, () => [
    '# Velorahub: invoice of a plan',
    `${orvanaName}, from ${dayText(startsAt)}`,
    `Amount Paid: ${rupees(price)}`,
  ]);
  return { invoice, price };
});

function paymentReferenceOf(context: Context, account: Account, { id }: Membership) {
  // A bought membership can be found by its id because its start in subscriptions.ts overwrites
  // the membership's id with that of the purchase. A membership with no match was there from the
  // beginning and gets the made-up payment.
  const plan = boughtPlansOf(account).find((one) => one.id === id);
  if (plan) return boughtRecord(context, plan).payment_reference;
  const { invoice, price } = firstPayments(account);
  return {
    amount_paid: price,
    HC_used: 0,
    purchase_via_HC: false,
    invoice_url: `${originOf(context)}/documents/${invoice}`,
  };
}

type Statuses = Mobile & { status?: string[] | null };
/**
 * Without a list every status is wanted; an empty list wants none. Only the asked statuses are put
 * in lower case, so `status` must already be: "ACTIVE" matches 'active'.
 */
const wanted = (status: string, { status: statuses }: Statuses) =>
  !statuses || statuses.some((one) => one.toLowerCase() === status);

export function GetSubscriptionsOfUserByStatus(_: unknown, asked: Statuses, context: Context) {
  const account = ownMobile(context, asked.mobile_number);
  const membership = lastMembershipOf(account);
  const corporate = corporatePlanOf(account);
  // Built for an ended membership too. Days are rounded up: 1.2 days left gives 2, and an end 1.5
  // days ago gives -1. renewNow is true with 29 days left and stays true after the end.
  const own = membership && {
    _id: membership.id,
    status: statusOf(membership),
    start_date: membership.startsAt,
    end_date: membership.endsAt,
    expires_in: Math.ceil((Date.parse(membership.endsAt) - Date.now()) / DAY),
    plan_id: membership.subPlanId,
    payment_reference: paymentReferenceOf(context, account, membership),
    renewNow: Date.parse(membership.endsAt) - Date.now() < RENEWABLE,
    source_meta_data: { source_identifier: 'MOBILE' },
  };
  // Partner customers hold the first plan of the list, the same level that varaRecord marks as
  // active.
  const partner = { _id: varaPlans[0]!.id, name: varaPlans[0]!.name, status: 'active' };
  // The partner's and the employer's plans appear here only while active, so one check of that
  // status serves both.
  const isActiveWanted = wanted('active', asked);
  return found({
    VELORA: own && wanted(own.status, asked) ? [own] : [],
    VARA: isWithPartner(account) && isActiveWanted ? [partner] : [],
    ...(corporate &&
      isActiveWanted && {
        [corporatePlan.group]: [{ _id: corporate.id, plan_id: corporatePlan.id, status: 'active' }],
      }),
  });
}

/** What the page of one's memberships lists. */
export function GetAllUserSubscriptionsWithPlanBenefits(_: unknown, asked: Statuses, context: Context) {
  const account = ownMobile(context, asked.mobile_number);
  const origin = originOf(context);
  const membership = lastMembershipOf(account);
  // Plans that are not held give undefined, null or false and are filtered out. An ended corporate
  // package stays in, as corporateRecord returns it with the status 'disabled'. The cast gives the
  // three record shapes one type, so the compiler does not check a field that only some of them
  // have.
  const records = [
    membership && orvanaRecord(origin, account),
    isWithPartner(account) && varaRecord(origin, account),
    corporateRecord(origin, account),
  ].filter((record) => !!record) as ReturnType<typeof corporateRecord>[];
  // Only the membership has sub-plans and a payment here. Other plans repeat their plan id as the
  // sub-plan and have null for the payment.
  const subscriptions = records
    .map((record) => record!)
    .filter(({ status }) => wanted(status, asked))
    .map((record) => ({
      _id: record._id,
      status: record.status,
      plan_id: record.plan_id,
      sub_plan_id: record.plan_id === orvanaPlanId ? membership?.subPlanId : record.plan_id,
      start_date: record.start_date,
      end_date: record.subscriptionEndDate,
      aggregated_end_date: record.subscriptionEndDate,
      payment_reference:
        membership && record.plan_id === orvanaPlanId
          ? paymentReferenceOf(context, account, membership)
          : null,
      group_plan: {
        name: record.name,
        plan_id: record.plan_id,
        meta: { is_corporate_plan: record.plan_id === corporatePlan.id },
      },
      membership_card_details: {
        // The partner bank's plan has no icon of its own.
        icon_details:
          record.plan_id === varaPlans[0]!.id
            ? null
            : { mobile_version: pictureAddress(origin, 'tile', 'identification-card') },
        cta_details: [{ label: 'VIEW DETAILS', mobile_action: 'MembershipDetails' }],
      },
      benefits: record.benefits,
    }));
  return { code: 200, success: true, message: 'Success', subscriptions };
}

export function GetPlanDetailsByPlanId(_: unknown, { plan_id }: { plan_id: string }) {
  // The membership is not among the consultation packages, so it is answered first, from its
  // ready-made summary.
  if (plan_id === orvanaPlanId)
    return { response: { _id: plan_id, name: orvanaName, plan_id, plan_summary: planSummary } };
  const offer = packageOf(plan_id);
  if (!offer) throw refuse('INVALID_PLAN');
  // The names shift here: the list price becomes `price`, and the package's own `price`, which is
  // what it costs now, becomes `currentSellingPrice`.
  const plan_summary = offer.plans.map((plan) => ({
    subPlanId: plan.id,
    durationInMonth: plan.months,
    price: plan.listPrice,
    currentSellingPrice: plan.price,
    defaultPack: !!plan.preselected,
  }));
  return { response: { _id: plan_id, name: offer.name, plan_id, plan_summary } };
}

export function GetCashbackDetailsOfPlanById(_: unknown, { plan_id }: { plan_id: string }) {
  // Cashback belongs to the membership alone, so a package id is refused even though
  // GetPlanDetailsByPlanId knows it.
  if (plan_id !== orvanaPlanId) throw refuse('INVALID_PLAN');
  return found({ meta: { cashback: cashbackPercentages } });
}

/** What members of the demonstration saved before their first sign-in. */
const before = { consult: 240, pharma: 186.5, diagnostics: 320, delivery: 98 };

/**
 * An order that has had one of these statuses counts as no saving.
 */
const cameToNothing = ['CANCELLED', 'PAYMENT_FAILED', 'PAYMENT_ABORTED'];

export function GetOrvanaSavingsOfUserByMobile(_: unknown, { mobile_number }: Mobile, context: Context) {
  const account = ownMobile(context, mobile_number);
  const membership = lastMembershipOf(account);
  // Infinity lies after every order and booking, so without a membership both filters below come
  // out empty.
  const since = membership ? Date.parse(membership.startsAt) : Infinity;
  const first = account.kind === 'member' ? before : { consult: 0, pharma: 0, diagnostics: 0, delivery: 0 };
  // Counts orders made since the membership began that earned membership cashback and did not fall
  // through.
  const orders = ordersOf(account).filter(
    (order) =>
      order.createdAt >= since &&
      order.cashback.orvana &&
      !cameToNothing.some((status) => hasBeen(order, status)),
  );
  // A consultation counts once it is completed, by the time it was booked and not by when it took
  // place.
  const consultations = appointmentsOf(account).filter(
    ({ bookedAt, status, costs }) => bookedAt >= since && status === 'COMPLETED' && costs.cashback,
  );
  // Adds to the starting amounts: 186.5 for pharma and two orders with 10.25 and 5 cashback give
  // 201.75. Each counted order without a delivery charge adds one standard charge to `delivery`.
  // Diagnostics keeps its starting amount, as nothing is added to it here.
  const savings = {
    ...first,
    consult: first.consult + consultations.reduce((sum, { costs }) => sum + (costs.cashback ?? 0), 0),
    pharma: round(first.pharma + orders.reduce((sum, { cashback }) => sum + cashback.orvana, 0)),
    delivery:
      first.delivery +
      orders.filter(({ deliveryCharges }) => !deliveryCharges).length * standardDeliveryCharge,
  };
  const benefits = orvanaBenefits.map((row) => benefitRecord(originOf(context), account, row));
  // An ended membership still shows its benefits, since `membership` is the last one and need not
  // be running.
  return found({ savings, benefits: membership ? benefits : [] });
}
