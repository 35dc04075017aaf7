/*
 * Gives the rows and the cart foot their actions: opening details, adding, removing and going on
 * to the cart. A found test is checked and added at once from its own prices, while a listed one
 * first needs a request for its price. Both ways end in `add`, which changes the cart and then
 * reports it, or in `refuse`, which tells the user. The recent list is updated along the way.
 */
import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import type { Maybe } from '@/common/maybe';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import {
  DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE,
  DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE,
} from '@/config/tables/labTestWords';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { DIAGNOSTICS_SEARCH_PAGE_SOURCES } from '@/helpers/analytics/names/sources';
import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange } from '../orderInChange';
import { useCartChanges } from '../useCartChanges';
import { reportAdded } from './events';
import { cartItemOfFound, cartItemOfListed, pricesOn } from './model';
import type { FoundTest, ListedTest, SearchParams } from './types';
import type { RecentSearches } from './useRecentSearches';
import { useReader } from './useReader';

const { PARTIAL_SEARCH, POPULAR_SEARCH, RECENT_SEARCH, SEARCH_BAR } = DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE;

/**
 * Relies on the `isRecent` mark that `sectionsOf` sets; without it a test counts as popular.
 */
const sourceOf = ({ isRecent }: ListedTest) => (isRecent ? RECENT_SEARCH : POPULAR_SEARCH);

type Page = {
  params: SearchParams;
  searchText: string;
  cityId: number | undefined;
  recent: RecentSearches;
};

/** What the rows of the search do. */
export function useItemActions({ params, searchText, cityId, recent }: Page) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const { showVelAlert } = useUIElements();
  const reader = useReader();
  const cart = useDiagnosticsCart();
  const changes = useCartChanges();

  // For a user who came from the home page the search bar is reported as the source, whichever
  // list the test was in.
  function add(item: DiagnosticsCartItem, source: string) {
    const isFromHome = params.movedFrom === DIAGNOSTICS_SEARCH_PAGE_SOURCES.HOME_PAGE;
    changes.add(item);
    reportAdded(reader, item, isFromHome ? SEARCH_BAR : source, searchText);
  }
  const refuse = (name: Maybe<string>) =>
    showVelAlert({
      title: common.uhOh,
      description: `${name ?? 'This test'} cannot be booked in your city at the moment.`,
    });

  // One id is asked for, so the first entry is the answer. It is undefined when the city has no
  // such item, and a failed request is left to the caller to catch.
  async function askFor(id: number) {
    const query = getDiagnosticsByItemIdCityId(client, cityId ?? 0, [id]);
    const { data } = await inTime(query, 'Asking for a price');
    return data.findDiagnosticsByItemIDsAndCityID?.diagnostics?.[0];
  }

  // The id and name may be null in the data, and are turned into undefined for the route params.
  const open = (test: FoundTest | ListedTest, source: string) => {
    recent.add(test);
    Keyboard.dismiss();
    CommonLogEvent(AppRoutes.SearchTestScene, 'Search suggestion Item');
    navigation.navigate(AppRoutes.TestDetails, {
      itemId: test.diagnostic_item_id ?? undefined,
      itemName: test.diagnostic_item_name ?? undefined,
      source,
      comingFrom: AppRoutes.SearchTestScene,
      keyword: searchText,
    });
  };

  return {
    openFound: (test: FoundTest) => open(test, PARTIAL_SEARCH),
    openListed: (test: ListedTest) => open(test, sourceOf(test)),
    // The test joins the recent list even when it turns out not to be for sale.
    addFound(test: FoundTest) {
      recent.add(test);
      if (pricesOn(test, reader.isMember).isForSale) add(cartItemOfFound(test), PARTIAL_SEARCH);
      else refuse(test.diagnostic_item_name);
    },
    /** The lists have no prices: the item comes into the cart with the one that it has now. */
    async addListed(test: ListedTest) {
      // Two different messages: an item that is not sold is refused, while a failed request is
      // logged and the user is asked to try again. Here the recent list changes after the price
      // has come, and not for a refused item.
      try {
        const item = cartItemOfListed(test, await askFor(Number(test.diagnostic_item_id)));
        if (item) {
          recent.addLater(test);
          add(item, sourceOf(test));
        } else refuse(test.diagnostic_item_name);
      } catch (error) {
        void CommonBugFender('fetchPricesForItems_SearchTestScene', error);
        showVelAlert({
          title: common.uhOh,
          description: `${test.diagnostic_item_name ?? 'This test'} could not be added to your cart. Please try again.`,
        });
      }
    },
    remove: (id: Maybe<ItemId>) => changes.remove(id ?? ''),
    // An order in change goes to its review, as its patient is already known; otherwise the
    // patients are chosen next.
    openCart() {
      Keyboard.dismiss();
      const order = orderInChange(cart);
      if (order) navigation.navigate(AppRoutes.ReviewOrder);
      else
        navigation.navigate(AppRoutes.AddPatients, {
          movedFrom: DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE.SEARCH,
        });
    },
  };
}

/**
 * Taken from the hook's return value, so components that receive the actions follow its changes.
 */
export type ItemActions = ReturnType<typeof useItemActions>;
