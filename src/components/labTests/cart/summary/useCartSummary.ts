/*
 * Drives the cart summary: a change of the cart's ids or of the city starts a run that rechecks
 * the cart, asks for report messages and looks for suggestions. The first two are not awaited, so
 * neither holds up the suggestions. Report messages for the suggested items can only be asked once
 * these are found. Results of a run that is no longer the newest are dropped.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import {
  areRecommended,
  findSuggestions,
  suggestionsToShow,
  type Place,
  type Suggestions,
} from './suggestions';
import { useCartRecheck } from '../../place/useCartRecheck';
import { useReportMessages } from './useReportMessages';

const idsOf = (items: readonly DiagnosticsCartItem[]) => items.map(({ id }) => Number(id));
/**
 * A single inclusion does not make a package; two do.
 */
const isPackage = ({ inclusions }: DiagnosticsCartItem) => (inclusions?.length ?? 0) > 1;

/**
 * Keeps the items of the cart up to date, and suggests others, anew whenever the cart holds other items. The steps
 * follow each other and change the cart, which `useLoad` could not stop halfway.
 */
export function useCartSummary(cartItems: readonly DiagnosticsCartItem[], place: Place, onEmpty: () => void) {
  const client = useClient();
  const { setLoading } = useUIElements();
  const recheck = useCartRecheck();
  const { messages, ask } = useReportMessages();
  const { run } = useNewestWins();
  const [found, setFound] = useState<{ ids: string; suggestions: Suggestions }>();
  const ids = idsOf(cartItems);
  const hasPackage = cartItems.some(isPackage);
  const key = ids.join(',');

  async function refreshPrices(isNewest: () => boolean) {
    setLoading(true);
    try {
      await recheck(place, isNewest);
    } catch (error) {
      void CommonBugFender('fetchPricesforItem_CartSummaryView', error);
    } finally {
      setLoading(false);
    }
  }
  // An effect event reads the current items, place and last suggestions without making them
  // reasons to run again.
  const refresh = useEffectEvent(() => {
    if (!ids.length) return onEmpty();
    return run(async (isNewest) => {
      void refreshPrices(isNewest);
      void ask(ids, place, isNewest);
      const suggestions = await findSuggestions(client, ids, place, found?.suggestions);
      // Without this check a slow earlier run could overwrite the suggestions for the present
      // cart.
      if (!isNewest()) return;
      setFound({ ids: key, suggestions });
      void ask(idsOf([...suggestions.recommended, ...suggestions.related]), place, isNewest);
    });
  });
  useEffect(() => {
    refresh();
  }, [key, place.cityId]);

  // The last suggestions go on counting until the next ones are there.
  const suggestions = found?.suggestions;
  return {
    messages,
    isLoading: found?.ids !== key,
    suggested: suggestions ? suggestionsToShow(suggestions, hasPackage) : [],
    heading: suggestions && areRecommended(suggestions) ? 'Recommended for you' : 'You can also order',
  };
}
