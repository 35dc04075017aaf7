/*
 * Builds the analytics events of the medicine search. Most of the functions post their event at
 * once, while `addedFromSuggestions` just returns the properties, because the caller can send them
 * no sooner than the cart has been saved. The location and the hub code come from `place`, which
 * reads the store directly, so these functions are not hooks and can run in any callback.
 */
import { UNIVERSAL_SEARCH_ACTION } from '@/config/tables/universalSearch';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { postUniversalSearchEvent } from '../productCards/hotSellers/events';
import { discountText } from '../productCards/model';
import type { ProductRow, SuggestionRow } from './model';

/**
 * Reads the state at the moment of the call, so an event carries the address of that time and not
 * of the last render. Without an address, pincode and city are empty strings.
 */
const place = () => {
  const state = store.getState();
  const { cartLocationDetails: address } = pharmacyCartSelector(state);
  return {
    pincode: address?.zipcode ?? '',
    city: address?.city ?? '',
    axdcCode: pharmacyHomepageSelector(state).axdcCode,
  };
};

export const universalSearch = () =>
  postCleverTapEvent('Universal Search action', { source: 'Universal Search Screen/Pharmacy search' });

/**
 * `results` counts keywords and products together, whereas the two top lists part them by `type`.
 * `keyword` must be the text that the rows answer, which the field may no longer show.
 */
export function pharmacySearch(keyword: string, rows: readonly SuggestionRow[], userType: string) {
  const { pincode, city, axdcCode } = place();
  // Seven values give the first five, joined by commas; no values give an empty string.
  const first = (values: string[]) => values.slice(0, 5).join(',');
  postCleverTapEvent('Pharmacy Search', {
    source: 'Pharmacy List',
    keyword,
    results: rows.length,
    'User Type': userType,
    City: city,
    Pincode: pincode,
    'axdc code': axdcCode,
    top_results: first(rows.flatMap((row) => (row.type === 'product' ? [row.product.sku] : []))),
    top_keywords: first(rows.flatMap((row) => (row.type === 'keyword' ? [row.name] : []))),
  });
}

/**
 * The position goes out under two property names with the same value. It is the place among all
 * suggestions, counted from 1.
 */
export const keywordChosen = (typed: string, name: string, position: number) =>
  postCleverTapEvent('Pharmacy Search Success', {
    'Nav src': 'Pharmacy Home',
    Status: 'Carry',
    Keyword: typed,
    'Suggested keyword': name,
    Position: position,
    'Suggested keyword position': position,
  });

/**
 * The state of the search when the product was pressed; `results` is the number of all rows,
 * keywords included.
 */
type Search = { text: string; navSource?: string; results: number };

/** A product was put into the cart from among the suggestions; `hasMessage` if the back end had a reservation. */
export function addedFromSuggestions(row: ProductRow, search: Search, hasMessage: boolean) {
  // `in_stock` below is not read from the product: it is false as soon as the back end answered
  // the save with a message.
  const { pincode, axdcCode } = place();
  return {
    NavSrc: search.navSource,
    Status: 'Success',
    Keyword: search.text,
    Position: row.position,
    Source: 'Partial search',
    Action: 'Add to cart',
    in_stock: !hasMessage,
    ProductPosition: row.productPosition,
    ResultsShown: search.results,
    SKUID: row.product.sku,
    ProductName: row.name,
    Discount: discountText(row.product),
    Pincode: pincode,
    axdcCode,
  };
}

/** The user has switched the search between medicines, doctors and lab tests. */
export const searchToggled = (option: string, isUniversal: boolean, isFirst: boolean) =>
  isUniversal
    ? postUniversalSearchEvent(
        isFirst ? UNIVERSAL_SEARCH_ACTION.searchToogle : 'Universal Search action',
        `medicine/consult/${option}`,
      )
    : postUniversalSearchEvent('Toggle', option);
