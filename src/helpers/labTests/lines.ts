import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import { createPatientAddressObject, type SavedAddress } from './addresses';
import { isDiagnosticSelectedCartEmpty } from './patients';
import { chargedPrice } from './prices';
import { roundOff } from './savings';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem, ItemId } from './types';

type Plan = 'ALL' | 'ORVANA' | 'SPECIALDISCOUNTS';

/** One test of one patient, as slots, orders and the back end's sums take it. */
export type LineItem = {
  itemId: number;
  couponDiscAmount?: number;
  price: number;
  mrp?: Maybe<number>;
  groupPlan: Plan;
  preTestingRequirement?: string | null;
};

/** How to prepare for the tests, from the content service. */
export type ReportDetails = Maybe<readonly { itemId?: Maybe<ItemId>; itemPrepration?: Maybe<string> }[]>;

export type CouponTest = {
  testId: ItemId;
  /** The coupon takes the place of any plan. */
  onMrp?: Maybe<boolean>;
  /** Rupees off the price for one patient. */
  discountAmt?: Maybe<number>;
  /** How many patients have the test. */
  quantity?: Maybe<number>;
  applicable?: Maybe<boolean>;
};

/** What the coupon service made of the cart. */
export type CouponResult = {
  /** The prices of members stay in force. */
  orvanaBenefits?: Maybe<boolean>;
  /** The discount comes off the list price. */
  isMrp?: Maybe<boolean>;
  diagnostics?: Maybe<readonly CouponTest[]>;
};

const sameId = (one: Maybe<ItemId>, other: Maybe<ItemId>) => Number(one) === Number(other);
export const oneDecimal = (amount: number) => Math.round(Number((amount * 10).toFixed(6))) / 10;

/** Each test has its own preparation, wherever it stands in the list. */
const preparationFor = (id: ItemId, reports: ReportDetails) =>
  reports?.find(({ itemId }) => sameId(itemId, id))?.itemPrepration || null;

const planOf = ({ groupPlan }: DiagnosticsCartItem, isMember: boolean): Plan => {
  if (groupPlan === 'SPECIALDISCOUNTS') return groupPlan;
  return isMember && groupPlan === 'ORVANA' ? groupPlan : 'ALL';
};

const listPriceOf = (item: DiagnosticsCartItem, isMember: boolean) => {
  const byPlan = { ALL: item.price, ORVANA: item.orvanaPrice, SPECIALDISCOUNTS: item.discountPrice };
  return byPlan[planOf(item, isMember)] || item.price || 0;
};

export const createLineItemPrices = (
  { cartItems }: DiagnosticsPatientCartItem,
  isMember: boolean,
  reports?: ReportDetails,
): LineItem[] =>
  cartItems.map((item) => ({
    itemId: Number(item.id),
    price: chargedPrice(item, isMember),
    mrp: listPriceOf(item, isMember),
    groupPlan: planOf(item, isMember),
    preTestingRequirement: preparationFor(item.id, reports),
  }));

/** The plan of an item while a coupon is applied. */
export function planUnderCoupon(item: DiagnosticsCartItem, isMember: boolean, coupon: CouponResult): Plan {
  const isOnMrp = coupon.diagnostics?.some(
    ({ testId, onMrp, applicable }) => onMrp && applicable !== false && sameId(testId, item.id),
  );
  const plan = planOf(item, isMember);
  return isOnMrp || (plan === 'ORVANA' && !coupon.orvanaBenefits) ? 'ALL' : plan;
}

export const createPatientObjLineItemsForCoupons = (
  { cartItems }: DiagnosticsPatientCartItem,
  isMember: boolean,
  reports: ReportDetails,
  coupon: CouponResult,
): LineItem[] =>
  cartItems.map((item) => {
    const groupPlan = planUnderCoupon(item, isMember, coupon);
    const test = coupon.diagnostics?.find(({ testId }) => sameId(testId, item.id));
    const couponDiscAmount = oneDecimal(test?.discountAmt ?? 0);
    const price = roundOff(chargedPrice({ ...item, groupPlan }, isMember));
    const mrp = roundOff(listPriceOf(item, isMember));
    return {
      itemId: Number(item.id),
      couponDiscAmount,
      price: coupon.isMrp ? price : oneDecimal(price - couponDiscAmount),
      mrp: coupon.isMrp ? oneDecimal(mrp - couponDiscAmount) : mrp,
      groupPlan,
      preTestingRequirement: preparationFor(item.id, reports),
    };
  });

