import { healthCredits, twoDecimals } from '@/helpers/money';
import { getDiscountPercent } from '@/helpers/pharmacy/cartPrices';
import { getShipmentsArray } from '@/helpers/pharmacy/shipments';
import type { CartData } from '@/store/pharmacyCart/serverCalls';

export type CartLine = NonNullable<CartData['medicineOrderCartLineItems']>[number];

export const isAvailable = ({ isShippable, sellOnline }: Pick<CartLine, 'isShippable' | 'sellOnline'>) =>
  Boolean(isShippable && sellOnline);

type Priced = Pick<
  CartLine,
  'price' | 'sellingPrice' | 'quantity' | 'couponDiscountPrice' | 'isCouponApplicable'
>;

/** What a line costs. A coupon takes the place of the discount that the selling price holds. */
export function pricesOf(line: Priced) {
  const { sellingPrice, couponDiscountPrice } = line;
  const price = line.price ?? 0;
  const quantity = line.quantity ?? 0;
  const hasCoupon = line.isCouponApplicable === 'APPLIED' && Boolean(couponDiscountPrice);
  const reduced = sellingPrice === price ? 0 : (sellingPrice ?? 0);
  const special = hasCoupon ? (couponDiscountPrice ?? 0) : reduced;
  const unit = hasCoupon ? price - special : special || price;
  return {
    total: twoDecimals(unit * quantity),
    /** At its list price; 0 for what has none. */
    listTotal: price * quantity,
    /** The discount on the list price, in percent; empty for an item that sells at its list price. */
    discount: special ? getDiscountPercent(hasCoupon, couponDiscountPrice, price, special) : '',
  };
}

/** What a pack holds, such as "(Strip of 15)". */
export const packText = ({ packForm, mou }: Pick<CartLine, 'packForm' | 'mou'>) =>
  mou ? `(${packForm || 'Pack'} of ${mou})` : '';

/** A free gift can have the same SKU as a product that the user has bought. */
export const keyOf = ({ sku, freeProduct }: Pick<CartLine, 'sku' | 'freeProduct'>) =>
  `${sku || '0'}${freeProduct ? ' free' : ''}`;

type Shipment<Line> = { items: Line[]; number?: number; tat?: string | null };

/** The cart as it arrives; several shipments are numbered, and what belongs to none comes last. */
export function shipmentsOf<Line extends Pick<CartLine, 'shipmentNo' | 'isShippable' | 'tat'>>(
  lines: readonly Line[],
  noOfShipments: number,
): Shipment<Line>[] {
  const shipments = getShipmentsArray(lines, noOfShipments);
  const isSplit = shipments.length > 1;
  const missing = shipments.filter(({ isOutOfStockShipment }) => isOutOfStockShipment).length;
  const numbered = shipments.map(({ items, tat }, index) =>
    isSplit && index >= missing ? { items, tat, number: index - missing + 1 } : { items },
  );
  const others = lines.filter((line) => !shipments.some(({ items }) => items.includes(line)));
  return others.length ? [...numbered, { items: others }] : numbered;
}

type Cashback = Pick<CartLine, 'cashback' | 'itemCouponCashback'>;

/** What a line brings back in health credits: its name, and the amount. */
export function cashbackOf({ cashback, itemCouponCashback }: Cashback, isOrvanaCart: boolean) {
  if (isOrvanaCart && cashback)
    return itemCouponCashback
      ? { kind: 'total' as const, credits: healthCredits(cashback + itemCouponCashback) }
      : { kind: 'orvana' as const, credits: healthCredits(cashback) };
  return itemCouponCashback
    ? { kind: 'coupon' as const, credits: healthCredits(itemCouponCashback) }
    : undefined;
}
