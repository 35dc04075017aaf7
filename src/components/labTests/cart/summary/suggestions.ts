/*
 * Finds items to offer beside a cart and decides which of them to show. findSuggestions starts
 * three searches side by side, asks for the prices of what they find and turns what is on sale
 * into cart items. Each search runs inside attempt, so a failure is logged and costs one list, not
 * the whole result. suggestionsToShow then picks from the three lists without a request of its
 * own.
 */
import type { Maybe } from '@/common/maybe';
import { getDiagnosticCartItemReportGenDetails, getDiagnosticHomePageWidgets } from '@/api/content';
import { diagnostics } from '@/config/strings/labTests';
import { CMS_GET_WIDGETS_API_PAGE_NAME } from '@/config/tables/labTestWords';
import {
  getDiagnosticCartRecommendations,
  getDiagnosticsByItemIdCityId,
  getDiagnosticWidgetPricing,
} from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { cartItemOf, type PricedItem } from '@/helpers/labTests/items';
import { getUniqueObject } from '@/helpers/labTests/patients';
import { isOnSale } from '@/helpers/labTests/prices';
import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';
import { CommonBugFender } from '@/platform/logging';

export type Place = { cityId: number; pincode: number };

export type Suggestions = {
  /** What others book with the tests of the cart. */
  recommended: DiagnosticsCartItem[];
  /** Items that the content service relates to those in the cart. */
  related: DiagnosticsCartItem[];
  /** What the content service offers in every cart. */
  general: DiagnosticsCartItem[];
};

/**
 * The limit sent with the request. Fewer can remain: if 10 come back, 2 of them in the cart and 1
 * not on sale, 7 are left.
 */
const MOST_RECOMMENDED = 10;
/** From this number of recommended tests on nothing else is suggested. */
const ENOUGH = 3;

export const areRecommended = ({ recommended }: Suggestions) => recommended.length >= ENOUGH;

/** What the cart suggests. A package makes single tests that are like it pointless. */
export function suggestionsToShow(suggestions: Suggestions, hasPackage: boolean) {
  // The order of the checks decides. With 3 recommended only those show; with 2 recommended and 5
  // general only the 5 show; with 2 recommended, no general and 4 related all six show, less
  // repeated ids, or just the 2 if there is a package.
  const { recommended, related, general } = suggestions;
  if (areRecommended(suggestions)) return recommended;
  if (general.length) return general;
  return hasPackage ? recommended : getUniqueObject('id', [...recommended, ...related]);
}

type Found = Promise<DiagnosticsCartItem[]>;

/** Suggestions that fail to load are left out, or stay as they are known. */
const attempt = (issue: string, find: () => Found, known: DiagnosticsCartItem[] = []): Found =>
  find().catch((error: unknown) => {
    void CommonBugFender(issue, error);
    return known;
  });

const forSale = (items: Maybe<readonly Maybe<PricedItem>[]>) =>
  (items ?? []).filter((item) => item != null).filter(isOnSale);

const nothing: Suggestions = { recommended: [], related: [], general: [] };

/** Looks for what goes with the items of a cart. What nobody can price now stays as it was `known` before. */
export async function findSuggestions(
  client: VeloraClient,
  ids: readonly number[],
  place: Place,
  known = nothing,
): Promise<Suggestions> {
  const { cityId, pincode } = place;

  // Ids become numbers to match those of the cart: with 1 and 2 in the cart, found ids 2 and 3
  // leave 3.
  const newIn = (found: Maybe<readonly Maybe<{ itemId?: Maybe<ItemId> }>[]>) =>
    (found ?? []).map((item) => Number(item?.itemId)).filter((id) => !ids.includes(id));
  // A reply without a list keeps `before`, as a failure does, but an empty list is an answer and
  // gives no items.
  const priced = (wanted: number[], before: DiagnosticsCartItem[]) =>
    attempt(
      'fetchPricesforItem_CartSummaryView',
      async () => {
        const { data } = await getDiagnosticsByItemIdCityId(client, cityId, wanted, pincode);
        const offered = data.findDiagnosticsByItemIDsAndCityID?.diagnostics;
        return offered ? forSale(offered).map((item) => cartItemOf(item)) : before;
      },
      before,
    );

  // Two attempts are nested here: if the recommendations fail the list becomes empty, if only
  // their prices fail the former list stays.
  const recommended = attempt('CartPage_fetchCartPageRecommendations', async () => {
    const { data } = await getDiagnosticCartRecommendations(client, [...ids], MOST_RECOMMENDED);
    const wanted = newIn(data.getDiagnosticItemRecommendations?.itemsData);
    return wanted.length ? priced(wanted, known.recommended) : [];
  });

  const related = attempt('CartPage_fetchTestReportGenDetails', async () => {
    const { data } = await getDiagnosticCartItemReportGenDetails(ids.join(','), cityId);
    if (!data.success) return [];
    const wanted = newIn(data.data);
    return wanted.length ? priced(wanted, known.related) : known.related;
  });

  const general = attempt('fetchHomePageWidgets_CartSummaryView', async () => {
    const page = CMS_GET_WIDGETS_API_PAGE_NAME.CART;
    const { data } = await getDiagnosticHomePageWidgets('diagnostic', cityId, page);
    const title = diagnostics.youCanAlsoOrderText.toLowerCase();
    const widget =
      data.success && data.data?.find((one) => one.diagnosticWidgetTitle?.toLowerCase() === title);
    const items = (widget && widget.diagnosticWidgetData) || [];
    return items.length ? pricedWidget(client, cityId, items) : [];
  });

  // All three are already running, so awaiting them in turn costs no extra time, and none can
  // reject because attempt catches.
  return { recommended: await recommended, related: await related, general: await general };
}

type WidgetItems = NonNullable<
  NonNullable<
    Awaited<ReturnType<typeof getDiagnosticHomePageWidgets<'Cart'>>>['data']['data']
  >[number]['diagnosticWidgetData']
>;

const pricedWidget = (client: VeloraClient, cityId: number, items: WidgetItems) =>
  attempt('errorInFetchPricing api__CartSummaryView', async () => {
    const { data } = await getDiagnosticWidgetPricing(
      client,
      cityId,
      items.map(({ itemId }) => Number(itemId)),
    );
    const prices = new Map(
      forSale(data.findDiagnosticsWidgetsPricing?.diagnostics).map((one) => [Number(one.itemId), one]),
    );
    // Keeps the order of the widget and drops items without a price: widget items 4, 5, 6 with
    // prices for 6 and 4 give 4, 6.
    return items.flatMap(({ itemId, itemTitle, inclusionData }) => {
      const item = prices.get(Number(itemId));
      const inclusions = inclusionData?.map(({ incItemId }) => incItemId);
      return item ? cartItemOf(item, { name: itemTitle, inclusions }) : [];
    });
  });
