/*
 * Holds the rules of the search page as pure functions, without React or requests. Tests reach it
 * in two shapes: found ones carry their prices, listed ones (popular or recent) do not and need a
 * separately fetched priced item before they can enter the cart. The first part decides what is
 * searched, sorted and offered, the middle derives what a result row shows, and the end builds
 * cart items. `testCountOf` serves both the row and the cart item, so the two show the same
 * number.
 */
import type { Maybe } from '@/common/maybe';
import {
  cartItemOf,
  createDiagnosticAddToCartObject,
  DiagnosticItemGenderMapping,
  DiagnosticPopularSearchGenderMapping,
  type PricedItem,
} from '@/helpers/labTests/items';
import {
  cartPricesOf,
  diagnosticsDisplayPrice,
  getDisplayPriceForItems,
  getPricesForItem,
  isOnSale,
} from '@/helpers/labTests/prices';
import { createCashbackRibbonText, getAllPricesValues } from '@/helpers/labTests/savings';
import type { ItemId } from '@/helpers/labTests/types';
import { nameFormater } from '@/helpers/text';
import { sortItems, type SortChoice } from '../listing/sortFilter/choice';
import { obstacleTo, type OrderInChange } from '../orderInChange';
import type { FoundTest, ListedTest } from './types';

/**
 * Counted on the raw text: "li" is too short, "liv" is enough, and spaces count as well.
 */
const SHORTEST_SEARCH = 3;

export const isSearch = (text: string) => text.length >= SHORTEST_SEARCH;

/**
 * Hands `sortItems` a reader for each sort key; the price one depends on membership, so the same
 * tests can sort differently for a member.
 */
export const sortFound = (tests: readonly FoundTest[], sort: SortChoice, isMember: boolean) =>
  sortItems(tests, sort, {
    price: (test) => getDisplayPriceForItems(test, isMember),
    name: (test) => test.diagnostic_item_name,
    popularity: (test) => test.product_score,
    testCount: (test) =>
      (test.testParametersCountWithHeaderLogic ?? 0) + (test.diagnostic_inclusions?.length ?? 0),
  });

/**
 * Ids may be strings or numbers, so they are compared as numbers. A missing id becomes NaN, which
 * equals nothing.
 */
const idOf = ({ diagnostic_item_id }: { diagnostic_item_id?: Maybe<ItemId> }) => Number(diagnostic_item_id);

/**
 * The second field is read when the first is null or undefined, not when it is an empty list. An
 * empty outcome becomes undefined, so that "not known" has one form.
 */
const testsOf = ({ diagnostic_inclusion_ids: ids, diagnostic_item_inclusion_ids: others }: ListedTest) => {
  const tests = (ids ?? others ?? []).filter((id) => id != null);
  return tests.length ? tests.map(Number) : undefined;
};

/** Whether a test can join an order that is being changed; without one all can. */
export function canJoin(test: ListedTest, order: OrderInChange | undefined) {
  // The lists write the gender in more than one way, such as "Both" and "B", so it is mapped in
  // two steps before the comparison with the order.
  const gender = DiagnosticPopularSearchGenderMapping(test.diagnostic_item_gender);
  const item = { id: idOf(test), gender: DiagnosticItemGenderMapping(gender), inclusions: testsOf(test) };
  return !obstacleTo(item, order);
}

/** What the page offers before a search. */
export function sectionsOf(
  popular: readonly ListedTest[],
  recent: readonly ListedTest[],
  order: OrderInChange | undefined,
) {
  // An item with no inclusions falls into neither tests nor packages. Recent items stay together
  // whatever their count, and are copied with `isRecent`, from which the row actions later take
  // the source they report.
  const offered = popular.filter((test) => canJoin(test, order));
  const countIn = ({ diagnostic_inclusions }: ListedTest) => diagnostic_inclusions?.length ?? 0;
  return {
    recent: recent.filter((test) => canJoin(test, order)).map((test) => ({ ...test, isRecent: true })),
    tests: offered.filter((test) => countIn(test) === 1),
    packages: offered.filter((test) => countIn(test) > 1),
  };
}

// A row of results

export const testCountOf = ({ testParametersCountWithHeaderLogic, diagnostic_inclusions }: FoundTest) =>
  testParametersCountWithHeaderLogic || diagnostic_inclusions?.length || 0;

/** The test of a package that the user was looking for, or its first one. */
export function shownInclusion({ diagnostic_inclusions }: FoundTest, searchText: string) {
  const names = diagnostic_inclusions?.filter((name) => name != null) ?? [];
  const wanted = searchText.toLowerCase();
  const found = isSearch(searchText) && names.find((name) => name.toLowerCase().includes(wanted));
  return nameFormater(found || names[0]);
}

/**
 * Works out the prices of a row once for its column, its ribbon and the check whether it is for
 * sale. The ribbon stays undefined unless there is a special price or additional cashback to tell
 * of.
 */
export function pricesOn({ diagnostic_item_price: entries, ...test }: FoundTest, isMember: boolean) {
  const packageMrp = test.diagnostic_item_packageCalculatedMrp;
  const prices = getPricesForItem(entries, packageMrp);
  const { hasOrvanaPrice, orvanaSpecialPrice, hasAdditionalCashback, showDiscountPercent } =
    getAllPricesValues(prices, isMember);
  const { priceToShow, slashedPrice } = diagnosticsDisplayPrice(cartPricesOf(entries, packageMrp), isMember);
  return {
    isForSale: prices.itemActive,
    priceToShow,
    slashedPrice,
    showDiscountPercent,
    ribbon:
      hasOrvanaPrice || hasAdditionalCashback
        ? createCashbackRibbonText(isMember, hasOrvanaPrice, orvanaSpecialPrice, hasAdditionalCashback)
        : undefined,
  };
}

// What comes into the cart

export const cartItemOfFound = (test: FoundTest) =>
  createDiagnosticAddToCartObject({
    ...cartPricesOf(test.diagnostic_item_price, test.diagnostic_item_packageCalculatedMrp),
    id: test.diagnostic_item_id ?? '',
    name: test.diagnostic_item_name,
    gender: test.diagnostic_item_gender,
    inclusions: test.diagnostic_item_inclusion_ids,
    parameterCount: testCountOf(test),
  });

/** Undefined for what cannot be bought today. */
export function cartItemOfListed(test: ListedTest, priced: Maybe<PricedItem>) {
  // Both a missing answer and an item that is not on sale end here, before anything is built from
  // the price.
  if (!priced || !isOnSale(priced)) return undefined;
  const item = cartItemOf(priced, {
    name: test.diagnostic_item_name,
    inclusions: testsOf(test),
  });
  // With `||` a count of 0 in the list also gives way to the count from the priced item.
  return { ...item, parameterCount: test.testParametersCountWithHeaderLogic || item.parameterCount };
}
