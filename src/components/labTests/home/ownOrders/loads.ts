/*
 * Loads orders, prescriptions and memberships for the lab-tests home page. loadOrders and loadCare
 * first try one batched request under a time limit; if it fails or brings no data, they turn to
 * their “Apart” counterpart, which sends two requests side by side. orNothing logs a failure and
 * turns it into undefined, so that one lost request does not take the other with it. The promise
 * rejects only when both separate requests have failed.
 */
import { inTime, PART_LIMIT } from '@/common/inTime';
import { AppConfig } from '@/config/AppConfig';
import {
  DIAGNOSTIC_ORDER_CANCELLED_STATUS,
  DIAGNOSTIC_ORDER_FAILED_STATUS,
} from '@/config/tables/labTestStatuses';
import { getDiagnosticClosedOrders, getDiagnosticOpenOrders } from '@/graphql/calls/labTestOrders';
import {
  getDiagnosticHomePageBatchedApi,
  getDiagnosticHomePageBatchedApi_2,
  getDiagnosticPatientPrescription,
} from '@/graphql/calls/labTests';
import { getUserSubscriptionStatus } from '@/graphql/calls/membership';
import type { VeloraClient } from '@/graphql/client/client';
import { CommonBugFender } from '@/platform/logging';
import type { Subscriptions } from '../types';
import type { TestOrder, TestPrescription } from './types';

/**
 * Limits both what is asked for per list and what is shown of the merged orders. Filtering happens
 * in between, so the result can be shorter.
 */
const MOST = 3;

type List<One> = readonly (One | null)[] | null | undefined;
/**
 * A missing list counts as empty. The explicit comparison with null lets TypeScript narrow the
 * element type, which filter(Boolean) would not do.
 */
const present = <One>(list: List<One>) => (list ?? []).filter((one) => one !== null);

/**
 * ordersToShow filters by this set before it cuts to three, so a cancelled order takes up no
 * place: one running, one cancelled and three completed orders give the running one and two
 * completed.
 */
const calledOff = new Set([...DIAGNOSTIC_ORDER_CANCELLED_STATUS, ...DIAGNOSTIC_ORDER_FAILED_STATUS]);

/** The running orders, and where there are few of them the latest that have ended; none that came to nothing. */
export const ordersToShow = (open: List<TestOrder>, closed: List<TestOrder>): TestOrder[] =>
  [...present(open), ...present(closed)]
    .filter(({ orderStatus }) => !calledOff.has(orderStatus ?? ''))
    .slice(0, MOST);

async function orNothing<Answer>(work: Promise<Answer>, issue: string) {
  try {
    // The `await` is needed: with a bare `return work` a rejection would bypass the catch below.
    return await work;
  } catch (error) {
    // The report is not waited for, so the caller can go on to its fallback at once.
    void CommonBugFender(issue, error);
    return undefined;
  }
}

/** Both lists in one request, else each for itself. */
export async function loadOrders(client: VeloraClient, mobileNumber: string): Promise<TestOrder[]> {
  const variables = { mobile_number: mobileNumber, skip: 0, take: MOST };
  const both = await orNothing(
    inTime(getDiagnosticHomePageBatchedApi(client, variables), 'Loading all orders', PART_LIMIT),
    'DiagnosticHomePage_getBatchedApiResponse',
  );
  // What counts is that data came at all. A null list inside it is read as empty and does not set
  // off the fallback.
  if (both?.data)
    return ordersToShow(
      both.data.getDiagnosticOpenOrdersList?.openOrders,
      both.data.getDiagnosticClosedOrdersList?.closedOrders,
    );
  return loadOrdersApart(client, mobileNumber);
}

/** Each list in a request of its own. Fails where neither comes. */
export async function loadOrdersApart(client: VeloraClient, mobileNumber: string): Promise<TestOrder[]> {
  // Neither promise can reject here, since orNothing catches both; a failure shows as undefined.
  const [open, closed] = await Promise.all([
    orNothing(getDiagnosticOpenOrders(client, mobileNumber, 0, MOST), 'fetchPatientOpenOrders_Tests'),
    orNothing(getDiagnosticClosedOrders(client, mobileNumber, 0, MOST), 'fetchPatientOpenOrders_Tests'),
  ]);
  // One list is enough, and the other then counts as empty. Without this error a complete outage
  // would look like a user who has no orders.
  if (!open && !closed) throw new Error('Nobody knows the orders');
  return ordersToShow(
    open?.data.data.getDiagnosticOpenOrdersList?.openOrders,
    closed?.data.data.getDiagnosticClosedOrdersList?.closedOrders,
  );
}

export type Care = {
  /** Absent where nobody could tell. */
  prescriptions?: TestPrescription[];
  subscriptions?: Subscriptions | null;
};

/** What doctors have prescribed, and which memberships the user holds: in one request, else in two. */
export async function loadCare(client: VeloraClient, mobileNumber: string): Promise<Care> {
  const both = await orNothing(
    inTime(
      getDiagnosticHomePageBatchedApi_2(client, {
        mobile_number: mobileNumber,
        prescriptionLimit: MOST,
        cityId: AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID,
        status: ['active', 'deferred_inactive'],
      }),
      'Loading prescriptions and memberships',
      PART_LIMIT,
    ),
    'DiagnosticHomePage_getBatchedApiResponse_2',
  );
  // A null list of prescriptions becomes [] here, which says “none”, as the request itself was
  // answered.
  if (both?.data)
    return {
      prescriptions: present(both.data.getPatientLatestPrescriptions),
      subscriptions: both.data.GetSubscriptionsOfUserByStatus?.response as Subscriptions | null,
    };
  return loadCareApart(client, mobileNumber);
}

/** The same in two requests. Fails where neither is answered. */
export async function loadCareApart(client: VeloraClient, mobileNumber: string): Promise<Care> {
  const cityId = AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID;
  const [prescribed, held] = await Promise.all([
    orNothing(
      getDiagnosticPatientPrescription(client, mobileNumber, MOST, cityId),
      'fetchPatientPrescriptions_Tests',
    ),
    orNothing(
      getUserSubscriptionStatus(client, {
        mobile_number: mobileNumber,
        status: ['active', 'deferred_active', 'deferred_inactive', 'disabled'],
      }),
      'Diagnostic_Landing_Page_Tests_GetSubscriptionsOfUserByStatus',
    ),
  ]);
  if (!prescribed && !held) throw new Error('Nobody knows the prescriptions and memberships');
  // The `&&` keeps undefined for a failed request; present(undefined) would return [] and so claim
  // that there are no prescriptions.
  return {
    prescriptions: prescribed && present(prescribed.data.data.getPatientLatestPrescriptions),
    subscriptions: held?.data.GetSubscriptionsOfUserByStatus?.response as Subscriptions | null | undefined,
  };
}
