import dayjs from 'dayjs';
import { PRESCRIPTION_ADDED_BY } from '@/graphql/enums/pharmacy';
import { getDiffInDays } from '@/helpers/dates';
import { twoDecimals } from '@/helpers/money';

type Maybe<Value> = Value | null | undefined;
type NeedsPrescription = { isPrescriptionRequired?: unknown };

export const isPrescriptionRequiredForCart = (items: Maybe<readonly Maybe<NeedsPrescription>[]>) =>
  (items ?? []).some((item) => ['1', 'true'].includes(String(item?.isPrescriptionRequired)));

/** The cart holds a medicine that needs a prescription, and none is attached yet. */
export const isPrescriptionRequired = (
  items: Maybe<readonly Maybe<NeedsPrescription>[]>,
  prescriptions: Maybe<readonly unknown[]>,
) => isPrescriptionRequiredForCart(items) && !prescriptions?.length;

/** The system attached it, out of the user's verified records. */
export const isAutoUploadedPrescription = (prescription: Maybe<{ addedBy?: unknown }>) =>
  prescription?.addedBy === PRESCRIPTION_ADDED_BY.AUTO_UPLOAD;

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
