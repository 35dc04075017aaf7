import { inTime, PART_LIMIT } from '@/common/inTime';
import { diagnostics } from '@/config/strings/labTests';
import { getDiagnosticPastBookings, getDiagnosticWidgetPricing } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { CommonBugFender } from '@/platform/logging';
import type { TestItems } from '../../cards/types';
import { priceItems, widgetsOfHome, widgetTitled } from '../../listing/loads';
import { afterPastOrders } from '../../recommended/loadRecommendations';
import { asContent, mergePrices } from '../../recommended/model';

export type Bookings = { frequent: TestItems; recent: TestItems };

/** What one patient has had, or without one the whole family of a number. */
export async function loadBookings(
  client: VeloraClient,
  cityId: number,
  mobileNumber: string,
  patientId = '',
): Promise<Bookings> {
  const { data } = await getDiagnosticPastBookings(client, cityId, patientId ? '' : mobileNumber, patientId);
  const { frequentlyOrderedItems, recentlyOrderedItems } = data.getRecentlyOrderedItemDetails ?? {};
  const itemsIn = (list: typeof recentlyOrderedItems) =>
    (list ?? []).filter((item) => item !== null).map(asContent);
  return { frequent: itemsIn(frequentlyOrderedItems), recent: itemsIn(recentlyOrderedItems) };
}

/** The page is whole without suggestions: what goes wrong is only told to us. */
const orNothing = (issue: string, items: Promise<TestItems>) =>
  inTime(items, issue, PART_LIMIT).catch((error: unknown): TestItems => {
    void CommonBugFender(issue, error);
    return [];
  });

/** What the operator proposes to everybody who books again, with the prices of a city. */
async function proposed(client: VeloraClient, cityId: number) {
  const title = diagnostics.homepagePastOrderRecommendationsList;
  const items = await orNothing(
    'fetchHomePageWidgets_TestPreviousOrders',
    widgetsOfHome(cityId).then((widgets) => widgetTitled(widgets, title)?.diagnosticWidgetData ?? []),
  );
  if (!items.length) return items;
  const ids = items.map(({ itemId }) => Number(itemId));
  return orNothing(
    'errorInFetchPricing api__Tests',
    getDiagnosticWidgetPricing(client, cityId, ids).then(({ data }) =>
      mergePrices(items, data.findDiagnosticsWidgetsPricing?.diagnostics ?? []),
    ),
  );
}

async function recommended(client: VeloraClient, cityId: number, mobileNumber: string) {
  const items = await afterPastOrders(
    client,
    mobileNumber,
    'fetchPastOrderRecommendations_TestPreviousOrders',
  );
  if (!items.length) return items;
  return orNothing(
    'getWidgetPricesWithInclusions api__TestPreviousOrders',
    priceItems(client, cityId, items).then((priced) => priced ?? []),
  );
}

/** Fewer recommendations than this give way to the proposals. */
const LEAST_RECOMMENDED = 7;

/** Tests to suggest; none if the operator proposes none. `known`: what the former page has recommended. */
export async function loadSuggestions(
  client: VeloraClient,
  cityId: number,
  mobileNumber: string,
  known: TestItems = [],
): Promise<TestItems> {
  const [proposals, own] = await Promise.all([
    proposed(client, cityId),
    known.length ? known : recommended(client, cityId, mobileNumber),
  ]);
  return proposals.length && own.length >= LEAST_RECOMMENDED ? own : proposals;
}
