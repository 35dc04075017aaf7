import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type { DeliveryTimes, getTatStaticContent } from '@/api/delivery';
import { AppConfig } from '@/config/AppConfig';

dayjs.extend(customParseFormat);

type Content = Awaited<ReturnType<typeof getTatStaticContent>>['data'];
export type DeliveryText = NonNullable<NonNullable<Content['data']>['response']>[number];

export type Delivery = {
  /** Every prescribed medicine can be delivered. */
  isWhole: boolean;
  /** When the last of them arrives. */
  at: string;
};

/** What of a prescription can be delivered; nothing where none of it can. */
export function deliveryOf({ errorCode, response }: DeliveryTimes, wanted: number): Delivery | undefined {
  if (errorCode) return undefined;
  const parcels = (response ?? []).filter(({ items }) => items?.some(({ exist }) => exist));
  const times = parcels
    .map(({ tat }) => dayjs(tat, AppConfig.Configuration.TAT_API_RESPONSE_DATE_FORMAT))
    .filter((time) => time.isValid())
    .toSorted((one, other) => one.valueOf() - other.valueOf());
  const last = times.at(-1);
  if (!last) return undefined;
  const found = parcels.flatMap(({ items = [] }) => items.filter(({ exist }) => exist).map(({ sku }) => sku));
  return { isWhole: new Set(found).size >= wanted, at: last.format('h:mm A, DD MMM YYYY') };
}
