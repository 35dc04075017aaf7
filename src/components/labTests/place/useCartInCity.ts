/*
 * Rechecks a filled cart when the focused page shows another city than the one the cart was priced
 * in, and alerts the user to tests that are newly missing. The effect decides when to ask,
 * `useCartRecheck` changes the cart, and `useNewestWins` governs which request may answer.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCartRecheck } from './useCartRecheck';

/** Keeps the cart at the prices of the city that the page shows, and says what cannot be had there. */
export function useCartInCity(cityId: number | undefined) {
  const { cartItems, pricedIn } = useDiagnosticsCart();
  const { showVelAlert } = useUIElements();
  const isFocused = useIsFocused();
  const recheck = useCartRecheck();
  const { run } = useNewestWins();

  const start = useEffectEvent((city: number) => {
    // Collected before the recheck changes the cart. Tests that were already marked are left out
    // of the alert: with A waiting and both A and B missing, it names B.
    const waiting = cartItems.flatMap(({ isNotOffered, name }) => (isNotOffered ? (name ?? '') : []));
    run((isNewest) => recheck({ cityId: city }, isNewest), {
      onAnswer(news) {
        const missing = news?.missing.filter((name) => !waiting.includes(name)) ?? [];
        if (!missing.length) return;
        showVelAlert({
          title: common.uhOh,
          untilAnswered: true,
          description: `Not available in your city: ${missing.join(', ')}. What is not available stays in your cart, and counts again where it can be had.`,
        });
      },
      onFailure: (error) => void CommonBugFender('useCartInCity_recheck', error),
    });
  });
  // `pricedIn` is compared as text, so '9' matches city 9. An empty cart has nothing to price and
  // never asks.
  const isOther = cartItems.length > 0 && pricedIn !== String(cityId);
  useEffect(() => {
    if (isFocused && cityId && isOther) start(cityId);
  }, [isFocused, cityId, isOther]);
}
