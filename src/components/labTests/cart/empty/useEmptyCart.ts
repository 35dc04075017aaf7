import { uniqBy } from 'es-toolkit/array/uniqBy';
import { useEffect, useEffectEvent, useState } from 'react';
import { getDiagnosticHomePageWidgets } from '@/api/content';
import { diagnostics } from '@/config/strings/labTests';
import { EMPTY_CART_RECOMMENDATIONS_MAX_LIMIT } from '@/config/tables/labTestLists';
import { CMS_GET_WIDGETS_API_PAGE_NAME } from '@/config/tables/labTestWords';
import { getDiagnosticWidgetPricing } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { itemsToShow } from '../../cards/model';
import type { TestItem } from '../../cards/types';
import { fetchPastOrderItems } from './fetchPastOrderItems';

type Offer = { items: readonly TestItem[]; isPriced: boolean };

const TITLE = diagnostics.homepagePastOrderRecommendationsList.toLowerCase();
const nothing: Offer = { items: [], isPriced: false };

async function offeredIn(cityId: number): Promise<readonly TestItem[]> {
  const page = CMS_GET_WIDGETS_API_PAGE_NAME.HOME;
  const { data } = await getDiagnosticHomePageWidgets('diagnostic', cityId, page);
  const widgets = (data.success && data.data) || [];
  return (
    widgets.find((one) => one.diagnosticWidgetTitle?.toLowerCase() === TITLE)?.diagnosticWidgetData ?? []
  );
}

/** Tests for a cart that holds none: those that go with earlier orders, then what the content service offers. */
export function useEmptyCart(cityId: number) {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';
  const pastLoads = useNewestWins();
  const offerLoads = useNewestWins();
  const [past, setPast] = useState<readonly TestItem[]>([]);
  const [offer, setOffer] = useState<Offer>();

  async function withPrices(items: readonly TestItem[]): Promise<readonly TestItem[]> {
    const ids = items.map(({ itemId }) => Number(itemId));
    const { data } = await getDiagnosticWidgetPricing(client, cityId, ids);
    const priced = data.findDiagnosticsWidgetsPricing?.diagnostics ?? [];
    return items.map((item, index) => {
      const found = priced.find((one) => Number(one?.itemId) === ids[index]);
      if (!found) return item;
      const { packageCalculatedMrp, diagnosticPricing, gender } = found;
      return { ...item, packageCalculatedMrp, diagnosticPricing, gender };
    });
  }

  async function loadOffer(isNewest: () => boolean): Promise<Offer> {
    const items = await offeredIn(cityId).catch((error: unknown) => {
      void CommonBugFender('fetchHomePageWidgets_EmptyTestsCart', error);
      return [];
    });
    if (!items.length) return nothing;
    if (isNewest()) setOffer({ items, isPriced: false });
    try {
      return { items: await withPrices(items), isPriced: true };
    } catch (error) {
      void CommonBugFender('errorInFetchPricing api__EmptyTestsCart', error);
      // What has no price cannot be bought.
      return nothing;
    }
  }

  const load = useEffectEvent(() => {
    offerLoads.run(loadOffer, { onAnswer: setOffer });
    pastLoads.run(() => fetchPastOrderItems(client, mobileNumber, cityId), {
      onAnswer: setPast,
      onFailure: (error) => void CommonBugFender('fetchPastOrderRecommendations_EmptyTestsCart', error),
    });
  });
  useEffect(() => load(), [cityId]);

  const { items, isPriced } = offer ?? nothing;
  return {
    isLoading: !offer,
    isPriced,
    recommended: recommendedOf(past, itemsToShow(items, isPriced)),
  };
}

/** Each test once. */
export const recommendedOf = (past: readonly TestItem[], offered: readonly TestItem[]) =>
  uniqBy([...itemsToShow(past, true), ...offered], ({ itemId }) => Number(itemId)).slice(
    0,
    EMPTY_CART_RECOMMENDATIONS_MAX_LIMIT,
  );
