import { isEqual } from 'es-toolkit/predicate/isEqual';
import { createDiagnosticCartSettingObject, type PricedItem } from '@/helpers/labTests/items';
import { chargedPrice, isOnSale } from '@/helpers/labTests/prices';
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

export const idsToAsk = (lists: CartLists) => [
  ...new Set([...itemsIn(activeCarts(lists)), ...lists.cartItems].map(({ id }) => Number(id))),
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
  /** What is selected by nobody is revised, too: it may be ticked again. Each patient keeps their own choice. */
  function revise(item: DiagnosticsCartItem) {
    const record = offered.get(keyOf(item));
    if (!record || !isOnSale(record)) return item;
    const fresh = createDiagnosticCartSettingObject(record, item);
    return isSameOffer(fresh, item) ? item : { ...item, ...fresh, isSelected: item.isSelected };
  }
  const missing = new Map(
    compared.filter((item) => !offered.has(keyOf(item))).map((item) => [keyOf(item), item.name ?? '']),
  );
  const reviseAll = (items: DiagnosticsCartItem[]) =>
    items.filter((item) => !missing.has(keyOf(item))).map(revise);
  const reviseCarts = (carts: DiagnosticsPatientCartItem[]) =>
    carts.map((cart) => ({ ...cart, cartItems: reviseAll(cart.cartItems ?? []) }));

  const all = [...lists.cartItems, ...itemsIn(lists.patientCartItems), ...itemsIn(lists.modifiedPatientCart)];
  return {
    isPriceChanged: compared.some(
      (item) => chargedPrice(revise(item), isMember) !== chargedPrice(item, isMember),
    ),
    /** The names of tests that are not offered at the place. */
    missing: [...missing.values()],
    isChanged: missing.size > 0 || all.some((item) => revise(item) !== item),
    lists: {
      cartItems: reviseAll(lists.cartItems),
      patientCartItems: reviseCarts(lists.patientCartItems),
      modifiedPatientCart: reviseCarts(lists.modifiedPatientCart),
    },
  };
}

/** What another place has changed in the cart. */
export type CartNews = {
  isNothingOffered: boolean;
  /** The names of what had to leave the cart. */
  missing: readonly string[];
  isPriceChanged: boolean;
};

/** Says which tests those are that are not available. */
export const withMissing = (text: string, missing: readonly string[] = []) =>
  missing.length ? `${text}${text.endsWith('.') ? '' : '.'} Not available: ${missing.join(', ')}.` : text;

/** The key of the notice to show. Changed report times are told only if nothing else has changed. */
export function noticeKeyOf(news: CartNews, areReportTimesChanged = false) {
  if (news.isNothingOffered) return 'noItemsAvailableMessage';
  if (news.missing.length)
    return news.isPriceChanged ? 'partialTestWithPriceOrReportChangeMessage' : 'partialTestAvailableMessage';
  return news.isPriceChanged || areReportTimesChanged ? 'priceOrReportChangeMessage' : undefined;
}
