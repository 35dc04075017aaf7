import type { Maybe } from '@/common/maybe';
import { DIAGNOSTIC_ORDER_CANCELLED_STATUS } from '@/config/tables/labTestStatuses';
import { twoDecimals } from '@/helpers/money';

/** An order that waits for its payment. */
export type UnpaidOrder = {
  displayId?: Maybe<string | number>;
  orderStatus?: Maybe<string>;
  paymentOrderId?: Maybe<string>;
  /** Rupees. */
  totalPrice?: Maybe<number>;
  patientObj?: Maybe<{ firstName?: Maybe<string>; lastName?: Maybe<string> }>;
  diagnosticOrderLineItems?: Maybe<readonly Maybe<{ itemName?: Maybe<string> }>[]>;
};

/** Nobody pays for whoever of the family has cancelled. */
export const standingAmong = (orders: readonly UnpaidOrder[]) =>
  orders.filter(({ orderStatus }) => !DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(orderStatus ?? ''));

export const totalOf = (orders: readonly UnpaidOrder[]) =>
  twoDecimals(orders.reduce((sum, { totalPrice }) => sum + (totalPrice ?? 0), 0));

export const patientOf = ({ patientObj }: UnpaidOrder) =>
  [patientObj?.firstName, patientObj?.lastName].filter(Boolean).join(' ');

/** The first test of an order, and how many others there are. */
export function testsOf({ diagnosticOrderLineItems }: UnpaidOrder) {
  const [first, ...others] = diagnosticOrderLineItems ?? [];
  return [first?.itemName, others.length > 0 && `+ ${others.length} more`].filter(Boolean).join(' ');
}
