/*
 * Finds packages that could replace a patient's tests, and tracks those just taken. The carts as
 * they were before any taking are sent to loadPackages; its answer feeds the cards, the analytics
 * and the undo view. usePackageTaking holds what was taken, while this hook adds which cards are
 * open.
 */
import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { isDiagnosticSelectedCartEmpty } from '@/helpers/labTests/patients';
import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { usePackageEvents } from '../packageOffers/events';
import { loadPackages } from '../packageOffers/loadPackages';
import { isSameId, itemsOf, offerTo, packageCard } from '../packageOffers/offers';
import { usePackageTaking } from '../packageOffers/usePackageTaking';
import { useLastKnown } from './useLastKnown';

/** The package that can take the place of each patient's tests, and those that do. */
export function useCartPackages(isOffered: boolean, cityId: ItemId) {
  const client = useClient();
  const cart = useDiagnosticsCart();
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const taking = usePackageTaking();
  const events = usePackageEvents();
  /** The patients whose card is open. */
  const [opened, setOpened] = useState<readonly string[]>([]);

  const { paysMemberPrices: isMember, isDiagnosticOrvanaSubscription: isSubscriber } = cart;
  // Built from the carts before a package was taken, so taking one does not by itself change the
  // question asked.
  const carts = isOffered ? isDiagnosticSelectedCartEmpty(taking.cartsBefore) : [];
  // Becomes part of the load key, such as [["asha", 7, 9]]. A change of patient, item, city or
  // subscription asks again; other changes to an item do not.
  const ids = carts.map(({ patientId, cartItems }) => [patientId, ...cartItems.map(({ id }) => id)]);
  const { state, answer = [] } = useLoad(
    `${AppRoutes.CartPage}_getGroupRecommendations`,
    () => loadPackages(client, { carts, family, isMember: isSubscriber, cityId }),
    {
      key: carts.length ? JSON.stringify([ids, cityId, isSubscriber]) : '',
      // A sole patient with an answer has the card opened at once. With several, all stay closed
      // until tapped.
      onAnswer([first, ...others]) {
        if (first && !others.length) setOpened((known) => [...known, first.patientId]);
      },
    },
  );
  // While a new answer loads, answer falls back to an empty list; useLastKnown is told so by its
  // second argument.
  const found = useLastKnown(answer, carts.length > 0 && state === 'loading');
  // Only a patient's first package is offered, though recommended lists them all.
  const packageFor = (patientId: string) => found.find((one) => one.patientId === patientId)?.packages[0];

  return {
    recommended: found.flatMap(({ packages }) => packages),
    /** What the card of a patient is drawn from. */
    cardFor(patientId: string) {
      const data = packageFor(patientId);
      const own = itemsOf(cart.patientCartItems, patientId);
      // Looks at the present cart, not the earlier one, so the card goes as soon as the package is
      // selected there.
      const isBooked = own.some(({ id, isSelected }) => isSelected && isSameId(id, data?.itemId));
      if (!data || isBooked) return undefined;
      const offer = offerTo(patientId, data);
      const isOpen = opened.includes(patientId);
      return {
        ...packageCard(offer, cart.patientCartItems, isMember),
        showRecommedation: isOpen,
        showAddButton: true,
        // Closing filters by id, which also clears an id that was added twice by repeated answers.
        onPressArrow: () =>
          setOpened(isOpen ? opened.filter((id) => id !== patientId) : [...opened, patientId]),
        // The offer is reported first and then taken, both with the same object.
        onPressSelectPackage() {
          events.reportTaken(offer);
          taking.take(offer);
        },
      };
    },
    /** The package that an item is, where it has just taken the place of others, and what was there before. */
    takenAs(patientId: string, item: DiagnosticsCartItem) {
      // Patient and item must both match: the same package in another person's cart is not marked
      // as taken.
      const isTaken = taking.taken.some(
        (own) => own.patientId === patientId && own.cartItems.some(({ id }) => isSameId(id, item.id)),
      );
      if (!isTaken) return undefined;
      const data = packageFor(patientId);
      // The package is listed only if it is still the one found for this patient; the earlier
      // items are returned either way.
      return {
        packages: data && isSameId(data.itemId, item.id) ? [data] : [],
        before: itemsOf(carts, patientId),
      };
    },
    // The arguments change places: taking.undo wants the item id first and the patient second.
    undo: (patientId: string, item: DiagnosticsCartItem) => taking.undo(item.id, patientId),
    /** Packages that were taken stay, and can no longer be undone. */
    forget: taking.forget,
  };
}

/**
 * Derived from the hook, so a change to the returned object reaches the code that reports the
 * page.
 */
export type CartPackages = ReturnType<typeof useCartPackages>;
