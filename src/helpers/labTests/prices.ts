import dayjs from 'dayjs';
import { getDiscountPercentage } from '@/helpers/pharmacy/prices';

type Moment = string | null;

/** What an item costs under one plan: "ALL", "ORVANA" for members or "SPECIALDISCOUNTS". */
export type PricingEntry = {
  mrp: number;
  price: number;
  groupPlan?: string | null;
  status?: string | null;
  startDate?: Moment;
  endDate?: Moment;
  showDiscountPercent?: boolean | null;
  additionalOrvanaCashback?: unknown;
};

function isInForce({ status, startDate, endDate }: PricingEntry) {
  if (status?.toLowerCase() !== 'active') return false;
  if (!startDate || !endDate) return true;
  const today = dayjs(dayjs().format('YYYY-MM-DD'));
  return !today.isBefore(dayjs(startDate)) && !today.isAfter(dayjs(endDate));
}

/** The plans of an item that count today, and the one under which it costs least against its list price. */
export function getActiveTestItems(entries: readonly PricingEntry[], packageMrp?: number | null) {
  const priced = entries.map((entry) => ({
    ...entry,
    discountPercent: getDiscountPercentage(Math.max(packageMrp || 0, entry.mrp), entry.price),
  }));
  const active = priced.filter(isInForce);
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

/** The prices that an item carries in the lab-test cart. */
export function cartPricesOf(entries: readonly PricingEntry[], packageMrp?: number | null) {
  const plans = getActiveTestItems(entries, packageMrp);
  const chosen = plans.groupPlanToConsider;
  return {
    price: plans.itemWithAll?.mrp,
    specialPrice: (plans.activeAllItem ?? plans.itemWithSub)?.price,
    orvanaPrice: plans.itemWithSub?.mrp,
    orvanaSpecialPrice: plans.activeSubItem?.price ?? 0,
    discountPrice: plans.itemWithSpecialDis?.mrp,
    discountSpecialPrice: plans.activeSpecDisItem?.price ?? 0,
    groupPlan: chosen?.groupPlan ?? undefined,
    additionalCashback: chosen?.additionalOrvanaCashback,
    showDiscountPercent: chosen?.showDiscountPercent ?? undefined,
  };
}

type Observations = readonly ({ isHeader?: string | null } | null)[] | null | undefined;

/** A heading does not count when a value follows it. */
export function calculateObservationCount(observations: Observations) {
  const marks = (observations ?? []).map((one) => one?.isHeader?.toLowerCase());
  return marks.filter((mark, at) => !(mark === 'yes' && marks[at + 1] === 'no')).length;
}

type Inclusions = readonly ({ allObservations?: Observations } | null)[] | null | undefined;

/** How many values an item measures; a test that does not list them counts as one. */
export function getParameterCountForAddCart(item?: { diagnosticInclusions?: Inclusions } | null) {
  const inclusions = item?.diagnosticInclusions;
  if (!inclusions) return 0;
  const listed = inclusions.map((one) => one?.allObservations).filter((list) => list?.length);
  const counted = listed.reduce((sum, list) => sum + calculateObservationCount(list), 0);
  return (listed.length ? counted : 1) + inclusions.length - listed.length;
}
