import { omit } from 'es-toolkit/object/omit';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { createDiagnosticCartSettingObject, type PricedItem } from '@/helpers/labTests/items';
import { chargedPrice, isOnSale } from '@/helpers/labTests/prices';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem } from '@/helpers/labTests/types';

type Items = readonly DiagnosticsCartItem[];

export const idsOf = (items: Items) => items.map(({ id }) => Number(id));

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
 * The items of the cart at the prices of another place. What is not offered there waits in the cart. Items that were
 * not asked for have come into the cart meanwhile.
 */
export function itemsAt(items: Items, askedIds: readonly number[], records: readonly PricedItem[]) {
  const offered = new Map(records.map((record) => [Number(record.itemId), record]));
  return items.map((item) => {
    if (!askedIds.includes(Number(item.id))) return item;
    const record = offered.get(Number(item.id));
    if (!record) return { ...item, isNotOffered: true, isSelected: false };
    const here = item.isNotOffered ? { ...omit(item, ['isNotOffered']), isSelected: true } : item;
    if (!isOnSale(record)) return here;
    const fresh = createDiagnosticCartSettingObject(record, here);
    return isSameOffer(fresh, here) ? here : { ...here, ...fresh };
  });
}

/** What another place has changed in the cart. */
export type CartNews = {
  isNothingOffered: boolean;
  /** The names of what waits in the cart for another place. */
  missing: readonly string[];
  isPriceChanged: boolean;
};

/** What the user has to know of the items that anybody is to have. */
export function newsOf(
  before: Items,
  after: Items,
  carts: readonly DiagnosticsPatientCartItem[],
  isMember: boolean,
): CartNews {
  const wanted = carts.flatMap(({ cartItems }) => cartItems.filter(({ isDeselected }) => !isDeselected));
  const isWanted = ({ id }: DiagnosticsCartItem) => !carts.length || idsOf(wanted).includes(Number(id));
  const missing = after.filter((item) => item.isNotOffered && isWanted(item));
  return {
    isNothingOffered: after.length > 0 && after.every(({ isNotOffered }) => isNotOffered),
    missing: missing.map(({ name }) => name ?? ''),
    isPriceChanged: before.some((item, at) => {
      const now = after[at];
      const isBooked = isWanted(item) && !item.isNotOffered && !now?.isNotOffered;
      return isBooked && now !== undefined && chargedPrice(now, isMember) !== chargedPrice(item, isMember);
    }),
  };
}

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
