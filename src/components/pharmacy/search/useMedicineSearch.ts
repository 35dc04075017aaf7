/*
 * Joins everything the medicine search screen does into one object: the text, its suggestions,
 * past searches, the cart and the ways out of the screen. The text typed here drives
 * `useSuggestions`, whose rows come back for display and for the search event. Each way out
 * combines navigation with some reporting or saving, and the differences between them are
 * deliberate parts of the contract with the page. Changes to the cart are reported later, when the
 * store says that they were saved.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { navigateToHome } from '@/helpers/navigation';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCartActions } from '../cart/useCartActions';
import { useCartErrorAlert } from '../cart/useCartErrorAlert';
import { availabilityText, clevertapPharmacySearchSuccess } from '../productCards/events';
import { discountText, type Product } from '../productCards/model';
import * as events from './events';
import {
  SHORTEST_SEARCH,
  type KeywordRow,
  type MedicineSearchParams,
  type ProductRow,
  type Tile,
} from './model';
import { usePastSearches } from './usePastSearches';
import { useSavedChanges } from './useSavedChanges';
import { useSearchToggle } from './useSearchToggle';
import { useSuggestions } from './useSuggestions';

export function useMedicineSearch() {
  // The screen can be opened without params, hence the empty default that the reads below rely on.
  const { params = {} } = useRoute<RouteProp<{ MedicineSearch: MedicineSearchParams | undefined }>>();
  const { navSrcForSearchSuccess: navSource, nonCardDiscountPercentage } = params;
  const navigation = useNavigation<StackNavigation>();
  const { pharmacyUserType } = useAppCommonData();
  const isFocused = useIsFocused();
  const [text, setText] = useState('');
  const { past, trending, saveProduct, saveText } = usePastSearches();
  // The callback runs when an answer arrives, but its `text` belongs to the render that started
  // the lookup. So the event pairs the rows with the text they answer, even if the user typed on.
  const suggestions = useSuggestions(text, (rows) => {
    if (params.isUniversalSearch) events.universalSearch();
    else events.pharmacySearch(text, rows, pharmacyUserType);
  });
  const toggle = useSearchToggle(params, text);
  const cart = useCartActions({ source: 'Pharmacy Partial Search', searchText: text, reportsItself: true });
  const reportSaves = useSavedChanges();
  useCartErrorAlert();

  useEffect(() => tagScreenForUxCam(uxCamScreenName.pharmacySearchPage), []);
  // While the screen is focused, back leads home instead of to the previous screen; the flag tells
  // whether a deep link opened the search.
  useBackPress(isFocused, () => navigateToHome({}, params.movedFrom === 'deeplink'));
  // The field is empty when the user comes back to the screen.
  useEffect(() => (isFocused ? () => setText('') : undefined), [isFocused]);

  // Made anew at every render, so a handler reports the text and the number of rows that were on
  // screen when it was pressed.
  const search = { text, navSource, results: suggestions.rows.length };
  const reportOpened = { navSource: navSource ?? '', keyword: text, resultsShown: search.results };

  const openListing = (searchText: string, more?: object) =>
    navigation.navigate(AppRoutes.MedicineSearchListing, { searchText, ...more });
  // Used for keywords and past texts, which open the listing under their own name. Unlike
  // `submit`, it doesn't mark the listing as coming from the search.
  const openText = (name: string) => openListing(name, { title: name || 'Products' });

  function clear() {
    Keyboard.dismiss();
    setText('');
  }

  return {
    params,
    text,
    setText,
    clear,
    past,
    trending,
    suggestions,
    cart,
    toggle,
    openText,

    // Opens the listing for the current text without a length check, and neither saves the text
    // nor clears the field.
    viewAll: () => openListing(text, { comingFromSearch: true, navSrcForSearchSuccess: navSource }),

    submit() {
      // With the limit of 3, 'ab' does nothing at all, while 'abc' is saved, opened and cleared.
      if (text.length < SHORTEST_SEARCH) return;
      saveText(text);
      openListing(text, {
        comingFromSearch: true,
        navSrcForSearchSuccess: navSource,
        nonCardDiscountPercentage,
      });
      // `clear` sets the state for the next render; the `text` used above is a constant of this
      // one.
      clear();
    },

    // The event has both the typed text and the keyword, but the history gets the keyword, since
    // that is what was searched for.
    openKeyword({ name, position }: KeywordRow) {
      events.keywordChosen(text, name, position);
      openText(name);
      saveText(name);
    },

    openProduct(row: ProductRow) {
      const { product, name, position, productPosition } = row;
      // `push` puts a new product page on the stack even if one is already there.
      navigation.push(AppRoutes.ProductDetailPage, {
        sku: product.sku,
        urlKey: product.urlKey,
        movedFrom: 'partial search',
      });
      cart.hit(product);
      clevertapPharmacySearchSuccess({
        ...reportOpened,
        position,
        productPosition,
        inStock: availabilityText(product),
        sku: product.sku,
        name,
        source: 'Partial search',
        action: 'Product detail page viewed',
        discount: discountText(product),
      });
      saveProduct(product.sku);
    },

    // Tiles stand outside the suggestions, so their one position serves for both event fields.
    // `isInStock` is undefined for viewed products, because `pastOf` doesn't set it.
    openTile({ sku, name, isInStock }: Tile, position: number) {
      navigation.push(AppRoutes.ProductDetailPage, { sku, movedFrom: 'recent search' });
      saveProduct(sku);
      clevertapPharmacySearchSuccess({
        ...reportOpened,
        position,
        productPosition: position,
        inStock: isInStock,
        sku,
        name,
        source: 'Recent Searched Products',
        action: 'Product detail page viewed',
      });
    },

    /** `act` changes how many of the product the cart holds. */
    change(row: ProductRow, act: (product: Product) => void) {
      // The report has to be registered before `act` starts the change, or a save could be told
      // with the report of an earlier row. It holds on to `search` as of the press, so clearing
      // the field meanwhile doesn't alter the event.
      reportSaves((hasMessage) =>
        cart.report(row.product, events.addedFromSuggestions(row, search, hasMessage)),
      );
      act(row.product);
    },

    openCart: () => navigation.navigate(AppRoutes.PharmacyCart),
  };
}

/**
 * Derived from the hook, so a new member of the returned object reaches the components without a
 * second declaration.
 */
export type MedicineSearching = ReturnType<typeof useMedicineSearch>;
