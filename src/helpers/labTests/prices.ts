import type { Maybe } from '@/common/maybe';
import { storedDay, today } from '@/helpers/days';
import { getDiscountPercentage } from '@/helpers/money';
import type { CartPrices, PricingEntries, PricingEntry } from './types';

type Price = Maybe<number>;

/** Whether a plan counts today; its first and last day are part of it. Nothing is sold without a price. */
function isInForce({ status, startDate, endDate, price, mrp }: PricingEntry) {
  if (status?.toLowerCase() !== 'active' || !(price || mrp)) return false;
  if (!startDate || !endDate) return true;
  const start = storedDay(startDate);
  return start !== '' && start <= today() && today() <= storedDay(endDate);
}

/** The list price that a discount is measured against; for a package that of its tests one by one. */
export const referenceMrp = (packageMrp: Price, mrp: Price) => Math.max(packageMrp || 0, mrp ?? 0);

/** The plans of an item that count today, and the one under which it costs least against its list price. */
export function getActiveTestItems(given: PricingEntries, packageMrp?: Price) {
  const entries = (given ?? []).filter((entry) => entry != null);
  const active = entries.filter(isInForce).map((entry) => ({
    ...entry,
    price: entry.price || entry.mrp,
    discountPercent: getDiscountPercentage(referenceMrp(packageMrp, entry.mrp), entry.price),
  }));
  const [best] = active.toSorted(
    (one, other) =>
      other.discountPercent - one.discountPercent ||
      (other.groupPlan ?? '').localeCompare(one.groupPlan ?? ''),
  );
  const pool: readonly PricingEntry[] = active.length ? active : entries;
  const from = (list: readonly PricingEntry[], plan: string) =>
    list.find(({ groupPlan }) => groupPlan === plan);
  const activeAllItem = from(pool, 'ALL');
  const activeSubItem = from(pool, 'ORVANA');
  const activeSpecDisItem = from(pool, 'SPECIALDISCOUNTS');
  const groupPlanToConsider = active.find(({ groupPlan }) => groupPlan === best?.groupPlan);
  return {
    isItemActive: active.length > 0,
    groupPlanToConsider,
    promoteOrvana: groupPlanToConsider?.groupPlan === 'ORVANA',
    activeAllItem,
    activeSubItem,
    activeSpecDisItem,
    itemWithAll: activeAllItem ?? from(entries, 'ALL'),
    itemWithSub: activeSubItem ?? from(entries, 'ORVANA'),
    itemWithSpecialDis: activeSpecDisItem ?? from(entries, 'SPECIALDISCOUNTS'),
  };
}

/** Whether an item can be bought today. */
export const isOnSale = (item: Maybe<{ diagnosticPricing?: PricingEntries; packageCalculatedMrp?: Price }>) =>
  getActiveTestItems(item?.diagnosticPricing, item?.packageCalculatedMrp).isItemActive;

/** All that an item costs, by plan. */
export function getPricesForItem(entries: PricingEntries, packageMrp?: Price) {
  const plans = getActiveTestItems(entries, packageMrp);
  const { promoteOrvana, groupPlanToConsider: planToConsider } = plans;
  const price = plans.itemWithAll?.mrp ?? undefined;
  // The price of a plan that sells the item today, not of one that has ended.
  const sold = plans.activeAllItem ?? plans.activeSubItem ?? plans.activeSpecDisItem;
  const specialPrice = sold?.price ?? undefined;
  const orvanaPrice = plans.itemWithSub?.mrp ?? undefined;
  const orvanaSpecialPrice = plans.activeSubItem?.price ?? 0;
  const discountPrice = plans.itemWithSpecialDis?.mrp ?? undefined;
  const discountSpecialPrice = plans.activeSpecDisItem?.price ?? 0;

  const mrp = referenceMrp(packageMrp, price);
  const orvanaMrp = referenceMrp(packageMrp, orvanaPrice);
  const discountMrp = referenceMrp(packageMrp, discountPrice);
  const discount = getDiscountPercentage(mrp, specialPrice);
  const specialDiscount = getDiscountPercentage(discountMrp, discountSpecialPrice);
  const promoteDiscount =
    !promoteOrvana && planToConsider?.groupPlan === 'SPECIALDISCOUNTS' && discount < specialDiscount;
  return {
    itemActive: plans.isItemActive,
    specialPrice,
    price,
    orvanaPrice,
    orvanaSpecialPrice,
    discountPrice,
    discountSpecialPrice,
    planToConsider,
    discount,
    orvanaDiscount: getDiscountPercentage(orvanaPrice, orvanaSpecialPrice),
    specialDiscount,
    promoteOrvana,
    promoteDiscount,
    mrpToDisplay: calculateMrpToDisplay({
      promoteOrvana,
      promoteDiscount,
      packageMrp,
      price,
      orvanaPrice,
      discountPrice,
    }),
    discountToDisplay:
      (promoteOrvana && orvanaSpecialPrice) || (promoteDiscount && discountSpecialPrice) || specialPrice,
    // A plan that does not sell the item today saves nothing.
    orvanaDiscountDiffPrice: orvanaSpecialPrice ? orvanaMrp - orvanaSpecialPrice : 0,
    totalDiscount: getDiscountPercentage(orvanaMrp, orvanaSpecialPrice),
    activeAllItemWithoutFallback: plans.activeAllItem,
    activeSubItemWithOutFallback: plans.activeSubItem,
    activeSpecDisItemWithoutFallback: plans.activeSpecDisItem,
  };
}

