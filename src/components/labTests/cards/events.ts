/*
 * Turns a card's item into the analytics events for opening it and for adding it to the cart. Both
 * take the reader's details, pull out the city to give it a fallback, and pass the rest on
 * unchanged. For an added item the prices are computed anew from its pricing rows, so the caller
 * needs to hand over only the item and the card's props.
 */
import type { Maybe } from '@/common/maybe';
import { common } from '@/config/strings/common';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE, DIAGNOSTIC_PRICING_TAGS } from '@/config/tables/labTestWords';
import type { About } from '@/helpers/analytics/labTests/attributes';
import { DiagnosticAddToCartEvent } from '@/helpers/analytics/labTests/cart';
import { DiagnosticHomePageWidgetClicked } from '@/helpers/analytics/labTests/home';
import { getPricesForItem } from '@/helpers/labTests/prices';
import { getAllPricesValues } from '@/helpers/labTests/savings';
import type { ItemId } from '@/helpers/labTests/types';
import { percentOff, plainRupees } from '@/helpers/money';
import { idOf, inclusionIdsOf, isOfCategory, titleOf } from './model';
import type { TestCardsProps, TestItem } from './types';

type Reader = About & { city: Maybe<string> };

/**
 * An empty city is replaced as well as a missing one.
 */
export const reportOpened = (item: TestItem, sectionName: Maybe<string>, { city, ...about }: Reader) =>
  DiagnosticHomePageWidgetClicked({
    ...about,
    sectionName,
    city: city || common.notAvailable,
    itemName: titleOf(item),
    itemId: String(idOf(item)),
  });

type Added = {
  item: TestItem;
  props: TestCardsProps;
  sectionName: string;
  /** The items with which it is bought. */
  baseItemIds?: readonly ItemId[];
  /** What a page tells otherwise than the cards do. */
  told?: Partial<Parameters<typeof DiagnosticAddToCartEvent>[0]>;
};

/**
 * The fields in told are spread last, so a page can replace any value worked out here.
 */
export function reportAdded(
  { item, props, sectionName, baseItemIds, told }: Added,
  { city, ...about }: Reader,
) {
  const prices = getPricesForItem(item.diagnosticPricing, item.packageCalculatedMrp);
  const shown = getAllPricesValues(prices, about.isMember, item.packageCalculatedMrp);
  // A special discount takes precedence over the plans: it sets pricePlan and leaves orvanaPrice
  // undefined.
  const isSpecial = prices.specialDiscount !== 0;
  const plan = prices.orvanaSpecialPrice ? DIAGNOSTIC_PRICING_TAGS.ORVANA : DIAGNOSTIC_PRICING_TAGS.ALL;
  const saved = `save  ${plainRupees(prices.orvanaDiscountDiffPrice)}`;
  // Decides the discount text when no percentage is shown: members get the saved amount, as do
  // others if orvanaDiscount isn't 0, and the rest get 'NA'.
  const isSaving = about.isMember || prices.orvanaDiscount !== 0;
  // An item is reported as a package only if it has inclusionData and more than one inclusion id;
  // a package of one test counts as a test. For data that is a category, the fixed category word
  // replaces the section name.
  DiagnosticAddToCartEvent({
    ...about,
    city: city || common.notAvailable,
    itemName: titleOf(item),
    itemId: String(idOf(item)),
    itemType: item.inclusionData && inclusionIdsOf(item).length > 1 ? 'Package' : 'Test',
    price: prices.mrpToDisplay,
    priceToShow: shown.priceToShow,
    source: props.source,
    sectionName: isOfCategory(props.data) ? DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.CATEGORY : sectionName,
    baseItemIds,
    isBestSeller: Boolean(item.bestseller),
    pricePlan: isSpecial ? DIAGNOSTIC_PRICING_TAGS.SPECIALDISCOUNT : plan,
    orvanaPrice: isSpecial ? undefined : prices.orvanaSpecialPrice,
    discountText: shown.showDiscountPercent
      ? percentOff(prices.specialDiscount.toFixed(0))
      : isSaving
        ? saved
        : 'NA',
    orvanaCashback: shown.hasAdditionalCashback?.cashbackAmount?.toFixed(0),
    ...told,
  });
}
