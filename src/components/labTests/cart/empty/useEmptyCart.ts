/*
 * Gathers the recommendations for an empty cart from two sources, each loaded in two steps: first
 * the items, then their prices in the city. The steps are chained through the load keys, which are
 * filled only once there are items to price. Earlier orders come first in the joined list, so when
 * both sources name a test, the copy from the earlier orders is kept. The list is cut to its limit
 * last, after repeats are gone.
 */
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { getDiagnosticHomePageWidgets } from '@/api/content';
import { diagnostics } from '@/config/strings/labTests';
import { EMPTY_CART_RECOMMENDATIONS_MAX_LIMIT } from '@/config/tables/labTestLists';
import { CMS_GET_WIDGETS_API_PAGE_NAME } from '@/config/tables/labTestWords';
import { getDiagnosticWidgetPricing } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { itemsToShow } from '../../cards/model';
import type { TestItem } from '../../cards/types';
import { fetchPastOrderItems, withCityPrices } from './pastOrders';

/**
 * Lower case on both sides, so that the widget is found however its title is capitalised.
 */
const TITLE = diagnostics.homepagePastOrderRecommendationsList.toLowerCase();

async function offeredIn(cityId: number): Promise<readonly TestItem[]> {
  const page = CMS_GET_WIDGETS_API_PAGE_NAME.HOME;
  const { data } = await getDiagnosticHomePageWidgets('diagnostic', cityId, page);
  // An answer without success, or without data, counts as no widgets, and the result is then an
  // empty list.
  const widgets = (data.success && data.data) || [];
  return (
    widgets.find((one) => one.diagnosticWidgetTitle?.toLowerCase() === TITLE)?.diagnosticWidgetData ?? []
  );
}

/** Tests for a cart that holds none: those that go with earlier orders, then what the content service offers. */
export function useEmptyCart(cityId: number) {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';

  async function withPrices(items: readonly TestItem[]): Promise<readonly TestItem[]> {
    const ids = items.map(({ itemId }) => Number(itemId));
    const { data } = await getDiagnosticWidgetPricing(client, cityId, ids);
    const priced = data.findDiagnosticsWidgetsPricing?.diagnostics ?? [];
    // The ids run parallel to the items, so the index joins them, and the order of the items is
    // kept.
    return items.map((item, index) => {
      const found = priced.find((one) => Number(one?.itemId) === ids[index]);
      // An item without a price stays in the list as it came.
      if (!found) return item;
      // Only these three fields are taken over; the rest of the item remains as the content
      // service gave it.
      const { packageCalculatedMrp, diagnosticPricing, gender } = found;
      return { ...item, packageCalculatedMrp, diagnosticPricing, gender };
    });
  }

  const past = useLoad(
    'fetchPastOrderRecommendations_EmptyTestsCart',
    () => fetchPastOrderItems(client, mobileNumber),
    { key: mobileNumber },
  );
  const pastItems = past.answer ?? [];
  // The key names the mobile number and the city, since a change of either calls for other prices.
  const pricedPast = useLoad(
    'getWidgetPricesWithInclusions api__EmptyTestsCart',
    () => withCityPrices(client, pastItems, cityId),
    { key: pastItems.length ? `${mobileNumber} in ${cityId}` : '' },
  );
  const offer = useLoad('fetchHomePageWidgets_EmptyTestsCart', () => offeredIn(cityId), {
    key: String(cityId),
  });
  const offered = offer.answer ?? [];
  const priced = useLoad('errorInFetchPricing api__EmptyTestsCart', () => withPrices(offered), {
    key: offered.length ? String(cityId) : '',
  });

  // Stays false while prices load and also when they fail; havePricesFailed tells the two apart.
  const isPriced = priced.state === 'loaded';
  // Only the offer holds back the screen. Offered items are shown unpriced until their prices
  // come, while items from earlier orders join once they are priced.
  return {
    isLoading: offer.state === 'loading',
    isPriced,
    havePricesFailed: priced.state === 'failed',
    recommended: recommendedOf(pricedPast.answer ?? [], itemsToShow(priced.answer ?? offered, isPriced)),
  };
}

/** Each test once. */
export const recommendedOf = (past: readonly TestItem[], offered: readonly TestItem[]) =>
  uniqBy([...itemsToShow(past, true), ...offered], ({ itemId }) => Number(itemId)).slice(
    0,
    EMPTY_CART_RECOMMENDATIONS_MAX_LIMIT,
  );
