import { partition } from 'es-toolkit/array/partition';
import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import type { PricedItem } from '@/helpers/labTests/items';
import { oneDecimal, type CouponResult } from '@/helpers/labTests/lines';
import { chargedPrice } from '@/helpers/labTests/prices';
import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';
import { exactRupees, plainRupees, rupees, rupeesIfKnown, twoDecimals } from '@/helpers/money';
import type { OrderedItem, OrderInChange } from '../../orderInChange';

/** An item of the cart, with the patients for whom it is. */
export type ReviewItem = DiagnosticsCartItem & { patientCartItems: readonly string[] };
/** The items that the same patients have. */
export type PatientGroup = { patientId: readonly string[]; cartItems: readonly ReviewItem[] };

/** What a review page knows beside the items themselves. */
export type ReviewFacts = {
  itemLevelTat?: Maybe<readonly Maybe<{ itemId?: Maybe<ItemId>; reportTATMessage?: Maybe<string> }>[]>;
  reportGenItem?: Maybe<
    readonly { itemId?: Maybe<ItemId>; itemPrepration?: string; itemParameterCount?: number }[]
  >;
  /** Prices are those of members. */
  isDiagnosticOrvanaSubscription: boolean;
  coupon?: Maybe<Pick<CouponResult, 'diagnostics'>>;
  /** Rejected samples are collected again, which costs nothing. */
  isResampleFlow?: boolean;
  /** A proposed package has just taken the place of single tests. */
  isPackageRecommendation?: boolean;
  /** The patients' items before the package was taken. */
  originalPatientData?: readonly { id?: Maybe<ItemId> }[];
};

const same = (one: Maybe<ItemId>, other: Maybe<ItemId>) => Number(one) === Number(other);

function couponText(item: ReviewItem, coupon: ReviewFacts['coupon']) {
  if (!coupon) return undefined;
  const entry = coupon.diagnostics?.find(({ testId }) => same(testId, item.id));
  const saved = oneDecimal(entry?.discountAmt ?? 0) * (entry?.quantity ?? 1);
  return entry?.applicable ? { saved: exactRupees(saved) } : { saved: undefined };
}

/** What the card of an item says. */
export function reviewItemOf(item: ReviewItem, facts: ReviewFacts) {
  const { isPackageRecommendation, originalPatientData = [] } = facts;
  const report = facts.reportGenItem?.find(({ itemId }) => same(itemId, item.id));
  const unitPrice = chargedPrice(item, facts.isDiagnosticOrvanaSubscription);
  const patientCount = item.patientCartItems.length;
  const testCount = report ? report.itemParameterCount : item.inclusions?.length;
  return {
    unitPrice: plainRupees(unitPrice),
    total: plainRupees(patientCount * unitPrice),
    patientCount,
    preparation: report?.itemPrepration,
    reportTime: facts.itemLevelTat?.find((one) => same(one?.itemId, item.id))?.reportTATMessage,
    coupon: couponText(item, facts.coupon),
    includes: isPackageRecommendation && testCount ? `Includes ${testCount} Tests` : undefined,
    isNewPackage:
      Boolean(isPackageRecommendation) && !originalPatientData.some(({ id }) => same(id, item.id)),
  };
}

/** The tests of the package that came into the cart: those that were there before, and the others. */
export function packageTests(
  packages: readonly PricedItem[],
  items: readonly Pick<ReviewItem, 'id'>[],
  before: ReviewFacts['originalPatientData'] = [],
) {
  const added = packages.find(({ itemId }) => items.some(({ id }) => same(id, itemId)));
  const tests = (added?.diagnosticInclusions ?? []).filter((test) => test != null);
  const [known, others] = partition(tests, ({ itemId }) => before.some(({ id }) => same(id, itemId)));
  return { known: known.map(({ name }) => name ?? ''), others: others.map(({ name }) => name ?? '') };
}

function paidFor({ price, groupPlan, pricingObj }: OrderedItem) {
  return pricingObj?.find((plan) => plan?.groupPlan === groupPlan)?.price || price;
}

/** What the order came to before tests are added to it. */
export function previousOrderOf(order: OrderInChange) {
  const lines = (order.diagnosticOrderLineItems ?? []).filter((line) => line != null);
  return {
    items: lines.map((line) => ({
      name: line.itemName || line.diagnostics?.itemName || '',
      price: rupeesIfKnown(paidFor(line)),
    })),
    subtotal: rupees(twoDecimals(sumBy(lines, ({ price }) => price ?? 0))),
    collectionCharges: order.collectionCharges ? rupees(order.collectionCharges) : undefined,
    total: rupeesIfKnown(order.totalPrice),
  };
}
