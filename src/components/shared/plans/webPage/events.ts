/*
 * Turns what is known of the user, the membership and a plan into the events sent to CleverTap and
 * AppsFlyer. Page events share pageAttributes, and plan events share membershipDates, with
 * planChanged as the common body for cart and payment page. The callers supply a Reader, so
 * nothing here reads a store or a provider. The cart event for AppsFlyer stands apart and compares
 * two prices: 999 against a selling price of 499 leaves 500, so special_price_enabled is "Yes",
 * while equal prices give "No".
 */
import type { Patient } from '@/providers/appCommonValues';
import { AppsFlyerEventName, CleverTapEventName, type CleverTapEvent } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postAppsFlyerEvent, postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import type { OrvanaSubscription } from '@/helpers/membership/heldPlans';
import {
  getOrvanaNoSubscriptionText,
  type PlanSummary,
  type MembershipPlan,
} from '@/helpers/membership/membershipPlans';
import { getUserType } from '@/helpers/profiles';
import { withoutToken } from './model';

/**
 * The family is needed besides the patient because the user type is worked out from all its
 * profiles. A null validity means that no dates are known.
 */
export type Reader = {
  patient?: Patient;
  family: readonly Patient[];
  /** The dates and the plan of the membership. */
  validity: Record<string, unknown> | null;
};

/**
 * The patient may be missing. The UHID then becomes an empty text, while the relation, gender,
 * number and id are undefined.
 */
const pageAttributes = ({ patient, family }: Reader) => ({
  'Patient name': nameOf(patient),
  'Patient UHID': patient?.uhid || '',
  Relation: patient?.relation,
  'Patient age': getAge(patient?.dateOfBirth),
  'Patient Gender': patient?.gender,
  'Mobile Number': patient?.mobileNumber,
  'Customer ID': patient?.id,
  User_Type: getUserType(family),
});

/**
 * The duration comes in milliseconds and is sent as text with one decimal: 1530 becomes "1.5".
 * Zero counts as not measured and is sent as "NA".
 */
export const pageLoaded = (reader: Reader, address: string, milliseconds: number) =>
  postCleverTapEvent(CleverTapEventName.WEB_PAGE_LOADED, {
    ...pageAttributes(reader),
    url: withoutToken(address),
    timeToLoadInSecs: milliseconds ? (milliseconds / 1000).toFixed(1) : 'NA',
  });

export const tokenMissing = (reader: Reader, address: string) =>
  postCleverTapEvent(CleverTapEventName.WEB_PAGE_NOT_LOADING, {
    ...pageAttributes(reader),
    url: address,
    jwtToken: '',
    appGeneratedToken: '',
  });

/**
 * Worked out once when the module loads, and used wherever an event has a field for a membership
 * that is not there.
 */
const none = getOrvanaNoSubscriptionText();

const membershipDates = ({ validity }: Reader) => ({
  orvana_end_date: validity?.endDate ?? none,
  orvana_start_date: validity?.startDate ?? none,
});

/** The membership was shown to somebody. Who has none holds an offer in its place, which has no id. */
export function membershipViewed(
  event: CleverTapEvent,
  reader: Reader,
  source: string | undefined,
  held: Pick<OrvanaSubscription, '_id'> | null,
  plans: readonly PlanSummary[],
) {
  // The validity's plan_id is matched against subPlanId, so both must use the same kind of id. A
  // held membership whose plan is not in the list sends an undefined duration and price; somebody
  // without a membership sends the "none" text for both.
  const plan = plans.find(({ subPlanId }) => subPlanId === reader.validity?.plan_id);
  postCleverTapEvent(event, {
    navigation_source: source,
    ...membershipDates(reader),
    plan_id: reader.validity?.plan_id ?? none,
    customer_id: reader.patient?.id,
    duration_in_months: held?._id ? plan?.durationInMonth : none,
    user_type: getUserType(reader.family),
    price: held?._id ? plan?.price : none,
  });
}

/**
 * Mixes two sources on purpose: the dates are those of the membership in the reader, but the id,
 * duration and price are those of the plan being chosen.
 */
const planChanged = (
  event: CleverTapEvent,
  reader: Reader,
  source: string | undefined,
  plan: Partial<MembershipPlan>,
) =>
  postCleverTapEvent(event, {
    navigation_source: source,
    ...membershipDates(reader),
    plan_id: plan.subPlanId,
    customer_id: reader.patient?.id,
    duration_in_months: plan.durationInMonth,
    user_type: getUserType(reader.family),
    price: plan.currentSellingPrice,
  });

export const planToCart = (reader: Reader, source: string | undefined, plan: Partial<MembershipPlan>) =>
  planChanged(CleverTapEventName.ORVANA_PLAN_TO_CART, reader, source, plan);

export const paymentPageViewed = (
  reader: Reader,
  source: string | undefined,
  plan: Partial<MembershipPlan>,
) =>
  planChanged(
    CleverTapEventName.ORVANA_PAYMENT_PAGE_VIEWED_STANDALONE_ORVANA_PURCHASE_PAGE,
    reader,
    source,
    plan,
  );

/**
 * Spreads the reader into a copy with a null validity, so both dates are sent as "none" and the
 * caller's own reader keeps its dates.
 */
export const planFromCart = (reader: Reader, source: string | undefined, plan: MembershipPlan) =>
  planChanged(CleverTapEventName.ORVANA_PLAN_REMOVE_FROM_CART, { ...reader, validity: null }, source, plan);

type Buyer = { mobileNumber?: string | null; partnerId?: string | null };

/** A plan went into a cart, or out of it. */
export const postAppsFlyerOrvanaAddRemoveCartEvent = (
  plan: MembershipPlan,
  source: string | undefined,
  change: 'add' | 'remove',
  patient: Buyer | undefined,
) =>
  postAppsFlyerEvent(
    change === 'add' ? AppsFlyerEventName.ORVANA_ADD_TO_CART : AppsFlyerEventName.ORVANA_REMOVE_FROM_CART,
    {
      userId: patient?.mobileNumber,
      navigation_source: source,
      price: plan.currentSellingPrice,
      duration_in_month: plan.durationInMonth,
      orvana_plan_id: plan.subPlanId,
      corporate_name: patient?.partnerId,
      af_currency: 'INR',
      af_revenue: plan.currentSellingPrice,
      special_price_enabled: (plan.price ?? 0) - (plan.currentSellingPrice ?? 0) <= 0 ? 'No' : 'Yes',
    },
  );
