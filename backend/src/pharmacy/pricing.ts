import { type Coupon, couponOn } from '../core/coupons.ts';
import { round, sumOf } from '../core/money.ts';
import { productOf, type Product } from './catalogue.ts';
import { type Delivery, deliveryOf } from './delivery.ts';
import { cashbackOn } from './memberCashback.ts';

export const standardDeliveryCharge = 49;
export const freeDeliveryFrom = 300;
/** Shortly below that the operator pays a part of it. */
const reducedDelivery = { from: 250, charge: 25 };
const giftFrom = 2000;
/** From here on members pay nothing for the delivery, and below only a part of it. */
export const leastOrderValue = 150;

type Item = { product: Product; quantity: number; isGift?: boolean };

const gift = productOf('velora-life-adhesive-bandages-20-pieces')!;

/** What a large cart brings along, free of charge. */
const giftsFor = (items: Item[], pincode: string | null): Item[] =>
  worthOf(items) >= giftFrom &&
  items.every(({ product }) => product.sku !== gift.sku) &&
  deliveryOf(gift, pincode).exists
    ? [{ product: { ...gift, price: 0, sellingPrice: 0 }, quantity: 1, isGift: true }]
    : [];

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
  /** Also somebody who does without the benefits may use the coupons of members. */
  isMember: boolean;
  /** Membership benefits apply. */
  benefits: boolean;
  planPrice: number;
  /** The delivery is charged for once it is known where to. */
  hasAddress?: boolean;
};

/** Shipments leave from the pharmacy near by, then from the hub; what cannot be delivered stands alone. */
const shipmentOf = ({ exists, storeType }: Delivery) => (exists ? storeType : 'none');

const worthOf = (items: Item[]) => sumOf(items, ({ product, quantity }) => product.sellingPrice * quantity);

/** A coupon brings what it takes off beyond the discount that an item already has. */
const beyond = ({ share }: Coupon, { price, sellingPrice }: Product) =>
  Math.max(round(price * share - (price - sellingPrice)), 0);

/** Whether a product can become cheaper, or bring something back, by a coupon. */
export const helpsWith = (coupon: Coupon, product: Product) =>
  Boolean(coupon.cashback) || beyond(coupon, product) > 0;

/** Rounded up, many units would take more off than the coupon promises at most. */
const downToPaisa = (amount: number) => Math.floor(round(amount * 1000) / 10) / 100;

function couponFor(items: Item[], code: string, isMember: boolean) {
  if (!code) return null;
  const found = couponOn(code, 'Pharmacy', worthOf(items), isMember);
  if ('reason' in found) return { code, reason: found.reason };
  const { coupon, cashback } = found;
  const most = sumOf(items, ({ product, quantity }) => beyond(coupon, product) * quantity);
  if (!coupon.cashback && !most) return { code, reason: 'Your items already sell at a higher discount.' };
  return { code: coupon.code, coupon, cashback, scale: Math.min(1, coupon.most / (most || 1)) };
}

/** What an item costs less without any coupon. */
export const savedOnMrp = ({ product, quantity }: Item) =>
  round((product.price - product.sellingPrice) * quantity);
/** What the coupon takes off beyond that. */
export const savedByCoupon = ({ product, couponDiscount, quantity }: PricedItem) =>
  couponDiscount ? round((couponDiscount - (product.price - product.sellingPrice)) * quantity) : 0;

export function priceItems(
  chosen: Item[],
  { pincode, coupon: code, isMember, benefits, planPrice, hasAddress = true }: Conditions,
) {
  const given = [...chosen, ...giftsFor(chosen, pincode)];
  const deliveries = given.map(({ product }) => deliveryOf(product, pincode));
  const shipments = (['store', 'hub', 'none'] as const).filter((kind) =>
    deliveries.some((delivery) => shipmentOf(delivery) === kind),
  );
  const worth = worthOf(given);
  const applied = couponFor(given, code, isMember);

  const items = given.map((item, at): PricedItem => {
    const { product, quantity } = item;
    const delivery = deliveries[at]!;
    const extra = applied?.coupon && !applied.coupon.cashback ? beyond(applied.coupon, product) : 0;
    const couponDiscount = extra
      ? round(product.price - product.sellingPrice + downToPaisa(extra * (applied?.scale ?? 1)))
      : 0;
    const takes = couponDiscount > 0 || applied?.coupon?.cashback;
    // The operator's coupons are not meant for devices.
    const isMeant = applied?.coupon && product.category !== 'Health Devices';
    const paid = (couponDiscount ? product.price - couponDiscount : product.sellingPrice) * quantity;
    return {
      ...item,
      delivery,
      shipmentNo: shipments.indexOf(shipmentOf(delivery)) + 1,
      couponDiscount,
      couponStatus: takes ? 'APPLIED' : isMeant ? 'ITEM_AT_HIGHER_DISCOUNT' : 'NOT_APPLICABLE',
      couponCashback: round(((applied?.cashback ?? 0) * product.sellingPrice * quantity) / (worth || 1)),
      // To the paisa as the application rounds it, which names it on the product's card.
      cashback: Number(((paid * cashbackOn(product)) / 100).toFixed(2)),
    };
  });

  const cartTotal = sumOf(items, ({ product, quantity }) => product.price * quantity);
  const couponSavings = sumOf(items, savedByCoupon);
  const cartSavings = sumOf(items, savedOnMrp);
  const membershipCashBack = sumOf(items, ({ cashback }) => cashback);
  const couponCashBack = applied?.cashback ?? 0;
  const orvanaCashBack = benefits ? membershipCashBack : 0;
  const freeFrom = benefits ? leastOrderValue : freeDeliveryFrom;
  const free = worth >= freeFrom;
  const standard = hasAddress ? standardDeliveryCharge : 0;
  const isReduced = benefits || worth >= reducedDelivery.from;
  const charge = isReduced ? Math.min(reducedDelivery.charge, standard) : standard;
  const deliveryCharges = items.length && !free ? charge : 0;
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
        orvanaDelivery: items.length && worth < freeDeliveryFrom ? standard : 0,
      },
      totalCashBack: round(couponCashBack + orvanaCashBack),
      deliveryCharges,
      standardDeliveryCharge: standard,
      isDeliveryFree: free,
      freeDeliveryAmount: free ? 0 : round(freeFrom - worth),
      estimatedAmount: round(cartTotal - cartSavings - couponSavings + besides),
      estimatedAmountPreCoupon: round(worth + besides),
    },
  };
}

export type Priced = ReturnType<typeof priceItems>;

/** What a coupon brings on products of the catalogue, counted as the cart counts it. */
export function couponOnProducts(code: string, items: Item[], isMember: boolean) {
  const { coupon, amount } = priceItems(items, {
    pincode: null,
    coupon: code,
    isMember,
    benefits: isMember,
    planPrice: 0,
  });
  if (!coupon?.coupon) return { reason: coupon?.reason ?? '' };
  return {
    coupon: coupon.coupon,
    discount: round(amount.estimatedAmountPreCoupon - amount.estimatedAmount),
    cashback: amount.couponCashBack,
  };
}
