import type { Maybe } from '@/common/maybe';
import { getDiscountPercentage, plainRupees, rupees } from '@/helpers/money';
import { calculatePriceToShow, referenceMrp, type PriceRecord } from './prices';
import type { Cashback, PricingEntry } from './types';

/** To whole rupees, halves upward. */
export const roundOff = (value: number | string) => Math.round(Number(value));

export const getDisplayPricesByPricesForItem = (prices: PriceRecord, isMember: boolean) => ({
  promoteOrvana: prices.promoteOrvana,
  promoteDiscount: prices.promoteDiscount,
  price: prices.price,
  orvanaSpecialPrice: prices.orvanaSpecialPrice,
  orvanaDiscount: prices.orvanaDiscount,
  specialDiscount: prices.specialDiscount,
  discount: prices.discount,
  totalDiscount: prices.totalDiscount,
  priceToShow: calculatePriceToShow(isMember, prices),
  actualDiscountToShow: prices.planToConsider?.discountPercent,
});

/** Whether to advertise the price of members: to others only where it differs from theirs. */
export const hasOrvanaPriceForItem = (
  { promoteOrvana, promoteDiscount }: Pick<PriceRecord, 'promoteOrvana' | 'promoteDiscount'>,
  isMember: boolean,
  priceToShow: number,
  orvanaSpecialPrice: number,
) => promoteOrvana && !promoteDiscount && (isMember || priceToShow !== orvanaSpecialPrice);

/** All that a card or a page shows of an item's prices. */
export function getAllPricesValues(prices: PriceRecord, isMember: boolean, packageMrp?: Maybe<number>) {
  const shown = getDisplayPricesByPricesForItem(prices, isMember);
  const slashedPrice = referenceMrp(packageMrp, prices.price);
  return {
    ...shown,
    hasOrvanaPrice: hasOrvanaPriceForItem(prices, isMember, shown.priceToShow, prices.orvanaSpecialPrice),
    slashedPrice,
    /** The list price to strike out, where the item costs less. */
    hasSlashedPrice: shown.priceToShow < slashedPrice ? slashedPrice : undefined,
    hasAdditionalCashback: prices.planToConsider?.additionalOrvanaCashback ?? undefined,
    showDiscountPercent: prices.planToConsider?.showDiscountPercent ?? undefined,
    specialPrice: prices.specialPrice,
    orvanaPrice: prices.orvanaPrice,
    discountPrice: prices.discountPrice,
    discountSpecialPrice: prices.discountSpecialPrice,
  };
}

export const calculateSavingsForCartItem = (slashedPrice: Maybe<number>, priceToShow: number) =>
  slashedPrice ? Math.abs(slashedPrice - priceToShow) : 0;

export const calculateTotalPercentageOff = (slashedPrice: Maybe<number>, priceToShow: Maybe<number>) =>
  getDiscountPercentage(slashedPrice, priceToShow);

/** The discount of an item in percent; a package is compared with its tests bought one by one. */
export const calculatePackageDiscounts = (packageMrp: Maybe<number>, mrp: number, sellingPrice: number) =>
  getDiscountPercentage(referenceMrp(packageMrp, mrp), sellingPrice);

/** The same discount in rupees. */
export const calculatePackageDiscountDiff = (packageMrp: Maybe<number>, mrp: number, sellingPrice: number) =>
  referenceMrp(packageMrp, mrp) - sellingPrice;

/** Each is credited in whole rupees. */
const sumOf = (cashbacks: readonly Maybe<Cashback>[]) =>
  cashbacks.reduce((sum, cashback) => sum + roundOff(cashback?.cashbackAmount ?? 0), 0);

export const calculateCashbackTotal = (items: readonly { additionalCashback?: Maybe<Cashback> }[]) =>
  sumOf(items.map(({ additionalCashback }) => additionalCashback));

export const calculateOrvanaCashbackTotal = (entries: readonly Maybe<PricingEntry>[]) =>
  sumOf(entries.map((entry) => entry?.additionalOrvanaCashback));

/** What the ribbon under an item promises members, and tells others of their prices. */
export function createCashbackRibbonText(
  isMember: boolean,
  hasOrvanaPrice: boolean,
  orvanaSpecialPrice: Maybe<number>,
  cashback: Maybe<Cashback>,
) {
  const amount = cashback?.cashbackAmount ?? 0;
  const credited = `${rupees(roundOff(amount))} cashback`;
  const rightText = hasOrvanaPrice ? credited : `Extra ${credited}`;
  const leftText = isMember ? 'Discount Applied' : `Price ${plainRupees(orvanaSpecialPrice)}`;
  return {
    leftText: hasOrvanaPrice ? leftText : undefined,
    rightText: amount > 0 ? rightText : undefined,
  };
}
