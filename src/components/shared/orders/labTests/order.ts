import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import type {
  GET_DIAGNOSTIC_ORDER_LIST_DETAILS,
  GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE,
} from '@/graphql/documents/labTests/orders';
import type { ResultOf } from '@/graphql/graphql';
import { networkRead } from '@/helpers/days';
import { addSlotDurationInCaps, formatTestSlot } from '@/helpers/slots';

type Listed = NonNullable<
  ResultOf<typeof GET_DIAGNOSTIC_ORDERS_LIST_BY_MOBILE>['getDiagnosticOrdersListByMobile']
>;
type Details = NonNullable<ResultOf<typeof GET_DIAGNOSTIC_ORDER_LIST_DETAILS>['getDiagnosticOrderDetails']>;
type Entry<List> = NonNullable<NonNullable<List> extends readonly (infer One)[] ? One : never>;

/** An order as the list of orders brings it. */
export type ListedOrder = Entry<Listed['ordersList']>;
/** Which of its rejected samples an order lets the patient have refunded or taken again. */
export type ResampleConfig = Entry<Listed['ordersListWithResampleConfig']>;
/** An order as its own page loads it. */
export type OrderDetails = NonNullable<Details['ordersList']>;

type Line = { isRemoved?: Maybe<boolean> };

/** What the patient still gets; a change of the order can have taken tests out. */
export const shownItems = <One extends Line>(lines: Maybe<readonly Maybe<One>[]>): One[] =>
  (lines ?? []).filter((line) => line != null && !line.isRemoved) as One[];

type Named = { itemName?: Maybe<string>; diagnostics?: Maybe<{ itemName?: Maybe<string> }> };

export const itemNameOf = ({ itemName, diagnostics }: Named) => itemName || diagnostics?.itemName || '';

type Visit = {
  slotDateTimeInUTC?: Maybe<string>;
  diagnosticDate?: Maybe<string>;
  slotTimings?: Maybe<string>;
  attributesObj?: Maybe<{ slotDurationInMinutes?: Maybe<number> }>;
};

/** Minutes. */
const slotDurationOf = ({ attributesObj }: Visit) =>
  attributesObj?.slotDurationInMinutes || AppConfig.Configuration.DEFAULT_PHELBO_ETA;

/** When the samples are collected there: "07:00 AM - 07:45 AM" and "Tue, 05 Mar 2024", as far as that is known. */
export function slotTextsOf(order: Visit) {
  const { slotDateTimeInUTC, diagnosticDate, slotTimings } = order;
  const moment = networkRead(slotDateTimeInUTC);
  const day = networkRead(slotDateTimeInUTC || diagnosticDate);
  const start = moment.isValid()
    ? moment.format('hh:mm A')
    : formatTestSlot(slotTimings?.split('-')[0] ?? '');
  const end = addSlotDurationInCaps(start, slotDurationOf(order));
  return {
    time: /^\d/.test(start) ? `${start} - ${end}` : undefined,
    day: day.isValid() ? day.format('ddd, DD MMM YYYY') : undefined,
  };
}
