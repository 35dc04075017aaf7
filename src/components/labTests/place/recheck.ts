import { isEqual } from 'es-toolkit/predicate/isEqual';
import { createDiagnosticCartSettingObject, type PricedItem } from '@/helpers/labTests/items';
import { chargedPrice, getPricesForItem } from '@/helpers/labTests/prices';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem } from '@/helpers/labTests/types';

export type CartLists = {
  cartItems: DiagnosticsCartItem[];
  patientCartItems: DiagnosticsPatientCartItem[];
  /** While a placed order is being changed. */
  modifiedPatientCart: DiagnosticsPatientCartItem[];
};

const keyOf = ({ id }: DiagnosticsCartItem) => String(id);
const itemsIn = (carts: DiagnosticsPatientCartItem[]) => carts.flatMap(({ cartItems }) => cartItems ?? []);

const activeCarts = ({ modifiedPatientCart, patientCartItems }: CartLists) =>
  modifiedPatientCart.length ? modifiedPatientCart : patientCartItems;

/** What the order is about; of an order that is being changed, what comes to it. */
const comparedItems = (lists: CartLists, isModification: boolean) =>
  isModification ? lists.cartItems : itemsIn(activeCarts(lists)).filter(({ isSelected }) => isSelected);

export const idsToAsk = (lists: CartLists, isModification: boolean) => [
  ...new Set(
    [...itemsIn(activeCarts(lists)), ...comparedItems(lists, isModification)].map(({ id }) => Number(id)),
  ),
];

const offerFields = [
  'price',
  'specialPrice',
  'orvanaPrice',
  'orvanaSpecialPrice',
  'discountPrice',
  'discountSpecialPrice',
  'groupPlan',
  'packageMrp',
  'additionalCashback',
] as const;

const isSameOffer = (one: DiagnosticsCartItem, other: DiagnosticsCartItem) =>
  offerFields.every((field) => isEqual(one[field] ?? null, other[field] ?? null));

/**
 * The cart with the prices of another place and without what is not offered there. The records must be those of
 * all the items that are compared.
 */
export function recheckedCart(
  lists: CartLists,
  records: readonly PricedItem[],
  isMember: boolean,
  isModification: boolean,
  compared = comparedItems(lists, isModification),
) {
  const offered = new Map(records.map((record) => [String(record.itemId), record]));
  const missing = new Set<string>();
  const revised = new Map<string, DiagnosticsCartItem>();
  let isPriceChanged = false;

  for (const item of compared) {
    const record = offered.get(keyOf(item));
    if (!record) missing.add(keyOf(item));
    else if (getPricesForItem(record.diagnosticPricing, record.packageCalculatedMrp).itemActive) {
      const fresh = createDiagnosticCartSettingObject(record, item);
      if (isSameOffer(fresh, item)) continue;
      revised.set(keyOf(item), fresh);
      isPriceChanged ||= chargedPrice(fresh, isMember) !== chargedPrice(item, isMember);
    }
  }

  const isOffered = (item: DiagnosticsCartItem) => !missing.has(keyOf(item));
  /** Each patient keeps their own choice. */
  const revise = (item: DiagnosticsCartItem) => ({
    ...item,
    ...revised.get(keyOf(item)),
    isSelected: item.isSelected,
  });
  const reviseCarts = (carts: DiagnosticsPatientCartItem[]) =>
    carts.map((cart) => ({
      ...cart,
      cartItems: (cart.cartItems ?? [])
        .filter(isOffered)
        .map((item) => (item.isSelected ? revise(item) : item)),
    }));

  return {
    isPriceChanged,
    isAnyMissing: missing.size > 0,
    isChanged: missing.size > 0 || revised.size > 0,
    lists: {
      cartItems: lists.cartItems.filter(isOffered).map(revise),
      patientCartItems: reviseCarts(lists.patientCartItems),
      modifiedPatientCart: reviseCarts(lists.modifiedPatientCart),
    },
  };
}

/** What the cart was told at a place. */
export type CartNews = { isNothingOffered: boolean; isAnyMissing: boolean; isPriceChanged: boolean };

/** The key of the notice that tells it; report times count where nothing else has changed. */
export function noticeKeyOf(news: CartNews, areReportTimesChanged = false) {
  if (news.isNothingOffered) return 'noItemsAvailableMessage';
  if (news.isAnyMissing)
    return news.isPriceChanged ? 'partialTestWithPriceOrReportChangeMessage' : 'partialTestAvailableMessage';
  return news.isPriceChanged || areReportTimesChanged ? 'priceOrReportChangeMessage' : undefined;
}
