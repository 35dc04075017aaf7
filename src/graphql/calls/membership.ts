/*
 * Asks the back end about a user's membership: banners, subscriptions, plans and savings. The
 * calls keep no state and use the client they are given, but a failure leaves them in different
 * ways. `getUserBannersList` reports a failed query and throws it again, the plain queries hand
 * over the client's own promise, and `fetchOrvanaSavings` turns a failure into null.
 */
import { send } from '@/platform/http';
import { AppConfig } from '@/config/AppConfig';
import type { VeloraClient } from '@/graphql/client/client';
import {
  GET_ALL_GROUP_BANNERS_OF_USER,
  GET_ALL_USER_SUSBSCRIPTIONS_WITH_PLAN_BENEFITS,
  GET_ORVANA_SAVINGS_OF_USER_BY_MOBILE,
  GET_PLAN_DETAILS_BY_PLAN_ID,
  GET_SUBSCRIPTIONS_OF_USER_BY_STATUS,
} from '@/graphql/documents/membership/membership';
import type { BannerDisplayType } from '@/graphql/enums/payments';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';
import { CommonBugFender } from '@/platform/logging';

type BannerAnswer = ResultOf<typeof GET_ALL_GROUP_BANNERS_OF_USER>;
type GroupBanner = NonNullable<NonNullable<BannerAnswer['GetAllGroupBannersOfUser']>['response']>[number];

/**
 * Null, missing and empty lists all become undefined. The copies are shallow: a caller may set a
 * banner's own fields without touching the answer, but nested objects are still shared with it.
 */
const bannersIn = (answer: BannerAnswer | undefined) => {
  const banners = answer?.GetAllGroupBannersOfUser?.response;
  return banners?.length ? banners.map((banner) => ({ ...banner })) : undefined;
};

/** The banners of a page; nothing, rather than an empty list, when there are none. */
export async function getUserBannersList(
  client: VeloraClient,
  patient: { mobileNumber?: string | null } | null | undefined,
  bannerContext: string,
  displayTypes: (keyof typeof BannerDisplayType)[] = ['banner'],
): Promise<GroupBanner[] | undefined> {
  // The setting has the same name as the imported query document, so it is renamed to `file`;
  // otherwise it would hide the document that the query below needs.
  const { IS_LEANER_VERSION, GET_ALL_GROUP_BANNERS_OF_USER: file } = AppConfig.Configuration;
  if (IS_LEANER_VERSION && file) {
    // The outer `data` is the body of the HTTP answer, the inner one the answer within it. This
    // way needs no mobile number, and a failure here rejects without the report made below.
    const { data } = await send<{ data?: BannerAnswer }>({ method: 'GET', url: file });
    return bannersIn(data.data);
  }
  // Covers a missing patient as well as a null or empty number; no query is sent.
  if (!patient?.mobileNumber) return undefined;
  try {
    const { data } = await client.query({
      query: GET_ALL_GROUP_BANNERS_OF_USER,
      variables: {
        mobile_number: patient.mobileNumber,
        banner_context: bannerContext,
        user_state: 'LOGGED_IN',
        banner_display_type: displayTypes,
      },
    });
    return bannersIn(data);
  } catch (error) {
    void CommonBugFender('ConsultRoom_GetAllGroupBannersOfUser', error);
    // Thrown on so that callers can tell a failure from undefined, which means no banners.
    throw error;
  }
}

/** With the country prefix, like every number that the membership takes. */
export const getUserSubscriptions = (client: VeloraClient, mobileNumber: string) =>
  client.query({
    query: GET_ALL_USER_SUSBSCRIPTIONS_WITH_PLAN_BENEFITS,
    variables: { mobile_number: mobileNumber },
  });

export const getUserSubscriptionStatus = (
  client: VeloraClient,
  variables: VariablesOf<typeof GET_SUBSCRIPTIONS_OF_USER_BY_STATUS>,
) => client.query({ query: GET_SUBSCRIPTIONS_OF_USER_BY_STATUS, variables });

/**
 * The plan id is read from the configuration at each call, not once when the module loads.
 */
export const fetchOrvanaMembershipPlans = (client: VeloraClient) =>
  client.query({
    query: GET_PLAN_DETAILS_BY_PLAN_ID,
    variables: { plan_id: AppConfig.Configuration.ORVANA_PLAN_ID },
  });

/** How often a benefit was used stands in `attribute_type`. */
type SavingsBenefit = {
  attribute?: string | null;
  attribute_type?: { total?: number; used?: number } | null;
  [more: string]: unknown;
};

/**
 * The response is cast to this type and not checked at run time, hence the optional and nullable
 * fields.
 */
type Savings = {
  savings?: Partial<Record<'consult' | 'pharma' | 'diagnostics' | 'delivery', number | null>> | null;
  benefits?: SavingsBenefit[] | null;
};

/** What a member has saved. Never fails: null when it cannot be loaded, undefined without a number. */
export async function fetchOrvanaSavings(mobileNumber: string | null | undefined, client: VeloraClient) {
  if (!mobileNumber) return undefined;
  try {
    const { data } = await client.query({
      query: GET_ORVANA_SAVINGS_OF_USER_BY_MOBILE,
      variables: { mobile_number: mobileNumber },
    });
    // The `!` has no effect at run time: if the group or its response is null, this line throws
    // and the catch below returns null.
    const { savings, benefits } = data.GetOrvanaSavingsOfUserByMobile!.response as Savings;
    // An answer without `savings` is no failure: all four amounts and the total are then 0.
    const { consult, pharma, diagnostics, delivery } = savings ?? {};
    const amounts = [consult ?? 0, pharma ?? 0, diagnostics ?? 0, delivery ?? 0] as const;
    const [consultSavings, pharmaSavings, diagnosticsSavings, deliverySavings] = amounts;
    const sum = amounts.reduce((total, amount) => total + amount, 0);
    // For 10.2, 0 and 5.5 the sum 15.7 becomes 1570 paise, then 15.7 again, and goes out as 16.
    // The single amounts are not rounded, so they need not add up to the total.
    return {
      // Whole paise first: the rest of a binary sum must not make it a rupee more.
      totalSavings: Math.ceil(Math.round(sum * 100) / 100),
      orvanabenefits: benefits,
      consultSavings,
      pharmaSavings,
      diagnosticsSavings,
      deliverySavings,
    };
  } catch {
    return null;
  }
}
