/*
 * Gathers the suggestions for an item's page from four loads and hands them over as plain lists.
 * Frequently booked items, related items and widgets have keys of their own from the start; the
 * key for top booked items is filled in after the first of these has ended without an answer.
 * Lists that have not arrived are given as empty, and two flags tell waiting from having nothing.
 */
import { useEffect } from 'react';
import { useClient } from '@/graphql/client/context';
import type { ItemId } from '@/helpers/labTests/types';
import { useLoad } from '@/helpers/useLoad';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { Suggestions } from '../types';
import { loadFrequentlyBooked, loadRelated, loadTopBooked, loadWidgets, type Asked } from './loads';

/** For whom other items are looked for. The cart is read here. */
type SuggestedFor = { itemId?: ItemId; cityId: number };

/** What the page of an item offers beside it. */
export function useSuggestions({ itemId, cityId }: SuggestedFor): Suggestions {
  const client = useClient();
  const { cartItems, modifiedOrderItemIds } = useDiagnosticsCart();
  // Item 101 in city 9 gives "101 in 9". The cart is not part of it, so adding a suggestion to the
  // cart does not alter the key.
  const question = itemId ? `${itemId} in ${cityId}` : '';
  // Ids from the cart and from an order being changed are joined and made numbers, as loads.ts
  // compares them strictly: ["105"] and [106] become [105, 106].
  const asked: Asked = {
    client,
    cityId,
    itemId: itemId ?? '',
    cartIds: [...cartItems.map(({ id }) => id), ...modifiedOrderItemIds].map(Number),
  };

  // The operator's reports expect to hear of links that give an item's name alone.
  useEffect(() => {
    // An item's absence is reported under the names of the two loads that need it.
    if (itemId) return;
    void CommonBugFender('TestDetails_fetchRecommendations', 'unable to set itemId');
    void CommonBugFender('TestDetails_getPackageRecommendationsForTest', 'unable to fetch itemId');
  }, [itemId]);

  const booked = useLoad('', () => loadFrequentlyBooked(asked), {
    key: question,
  });
  // A failed load counts as none booked, since it too ends without an answer. An empty list does
  // not, because it is truthy.
  const isNoneBooked = booked.state !== 'loading' && !booked.answer;
  const topBooked = useLoad('', () => loadTopBooked(asked), {
    key: isNoneBooked ? question : '',
  });
  const related = useLoad('', () => loadRelated(asked), { key: question });
  const widgets = useLoad('', () => loadWidgets(client, cityId), { key: String(cityId) });

  // Without an item both flags are false whatever the loads say, so the page does not seem to wait
  // for something that nobody asked.
  return {
    frequentlyBooked: booked.answer ?? [],
    topBooked: topBooked.answer ?? [],
    relatedPackages: related.answer?.relatedPackages ?? [],
    relatedTests: related.answer?.relatedTests ?? [],
    widgets: widgets.answer ?? [],
    arePackagesLoading: question !== '' && related.state === 'loading',
    isFrequentlyBookedLoading: question !== '' && booked.state === 'loading',
  };
}
