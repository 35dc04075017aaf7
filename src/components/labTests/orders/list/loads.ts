/*
 * Reads pages of lab-test orders, merges them with those already known and adds who collects the
 * samples. loadPages asks for a range of pages side by side, joinPages puts them after the earlier
 * ones, and addCollectors then makes one further request for the ids of the orders it is given.
 * The two requests fail differently: a failed page rejects the whole load, while failed collectors
 * are logged and give undefined, so that the caller can go on with the bare orders.
 */
import { AppRoutes } from '@/common/routes';
import { inTime, PART_LIMIT } from '@/common/inTime';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { collectorIn, type Visits } from '@/components/shared/orders/labTests/loads';
import type { ResampleConfig } from '@/components/shared/orders/labTests/order';
import { getDiagnosticPhelboDetails, getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { CommonBugFender } from '@/platform/logging';

/**
 * Both the size asked for and the measure of a full page: 10 entries mean there may be more, 9
 * mean the end. If the last page happens to be full, one more request brings an empty page and
 * ends it.
 */
const PAGE = 10;

/** Adds to orders what is known by now of who collects their samples. */
function withCollectors(orders: readonly ShownOrder[], visits: Visits): ShownOrder[] {
  // A Map keeps the last entry for a key, so going backwards lets the first visit in the answer
  // win. Visits A1, B, A2 are entered as A2, B, A1, and order A ends up with A1.
  const latest = new Map(
    visits.toReversed().flatMap((visit) => {
      const id = visit?.orderPhleboDetails?.diagnosticOrdersId;
      return visit && id ? [[id, visit] as const] : [];
    }),
  );
  return orders.map((order) => {
    const visit = latest.get(order.id ?? '');
    const details = visit?.orderPhleboDetails;
    if (!visit || !details) return order;
    // What the visit says is spread after what the order already held, so it wins wherever both
    // have a value.
    const known = order.diagnosticOrderPhlebotomists;
    // The defaults also cover a visit without a collector: name and mobile then become null and
    // replace those the order had.
    const { name = null, mobile = null } = details.diagnosticPhlebotomists ?? {};
    // Fills the fields that the visit is not asked for. An order that already knows a rating of 4
    // keeps it; one that knows nothing gets null.
    const person = { id: null, vaccinationStatus: null, profilePic: null, rating: null };
    return {
      ...order,
      diagnosticOrderPhlebotomists: {
        ...known,
        ...collectorIn(visit),
        diagnosticPhlebotomists: { ...person, ...known?.diagnosticPhlebotomists, name, mobile },
      },
    };
  });
}

/** The orders with their collectors; nothing where nobody can tell. */
export async function addCollectors(client: VeloraClient, orders: ShownOrder[]) {
  // No orders need no request, and the empty list still counts as an answer, unlike undefined.
  if (!orders.length) return orders;
  try {
    const ids = orders.flatMap(({ id }) => id ?? []);
    const asked = getDiagnosticPhelboDetails(client, ids);
    const { data } = await inTime(asked, 'Asking for the collectors', PART_LIMIT);
    const visits = data.data.getOrderPhleboDetailsBulk?.orderPhleboDetailsBulk;
    // A missing list of visits is treated like a failure. An empty one is an answer: the orders
    // come back as they were.
    return visits ? withCollectors(orders, visits) : undefined;
  } catch (error) {
    void CommonBugFender(`${AppRoutes.YourOrdersTest}_fetchPhleboObject`, error);
    return undefined;
  }
}

export type OrderPages = {
  orders: ShownOrder[];
  resampleConfigs: ResampleConfig[];
  cancelRequestedReason?: string | null;
  /** Whether the last page was full. */
  hasMore: boolean;
};

/** Some pages of the orders of a family, or of one patient of it. */
export async function loadPages(
  client: VeloraClient,
  whose: { mobileNumber: string; patientId: string },
  [first, last]: [first: number, last: number],
): Promise<OrderPages> {
  // Both ends are included: first 1 and last 3 give pages 1, 2 and 3, which is how a reload covers
  // everything shown so far.
  const numbers = Array.from({ length: last - first + 1 }, (_, index) => first + index);
  // Promise.all keeps the answers in page order whichever arrives first, and one rejected page
  // rejects them all.
  const answers = await Promise.all(
    numbers.map((page) => {
      const asked = getDiagnosticsOrder(client, whose.mobileNumber, PAGE, page, whose.patientId);
      return inTime(asked, 'Loading the orders');
    }),
  );
  const pages = answers.map(({ data }) => data.getDiagnosticOrdersListByMobile);
  // Null pages and null entries are dropped from the lists, but hasMore counts the last page
  // before that, so a null in a full page does not end the list early.
  return {
    orders: pages.flatMap((page) => (page?.ordersList ?? []).filter((order) => order !== null)),
    resampleConfigs: pages.flatMap((page) =>
      (page?.ordersListWithResampleConfig ?? []).filter((config) => config !== null),
    ),
    cancelRequestedReason: pages.at(-1)?.cancellationRequestedDisplayText,
    hasMore: (pages.at(-1)?.ordersList?.length ?? 0) >= PAGE,
  };
}

/** An order that has moved to the next page meanwhile shows once, as it is by now. */
export const joinPages = (known: OrderPages, next: OrderPages): OrderPages => ({
  ...next,
  orders: [...new Map([...known.orders, ...next.orders].map((order) => [order.id, order])).values()],
  resampleConfigs: [...next.resampleConfigs, ...known.resampleConfigs],
});