export type PriceRecord = ReturnType<typeof getPricesForItem>;

/** The prices that an item carries in the lab-test cart. */
export const cartPricesOf = (entries: PricingEntries, packageMrp?: Price) =>
  cartPricesFrom(getPricesForItem(entries, packageMrp), packageMrp);

export function cartPricesFrom(
  { planToConsider: plan, ...prices }: PriceRecord,
  packageMrp?: Price,
): CartPrices {
  // Where two plans save the same, the cart charges what every page has shown.
  const isTie = plan?.groupPlan === 'SPECIALDISCOUNTS' && !prices.promoteDiscount;
  const groupPlan = isTie && prices.activeAllItemWithoutFallback ? 'ALL' : plan?.groupPlan;
  return {
    price: prices.price,
    specialPrice: prices.specialPrice ?? prices.price,
    orvanaPrice: prices.orvanaPrice,
    orvanaSpecialPrice: prices.orvanaSpecialPrice,
    discountPrice: prices.discountPrice,
    discountSpecialPrice: prices.discountSpecialPrice,
    groupPlan: groupPlan ?? undefined,
    packageMrp: packageMrp ?? undefined,
    additionalCashback: plan?.additionalOrvanaCashback ?? undefined,
    showDiscountPercent: plan?.showDiscountPercent ?? undefined,
  };
}

type Promotion = { promoteOrvana: boolean; promoteDiscount: boolean };

/** What the user pays. The price of members is theirs alone. */
export function calculatePriceToShow(isMember: boolean, prices: Promotion & CartPrices) {
  if (isMember && prices.promoteOrvana) return prices.orvanaSpecialPrice ?? 0;
  if (prices.promoteDiscount) return prices.discountSpecialPrice ?? 0;
  return prices.specialPrice || prices.price || 0;
}

type ListPrices = Promotion & {
  packageMrp?: Price;
  price?: Price;
  orvanaPrice?: Price;
  discountPrice?: Price;
};

export function calculateMrpToDisplay({ packageMrp, ...prices }: ListPrices) {
  if (prices.promoteOrvana) return referenceMrp(packageMrp, prices.orvanaPrice);
  return referenceMrp(packageMrp, prices.promoteDiscount ? prices.discountPrice : prices.price);
}

/** What a screen shows of an item in the cart. */
export function diagnosticsDisplayPrice(item: CartPrices, isMember: boolean) {
  const { packageMrp, groupPlan, price, orvanaSpecialPrice } = item;
  const mrp = referenceMrp(packageMrp, price);
  const discount = getDiscountPercentage(mrp, item.specialPrice);
  const orvanaDiscount = getDiscountPercentage(
    referenceMrp(packageMrp, item.orvanaPrice),
    orvanaSpecialPrice,
  );
  const specialDiscount = getDiscountPercentage(
    referenceMrp(packageMrp, item.discountPrice),
    item.discountSpecialPrice,
  );
  const promoteOrvana =
    groupPlan === 'ORVANA' && discount <= orvanaDiscount && specialDiscount <= orvanaDiscount;
  const promoteDiscount = !promoteOrvana && groupPlan === 'SPECIALDISCOUNTS' && discount <= specialDiscount;
  const priceToShow = calculatePriceToShow(isMember, { ...item, promoteOrvana, promoteDiscount });
  return {
    priceToShow,
    /** The list price to strike out, where the item costs less. */
    slashedPrice: mrp > priceToShow ? mrp : undefined,
    mrpToDisplay: calculateMrpToDisplay({ ...item, promoteOrvana, promoteDiscount }),
    promoteOrvana,
    promoteDiscount,
    price,
    orvanaSpecialPrice,
    orvanaDiscount,
    specialDiscount,
    discount,
  };
}

type FoundItem = { diagnostic_item_price?: PricingEntries; diagnostic_item_packageCalculatedMrp?: Price };

/** What a row of search results shows. */
export const getDisplayPriceForItems = (found: FoundItem, isMember: boolean) =>
  diagnosticsDisplayPrice(
    cartPricesOf(found.diagnostic_item_price, found.diagnostic_item_packageCalculatedMrp),
    isMember,
  ).priceToShow;

/** What the tests of one patient cost. */
export const getCartValueForPatient = (items: Maybe<readonly CartPrices[]>, isMember: boolean) =>
  (items ?? []).reduce((sum, item) => sum + chargedPrice(item, isMember), 0);

/** What is charged for an item in the cart. */
export function chargedPrice(item: CartPrices, isMember: boolean) {
  const { groupPlan, orvanaSpecialPrice, discountSpecialPrice } = item;
  if (isMember && groupPlan === 'ORVANA' && orvanaSpecialPrice) return orvanaSpecialPrice;
  if (groupPlan === 'SPECIALDISCOUNTS' && discountSpecialPrice) return discountSpecialPrice;
  return item.specialPrice || item.price || 0;
}
