import { isEqual } from 'es-toolkit/predicate/isEqual';
import { createDiagnosticCartSettingObject, type PricedItem } from '@/helpers/labTests/items';
import { calculateDiagnosticCartItems, getAllPatientCartItems } from '@/helpers/labTests/patients';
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
 * The items of the cart at the prices of another place, without what is not offered there. Items that were not asked
 * for have come into the cart meanwhile. What is selected for nobody stays: it may be wanted at the next place.
 */
export function itemsAt(
  items: Items,
  askedIds: readonly number[],
  records: readonly PricedItem[],
  carts: readonly DiagnosticsPatientCartItem[],
) {
  const wanted = idsOf(calculateDiagnosticCartItems(items, carts));
  const offered = new Map(records.map((record) => [Number(record.itemId), record]));
  return items.flatMap((item) => {
    if (!askedIds.includes(Number(item.id))) return item;
    const record = offered.get(Number(item.id));
    if (!record) return wanted.includes(Number(item.id)) ? [] : item;
    if (!isOnSale(record)) return item;
    const fresh = createDiagnosticCartSettingObject(record, item);
    return isSameOffer(fresh, item) ? item : { ...item, ...fresh };
  });
}

/** What another place has changed in the cart. */
export type CartNews = { isNothingOffered: boolean; isSomethingGone: boolean; isPriceChanged: boolean };

/** What has changed of the items that anybody is to have. */
export function newsOf(
  before: Items,
  after: Items,
  carts: readonly DiagnosticsPatientCartItem[],
  isMember: boolean,
): CartNews {
  const booked = idsOf(getAllPatientCartItems(carts).getAllPatientCartArray);
  const compared = carts.length ? before.filter(({ id }) => booked.includes(Number(id))) : before;
  const now = new Map(after.map((item) => [Number(item.id), item]));
  return {
    isNothingOffered: before.length > 0 && !after.length,
    isSomethingGone: compared.some(({ id }) => !now.has(Number(id))),
    isPriceChanged: compared.some((item) => {
      const fresh = now.get(Number(item.id));
      return fresh !== undefined && chargedPrice(fresh, isMember) !== chargedPrice(item, isMember);
    }),
  };
}

/** The key of the notice to show. Changed report times are told only if nothing else has changed. */
export function noticeKeyOf(news: CartNews, areReportTimesChanged = false) {
  if (news.isNothingOffered) return 'noItemsAvailableMessage';
  if (news.isSomethingGone)
    return news.isPriceChanged ? 'partialTestWithPriceOrReportChangeMessage' : 'partialTestAvailableMessage';
  return news.isPriceChanged || areReportTimesChanged ? 'priceOrReportChangeMessage' : undefined;
}
