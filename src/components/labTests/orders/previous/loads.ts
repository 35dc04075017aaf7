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

/** What the operator proposes to everybody who books again, with the prices of a city. */
async function proposed(client: VeloraClient, cityId: number): Promise<TestItems> {
  const title = diagnostics.homepagePastOrderRecommendationsList;
  const items = widgetTitled(await widgetsOfHome(cityId), title)?.diagnosticWidgetData ?? [];
  if (!items.length) return [];
  const ids = items.map(({ itemId }) => Number(itemId));
  const { data } = await getDiagnosticWidgetPricing(client, cityId, ids);
  return mergePrices(items, data.findDiagnosticsWidgetsPricing?.diagnostics ?? []);
}

async function recommended(client: VeloraClient, cityId: number, mobileNumber: string): Promise<TestItems> {
  const items = await afterPastOrders(client, mobileNumber);
  return (items.length && (await priceItems(client, cityId, items))) || [];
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
  const orNothing = (issue: string, items: Promise<TestItems>) =>
    inTime(items, issue, PART_LIMIT).catch((error: unknown) => {
      void CommonBugFender(issue, error);
      return [];
    });
  const [proposals, own] = await Promise.all([
    orNothing('fetchHomePageWidgets_TestPreviousOrders', proposed(client, cityId)),
    known.length
      ? known
      : orNothing(
          'getWidgetPricesWithInclusions api__TestPreviousOrders',
          recommended(client, cityId, mobileNumber),
        ),
  ]);
  return proposals.length && own.length >= LEAST_RECOMMENDED ? own : proposals;
}
