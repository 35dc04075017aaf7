import { type Coupon, couponOn } from '../core/coupons.ts';
import { memberCashback } from '../core/membership.ts';
import { round, sumOf } from '../core/money.ts';
import type { Product } from './catalogue.ts';
import { type Delivery, deliveryOf } from './delivery.ts';

export const standardDeliveryCharge = 49;
const freeDeliveryFrom = 300;
export const leastOrderValue = 150;

type Item = { product: Product; quantity: number };

export type PricedItem = Item & {
  delivery: Delivery;
  shipmentNo: number;
  /** Off the list price of one unit; replaces the discount that the selling price holds. */
  couponDiscount: number;
  couponStatus: 'APPLIED' | 'ITEM_AT_HIGHER_DISCOUNT' | 'NOT_APPLICABLE';
  couponCashback: number;
  cashback: number;
};

type Conditions = {
  pincode: string | null;
  coupon: string;
  /** Membership benefits apply. */
  benefits: boolean;
  planPrice: number;
};

/** Shipments leave from the pharmacy near by, then from the hub; what cannot be delivered stands alone. */
const shipmentOf = ({ exists, storeType }: Delivery) => (exists ? storeType : 'none');

const worthOf = (items: Item[]) => sumOf(items, ({ product, quantity }) => product.sellingPrice * quantity);

/** A coupon brings what it takes off beyond the discount that an item already has. */
const beyond = ({ share }: Coupon, { price, sellingPrice }: Product) =>
  Math.max(round(price * share - (price - sellingPrice)), 0);

function couponFor(items: Item[], code: string, isMember: boolean) {
  if (!code) return null;
  const found = couponOn(code, 'Pharmacy', worthOf(items), isMember);
  if ('reason' in found) return { code, reason: found.reason };
  const { coupon, cashback } = found;
  const most = sumOf(items, ({ product, quantity }) => beyond(coupon, product) * quantity);
  if (!coupon.cashback && !most) return { code, reason: 'Your items already sell at a higher discount.' };
  return { code: coupon.code, coupon, cashback, scale: Math.min(1, coupon.most / (most || 1)) };
}

export function priceItems(given: Item[], { pincode, coupon: code, benefits, planPrice }: Conditions) {
  const deliveries = given.map(({ product }) => deliveryOf(product, pincode));
  const shipments = (['store', 'hub', 'none'] as const).filter((kind) =>
    deliveries.some((delivery) => shipmentOf(delivery) === kind),
  );
  const worth = worthOf(given);
  const applied = couponFor(given, code, benefits);

  const items = given.map((item, at): PricedItem => {
    const { product, quantity } = item;
    const delivery = deliveries[at]!;
    const extra = applied?.coupon && !applied.coupon.cashback ? beyond(applied.coupon, product) : 0;
    const couponDiscount = extra
      ? round(product.price - product.sellingPrice + extra * (applied?.scale ?? 1))
      : 0;
    const takes = couponDiscount > 0 || applied?.coupon?.cashback;
    const paid = (couponDiscount ? product.price - couponDiscount : product.sellingPrice) * quantity;
    return {
      ...item,
      delivery,
      shipmentNo: shipments.indexOf(shipmentOf(delivery)) + 1,
      couponDiscount,
      couponStatus: takes ? 'APPLIED' : applied?.coupon ? 'ITEM_AT_HIGHER_DISCOUNT' : 'NOT_APPLICABLE',
      couponCashback: round(((applied?.cashback ?? 0) * product.sellingPrice * quantity) / (worth || 1)),
      cashback: round(paid * memberCashback),
    };
  });

  const cartTotal = sumOf(items, ({ product, quantity }) => product.price * quantity);
  const couponSavings = sumOf(items, ({ couponDiscount, quantity }) => couponDiscount * quantity);
  const cartSavings = sumOf(items, ({ product, couponDiscount, quantity }) =>
    couponDiscount ? 0 : (product.price - product.sellingPrice) * quantity,
  );
  const membershipCashBack = sumOf(items, ({ cashback }) => cashback);
  const couponCashBack = applied?.cashback ?? 0;
  const orvanaCashBack = benefits ? membershipCashBack : 0;
  const free = benefits || worth >= freeDeliveryFrom;
  const deliveryCharges = items.length && !free ? standardDeliveryCharge : 0;
  const besides = deliveryCharges + planPrice;
  return {
    items: benefits ? items : items.map((item) => ({ ...item, cashback: 0 })),
    noOfShipments: shipments.length,
    coupon: applied,
    amount: {
      cartTotal,
      cartSavings,
      couponSavings,
      couponCashBack,
      orvanaCashBack,
      orvanaSavings: {
        membershipCashBack,
        orvanaDelivery: items.length && worth < freeDeliveryFrom ? standardDeliveryCharge : 0,
      },
      totalCashBack: round(couponCashBack + orvanaCashBack),
      deliveryCharges,
      standardDeliveryCharge,
      isDeliveryFree: free,
      freeDeliveryAmount: free ? 0 : round(freeDeliveryFrom - worth),
      estimatedAmount: round(cartTotal - cartSavings - couponSavings + besides),
      estimatedAmountPreCoupon: round(worth + besides),
    },
  };
}

export type Priced = ReturnType<typeof priceItems>;
