/*
 * Fetches the lists of suggestions for the page of an item and fits prices to them. Requests run
 * inside attempt, which turns a failure into a report and a harmless fallback, so callers need no
 * error handling of their own. Frequently and top booked items go through priced, which drops the
 * page's item and what is in the cart before it asks for prices. Related items are taken with the
 * prices they come with, and widgets are priced as whole groups.
 */
import { getDiagnosticCartItemReportGenDetails, getDiagnosticHomePageWidgets } from '@/api/content';
import { CMS_GET_WIDGETS_API_PAGE_NAME } from '@/config/tables/labTestWords';
import {
  getDiagnosticCartRecommendations,
  getDiagnosticsPackageRecommendations,
  getDiagnosticWidgetPricing,
} from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import type { ItemId } from '@/helpers/labTests/types';
import { CommonBugFender } from '@/platform/logging';
import { idOf } from '../../cards/model';
import type { TestItem } from '../../cards/types';
import { itemsOf, withPrices } from '../../home/sections/model';
import { mergePrices } from '../../recommended/model';
import { relatedItems, withoutItem } from './model';

const MOST_RECOMMENDED = 10;
/**
 * Limits the items of a widget, and so the ids in one request for prices. The rest of a longer
 * widget is cut off.
 */
const MOST_PRICED = 12;

/**
 * One set of facts shared by the loads about an item. The ids in cartIds must be real numbers,
 * because priced looks them up with includes, which does not match "105" with 105.
 */
export type Asked = {
  client: VeloraClient;
  cityId: number;
  itemId: ItemId;
  /** The items that are in the cart already. */
  cartIds: readonly number[];
};

/** A page without suggestions is still whole: what goes wrong is only told to us. */
async function attempt<Found>(issue: string, otherwise: Found, find: () => Promise<Found>) {
  // The await matters: returning the bare promise would let a rejection pass by the catch below.
  try {
    return await find();
  } catch (error) {
    // The report is not waited for, so the fallback is returned at once.
    void CommonBugFender(issue, error);
    return otherwise;
  }
}

/**
 * Gives an empty list where the answer holds no prices, but lets a failed request throw. Callers
 * must run it inside attempt.
 */
const askForPrices = async (client: VeloraClient, cityId: number, itemIds: number[]) => {
  const { data } = await getDiagnosticWidgetPricing(client, cityId, itemIds);
  return (data.findDiagnosticsWidgetsPricing?.diagnostics ?? []).filter((price) => price !== null);
};

/** What can be had in the city and is new to the user. */
const priced = ({ client, cityId, itemId, cartIds }: Asked, found: readonly TestItem[]) =>
  attempt<TestItem[]>('errorInFetchPricing api__TestDetails', [], async () => {
    // Filtering comes before pricing, so no request is spent on an item that would not be shown.
    const items = withoutItem(found, itemId).filter((item) => !cartIds.includes(Number(idOf(item))));
    // One request per item, all under way together. The answers are lists, so [[a], [b]] is
    // flattened to [a, b] before the merge. A single failed request rejects the whole, and attempt
    // then gives an empty list.
    const prices = await Promise.all(items.map((item) => askForPrices(client, cityId, [Number(idOf(item))])));
    return mergePrices(items, prices.flat());
  });

/** What others book with the item. Undefined where nobody knows. */
export async function loadFrequentlyBooked(asked: Asked) {
  const found = await attempt('TestDetails_fetchRecommendations', [], async () => {
    const { data } = await getDiagnosticCartRecommendations(
      asked.client,
      [Number(asked.itemId)],
      MOST_RECOMMENDED,
    );
    return (data.getDiagnosticItemRecommendations?.itemsData ?? []).filter((item) => item !== null);
  });
  // A failed request and an empty answer both end as undefined, which makes useSuggestions turn to
  // the top booked items. An empty list from priced is still an answer and does not.
  return found.length ? priced(asked, found) : undefined;
}

export async function loadTopBooked(asked: Asked) {
  const found = await attempt<TestItem[]>('TestDetails_fetchTopBookedTests', [], async () => {
    const { data } = await getDiagnosticCartItemReportGenDetails(String(asked.itemId), asked.cityId);
    // An unsuccessful answer gives false and a missing widget gives undefined; both become an
    // empty list.
    return (data.success && data.widget_data?.[0]?.diagnosticWidgetData) || [];
  });
  return priced(asked, found);
}

export const loadRelated = ({ client, cityId, itemId }: Asked) =>
  attempt(
    'TestDetails_getPackageRecommendationsForTest',
    { relatedPackages: [], relatedTests: [] },
    async () => {
      // Packages and tests come in one answer, so they succeed or fail together.
      const { data } = await getDiagnosticsPackageRecommendations(client, Number(itemId), cityId);
      const found = data.getDiagnosticPackageRecommendations;
      return {
        relatedPackages: relatedItems(found?.packageRecommendations, itemId),
        relatedTests: relatedItems(found?.labtestRecommendations, itemId),
      };
    },
  );

/** What the content service shows on every page of details in the city. */
export async function loadWidgets(client: VeloraClient, cityId: number) {
  const widgets = await attempt('fetchDiagnosticWidgets_TestDetails', [], async () => {
    const page = CMS_GET_WIDGETS_API_PAGE_NAME.DETAILS;
    const { data } = await getDiagnosticHomePageWidgets('diagnostic', cityId, page);
    return (data.success && data.data?.[0]) || [];
  });
  const price = async (widget: (typeof widgets)[number]) => {
    // Of 15 items the first 12 are kept, in their order.
    const items = itemsOf(widget).slice(0, MOST_PRICED);
    const ids = items.map(({ itemId }) => Number(itemId));
    // A widget without items costs no request, but still passes through withPrices like the
    // others.
    return withPrices([widget], ids.length ? await askForPrices(client, cityId, ids) : []);
  };
  // Promise.all keeps the order of the widgets, whichever prices arrive first. If one request
  // fails, the fallback replaces the whole list.
  return attempt('errorInFetchPricing api__TestDetails', [], async () =>
    (await Promise.all(widgets.map(price))).flat(),
  );
}