/** A test whose sample the laboratory could not use. */
export type RejectedItem = {
  itemId?: Maybe<ItemId>;
  itemName?: Maybe<string>;
  mrp?: Maybe<number>;
  price?: Maybe<number>;
  groupPlan?: Maybe<string>;
  effectiveAmountPaid?: Maybe<number>;
};
type ResampleItem = DiagnosticsCartItem & { mrp?: number };
type ResampleCart = { patientId: string; cartItems: readonly ResampleItem[] };

/** What goes into the cart for a new collection of rejected samples. */
export const createRejectedItemsCartItems = (items: readonly RejectedItem[]): ResampleItem[] =>
  items.map((item) => ({
    id: item.itemId ?? '',
    name: item.itemName ?? '',
    isSelected: true,
    collectionMethod: 'HC',
    mrp: item.mrp ?? 0,
    price: item.price ?? 0,
    groupPlan: item.groupPlan ?? 'ALL',
  }));

/** The whole list price is taken off: the laboratory pays for the second sample. */
export const createResampleLineItemPrices = (
  { cartItems }: ResampleCart,
  reports?: ReportDetails,
): LineItem[] =>
  cartItems.map((item) => ({
    itemId: Number(item.id),
    couponDiscAmount: item.mrp ?? 0,
    price: item.price ?? 0,
    mrp: item.mrp ?? 0,
    groupPlan: planOf(item, true),
    preTestingRequirement: preparationFor(item.id, reports),
  }));

const ofPatient = (patientID: string, lineItems: LineItem[]) => ({
  patientID,
  lineItems,
  totalPrice: sumBy(lineItems, ({ price }) => price),
});

type PatientLineItems = ReturnType<typeof ofPatient>;

/** What the patients have selected, with what each of them has to pay. */
export const createPatientObjLineItems = (
  carts: readonly DiagnosticsPatientCartItem[],
  isMember: boolean,
  reports?: ReportDetails,
  coupon?: Maybe<CouponResult>,
): PatientLineItems[] =>
  isDiagnosticSelectedCartEmpty(carts).map((cart) => {
    if (!coupon) return ofPatient(cart.patientId, createLineItemPrices(cart, isMember, reports));
    const lines = createPatientObjLineItemsForCoupons(cart, isMember, reports, coupon);
    const patient = ofPatient(cart.patientId, lines);
    return { ...patient, totalPrice: oneDecimal(patient.totalPrice) };
  });

export const createResampleObjLineItems = (
  carts: readonly ResampleCart[],
  reports?: ReportDetails,
): PatientLineItems[] =>
  carts.map((cart) => ofPatient(cart.patientId, createResampleLineItemPrices(cart, reports)));

type Serviceability = {
  cityId?: Maybe<ItemId>;
  stateId?: Maybe<ItemId>;
  city?: Maybe<string>;
  state?: Maybe<string>;
};

/** What the question for free slots is made of. */
export function createSlotInput(
  address: SavedAddress,
  served: Serviceability,
  carts: readonly DiagnosticsPatientCartItem[],
  { isMember, reports, isResample }: { isMember: boolean; reports?: ReportDetails; isResample?: boolean },
) {
  const lineItems = isResample
    ? createResampleObjLineItems(carts, reports)
    : createPatientObjLineItems(carts, isMember, reports);
  return {
    addressObject: createPatientAddressObject(address, served),
    lineItems,
    total: sumBy(lineItems, ({ totalPrice }) => totalPrice),
    serviceabilityObj: { cityID: Number(served.cityId), stateID: Number(served.stateId) },
  };
}
