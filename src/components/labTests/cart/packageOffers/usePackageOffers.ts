/*
 * Loads the packages recommended for the booking, merges them into offers and gives the page the
 * state and the actions to list, take, undo or forget them. Taking and undoing go through
 * usePackageTaking, and each is reported before the cart is changed. Recommendations are asked for
 * the carts without the packages taken, so a taken package is not itself part of the loading key.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import type { Maybe } from '@/common/maybe';
import {
  DIAGNOSTIC_PACKAGE_RECOMMENDATION_ACTION_CT_SOURCE,
  DIAGNOSTIC_RECOMMENDATION_SOURCE,
} from '@/config/tables/labTestWords';
import { useClient } from '@/graphql/client/context';
import {
  getSelectedUniquePatientCartItems,
  isDiagnosticSelectedCartEmpty,
} from '@/helpers/labTests/patients';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { usePackageEvents } from './events';
import { loadPackages } from './loadPackages';
import { isSameId, offersForAll, type PackageOffer } from './offers';
import { usePackageTaking } from './usePackageTaking';

const { RECOMMENDATION_VIEWED_ON_CART, RECOMMENDATION_LIST_VIEWED, RECOMMENDATION_ITEM_ADDED } =
  DIAGNOSTIC_PACKAGE_RECOMMENDATION_ACTION_CT_SOURCE;
const { CART_PAGE, RECOMMENDATION_LIST } = DIAGNOSTIC_RECOMMENDATION_SOURCE;

const bookedIn = (carts: readonly DiagnosticsPatientCartItem[]) =>
  getSelectedUniquePatientCartItems(carts).selectedUniqueItemIds;

type Booking = { isOffered: boolean; pincode?: Maybe<string>; toPayPrice: number };

/** The packages that can take the place of what the whole booking holds, and the one that does. */
export function usePackageOffers({ isOffered, pincode, toPayPrice }: Booking) {
  const client = useClient();
  const cart = useDiagnosticsCart();
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const taking = usePackageTaking();
  const events = usePackageEvents();
  const [isListOpen, setIsListOpen] = useState(false);
  // Turns true after the first answer or failure and is not set back, so a later reload does not
  // clear it.
  const [isFetched, setIsFetched] = useState(false);

  const isMember = cart.isDiagnosticOrvanaSubscription;
  const cityId = cart.deliveryAddressCityId;
  // When nothing is offered there are no carts, which leaves the key empty and isLoading false.
  const carts = isOffered ? isDiagnosticSelectedCartEmpty(taking.cartsBefore) : [];
  const asked = carts.map(({ patientId, cartItems }) => [patientId, ...cartItems.map(({ id }) => id)]);
  const { state, answer: found = [] } = useLoad(
    `${AppRoutes.ReviewOrder}_getGroupRecommendations`,
    () => loadPackages(client, { carts, family, isMember, cityId }),
    {
      key: carts.length ? JSON.stringify([asked, cityId, isMember]) : '',
      isLive: true,
      isAwaited: true,
      onAnswer: () => setIsFetched(true),
      onFailure: () => setIsFetched(true),
    },
  );
  const offers = offersForAll(found, carts.length);
  const isTaken = taking.taken.length > 0;

  // Holds the price from before a package was taken. If 900 is to be paid and a package makes it
  // 1100, this stays 900 until the package is gone.
  const [cartValue, setCartValue] = useState(toPayPrice);
  // Setting state during render is allowed in React as long as it settles; the comparison ends it
  // after one more pass.
  if (!isTaken && cartValue !== toPayPrice) setCartValue(toPayPrice);
  const hasOffers = offers.length > 0;
  const reportShown = useEffectEvent(() =>
    events.report({
      action: RECOMMENDATION_VIEWED_ON_CART,
      source: CART_PAGE,
      offers: offers.slice(0, 1),
      cartValue,
    }),
  );
  // Reports when offers appear, not when the list merely changes. The effect event reads the
  // latest offers and price without making them dependencies.
  useEffect(() => {
    if (hasOffers) reportShown();
  }, [hasOffers]);

  /** A package that was taken stays. What it took the place of leaves the cart, and is returned. */
  function forget() {
    const booked = bookedIn(cart.patientCartItems);
    // If 101, 102 and 103 were booked and package 202 replaced the first two, 103 and 202 are
    // booked now, so 101 and 102 are returned. An id still booked by another patient is not among
    // them.
    const replaced = bookedIn(taking.cartsBefore).filter((id) => !booked.includes(id));
    taking.forget();
    if (replaced.length)
      cart.setCartItems((items) => items.filter(({ id }) => !replaced.includes(Number(id))));
    return replaced;
  }
  // With another plan prices change, so a package that was taken can no longer be undone.
  const forgetTaken = useEffectEvent(() => isTaken && forget());
  // The work sits in the cleanup, so it runs when the flag changes and also on unmount.
  useEffect(() => () => void forgetTaken(), [cart.isOrvanaAddedToCart]);

  function take(offer: PackageOffer | undefined, source: string) {
    if (!offer) return;
    // The offer is found by identity, so it has to be an object from the current list; any other
    // would rank 0.
    const rank = offers.indexOf(offer) + 1;
    events.report({ action: RECOMMENDATION_ITEM_ADDED, source, offers: [offer], cartValue, rank });
    events.reportTaken(offer, true);
    taking.take(offer);
  }

  return {
    offers,
    isTaken,
    isFetched,
    isLoading: carts.length > 0 && state === 'loading',
    cartsBefore: taking.cartsBefore,
    takeFirst: () => take(offers[0], CART_PAGE),
    takeListed: (offer: PackageOffer) => take(offer, RECOMMENDATION_LIST),
    undo(item: DiagnosticsCartItem) {
      const undone = offers.filter(({ data }) => isSameId(data.itemId, item.id));
      events.report({ action: RECOMMENDATION_ITEM_ADDED, source: CART_PAGE, offers: undone, cartValue });
      events.reportUndone(item, pincode);
      // Without a patient id the undo reaches all who took the package.
      taking.undo(item.id);
    },
    forget,
    isListOpen,
    openList() {
      events.report({ action: RECOMMENDATION_LIST_VIEWED, source: RECOMMENDATION_LIST, offers, cartValue });
      setIsListOpen(true);
    },
    closeList: () => setIsListOpen(false),
  };
}

export type PackageOffers = ReturnType<typeof usePackageOffers>;
