import type { Maybe } from '@/common/maybe';
import type {
  GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS,
  GET_MEDICINE_ORDERS_OMS__LIST,
} from '@/graphql/documents/pharmacy/orders';
import type { ResultOf } from '@/graphql/graphql';
import { instantRead, type Instant } from '@/helpers/dates';
import { twoDecimals } from '@/helpers/money';
import { getOrderStatusText, isOrder } from '@/helpers/orderStatus';
import { normalise } from '@/platform/http/normalise';

export type OrderList = ResultOf<typeof GET_MEDICINE_ORDERS_OMS__LIST>;
export type ListedOrder = NonNullable<
  NonNullable<OrderList['getMedicineOrdersOMSList']>['medicineOrdersList']
>[number];

/** With everything that the page of the order shows. */
export type Order = NonNullable<
  NonNullable<
    ResultOf<typeof GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS>['getMedicineOrderOMSDetailsWithAddress']
  >['medicineOrderDetails']
>;

/** What a JSON text of the back end holds; nothing for a text that holds no record or list. */
export function readJson<Content extends object>(text: Maybe<string>): Content | undefined {
  try {
    const content: unknown = JSON.parse(text ?? 'null');
    normalise(content);
    return content && typeof content === 'object' ? (content as Content) : undefined;
  } catch {
    return undefined;
  }
}

type Billed = {
  medicineOrderShipments?: Maybe<
    readonly { medicineOrderInvoice?: Maybe<readonly { billDetails?: Maybe<string> }[]> }[]
  >;
};

export type Bill = {
  invoiceValue?: number | null;
  /** To be collected in cash. */
  cashValue?: number | null;
  discountValue?: number | null;
  deliveryCharges?: number | null;
};

const firstBillText = (order: Maybe<Billed>) =>
  order?.medicineOrderShipments?.[0]?.medicineOrderInvoice?.[0]?.billDetails;

export const isOrderBilled = (order: Maybe<Billed>) => firstBillText(order) != null;
export const billOf = (order: Maybe<Billed>) => readJson<Bill>(firstBillText(order));

type Store = { storename?: string; address?: string; phone?: string };
export const storeOf = (order: Maybe<{ shopAddress?: Maybe<string> }>) =>
  readJson<Store>(order?.shopAddress) ?? {};

/** What the bill holds of an order; nothing before there is one. */
export const billedItemsOf = <Item extends { billedQty?: Maybe<number> }>(
  order: Maybe<{ billedItems?: Maybe<readonly Item[]> }>,
) => (order?.billedItems ?? []).filter(({ billedQty }) => (billedQty ?? 0) > 0);

/** The steps that the user sees: the flag says the opposite of its name. */
export const shownEntriesOf = <Entry extends { hideStatus?: Maybe<boolean> }>(
  order: Maybe<{ medicineOrdersStatus?: Maybe<readonly Entry[]> }>,
) => (order?.medicineOrdersStatus ?? []).filter(({ hideStatus }) => hideStatus === true);

const refundsUnderWay = ['REFUND_REQUEST_RAISED', 'REFUND_SUCCESSFUL'];

/** What the help desk tells of the money that goes back. */
export const refundsToTell = (order: Maybe<Pick<Order, 'medicineOrderRefunds'>>) =>
  (order?.medicineOrderRefunds ?? []).filter((refund) =>
    refundsUnderWay.includes(refund?.refundStatus ?? ''),
  );

/** The user has had the order: nothing of it is on the way any more. */
export const hasArrived = (order: Pick<ListedOrder, 'medicineOrdersStatus'>) =>
  shownEntriesOf(order).some(({ orderStatus }) => orderStatus === 'DELIVERED' || orderStatus === 'PICKEDUP');

export const canBeReOrdered = ({ currentStatus }: Pick<ListedOrder, 'currentStatus'>) =>
  isOrder('repeatable', currentStatus);

type Settlement = { typ: 'Refund' | 'Cod'; value: number } | { typ: 'none'; value?: undefined };

/** What the bill changed: money that goes back, or that is still to be paid at the door. */
export function isRefundOrCod(order: Maybe<Billed & { estimatedAmount?: Maybe<number> }>): Settlement {
  const { invoiceValue, cashValue } = billOf(order) ?? {};
  const estimated = order?.estimatedAmount;
  if (invoiceValue == null || estimated == null || invoiceValue === estimated) return { typ: 'none' };
  const difference = twoDecimals(Math.abs(invoiceValue - estimated));
  return invoiceValue < estimated
    ? { typ: 'Refund', value: difference }
    : { typ: 'Cod', value: cashValue || difference };
}

const secondsOf = (date: Instant) => instantRead(date) / 1000;

/** The entries that bear a title, with their time in seconds. */
export const sortStatusesByArray = <Entry extends { orderStatus?: Maybe<string>; statusDate?: Instant }>(
  list: Maybe<readonly Entry[]>,
  title: string,
) =>
  (list ?? [])
    .filter(({ orderStatus }) => getOrderStatusText(orderStatus) === title)
    .map((entry) => ({ ...entry, timeStamp: secondsOf(entry.statusDate) }));

/** The oldest first; sorts the list that it is given. */
export const sortArray = <Entry extends { timeStamp: number }>(list: Entry[]) =>
  list.sort((one, other) => one.timeStamp - other.timeStamp);

export const getIndexIfMultipleStatus = (list: readonly { timeStamp: number }[], date: Instant) =>
  list.findIndex(({ timeStamp }) => timeStamp === secondsOf(date));
