import dayjs from 'dayjs';
import { partition } from 'es-toolkit/array/partition';
import type { Maybe } from '@/common/maybe';
import { getDiffInDays } from '@/helpers/dates';
import { twoDecimals } from '@/helpers/money';

type NeedsPrescription = { isPrescriptionRequired?: unknown };

/** A line of the cart, as far as its way to the user is concerned. */
type Shipped = {
  shipmentNo?: Maybe<number>;
  isShippable?: Maybe<boolean>;
  sellingPrice?: Maybe<number>;
  tat?: Maybe<string>;
};

/** What arrives together, in the order in which the cart shows it: what cannot be delivered comes first. */
export function getShipmentsArray<Item extends Shipped>(
  items: Maybe<readonly Maybe<Item>[]>,
  noOfShipments: Maybe<number>,
) {
  const shipments = Array.from({ length: noOfShipments ?? 0 }, (_, index) => {
    const own = (items ?? []).filter((item) => item != null).filter((item) => item.shipmentNo === index + 1);
    return {
      items: own,
      tat: own[0]?.tat,
      estimatedAmount: own.reduce((sum, { sellingPrice }) => sum + (sellingPrice ?? 0), 0),
      isOutOfStockShipment: !areAllItemsInStock(own),
    };
  }).filter((shipment) => shipment.items.length > 0);
  const [missing, inStock] = partition(shipments, (shipment) => shipment.isOutOfStockShipment);
  return [...missing, ...inStock];
}

export const areAllItemsInStock = (items: Maybe<readonly Maybe<Pick<Shipped, 'isShippable'>>[]>) =>
  (items ?? []).every((item) => item?.isShippable);

/** How many of a product the cart holds. */
export const getCartItemQty = (
  items: Maybe<readonly Maybe<{ sku?: Maybe<string>; quantity?: Maybe<number> }>[]>,
  sku: Maybe<string>,
) => items?.find((item) => item?.sku === sku)?.quantity ?? 0;

export const isPrescriptionRequiredForCart = (items: Maybe<readonly Maybe<NeedsPrescription>[]>) =>
  (items ?? []).some((item) => ['1', 'true'].includes(String(item?.isPrescriptionRequired)));

/** The cart holds a medicine that needs a prescription, and none is attached yet. */
export const isPrescriptionRequired = (
  items: Maybe<readonly Maybe<NeedsPrescription>[]>,
  prescriptions: Maybe<readonly unknown[]>,
) => isPrescriptionRequiredForCart(items) && !prescriptions?.length;

// The clock's milliseconds would take an hour off a time that is whole hours away.
const hoursUntil = (time: Maybe<string>) => (time ? dayjs(time).diff(dayjs().millisecond(0), 'hour') : 0);

/** When the first and the last shipment arrive, as several events report it. */
export function getTatInfo(shipments: Maybe<readonly { tat?: Maybe<string> }[]>) {
  if (!shipments?.length) return {};
  const times = shipments.map(({ tat }) => tat).sort((one, other) => ((one ?? '') < (other ?? '') ? -1 : 1));
  const first = times[0];
  const last = times.length > 1 ? times.at(-1) : null;
  return {
    TAT_Min: first,
    TAT_Min_hours: hoursUntil(first),
    TAT_Max: last,
    TAT_Max_hours: hoursUntil(last),
  };
}

/** What the shipments cost, out of the prices in the cart. */
export function getShipmentPrice(
  shipments: Maybe<readonly { sku?: Maybe<readonly string[]> }[]>,
  items: readonly { id: string; price: number; quantity: number }[],
) {
  const prices = (shipments ?? []).flatMap(({ sku }) =>
    items.filter(({ id }) => sku?.includes(id)).map(({ price, quantity }) => twoDecimals(price * quantity)),
  );
  return twoDecimals(prices.reduce((sum, price) => sum + price, 0));
}

type PlannedShipment = {
  tat?: Maybe<string>;
  estimatedAmount?: Maybe<number>;
  items?: Maybe<readonly { sku?: Maybe<string> }[]>;
};

export const getShipmentAndTatInfo = (shipments: Maybe<readonly PlannedShipment[]>) =>
  (shipments ?? []).map(({ tat, estimatedAmount, items }) => ({
    tatDayDifference: tat ? getDiffInDays(tat) : '',
    /** A clock time, in spite of its name. */
    tatHourDifference: tat ? dayjs(tat).format('hh:mm a') : '',
    estimatedAmount,
    skuIds: (items ?? []).map(({ sku }) => sku).join(' , '),
    tat,
  }));
