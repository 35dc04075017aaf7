import type { Maybe } from '@/common/maybe';
import { twoDecimals } from '@/helpers/money';

/** An order that waits for its payment. */
export type UnpaidOrder = {
  displayId?: Maybe<string | number>;
  paymentOrderId?: Maybe<string>;
  /** Rupees. */
  totalPrice?: Maybe<number>;
  patientObj?: Maybe<{ firstName?: Maybe<string>; lastName?: Maybe<string> }>;
  diagnosticOrderLineItems?: Maybe<readonly Maybe<{ itemName?: Maybe<string> }>[]>;
};

export const totalOf = (orders: readonly UnpaidOrder[]) =>
  twoDecimals(orders.reduce((sum, { totalPrice }) => sum + (totalPrice ?? 0), 0));

export const patientOf = ({ patientObj }: UnpaidOrder) =>
  [patientObj?.firstName, patientObj?.lastName].filter(Boolean).join(' ');

/** The first test of an order, and how many others there are. */
export function testsOf({ diagnosticOrderLineItems }: UnpaidOrder) {
  const [first, ...others] = diagnosticOrderLineItems ?? [];
  return [first?.itemName, others.length > 0 && `+ ${others.length} more`].filter(Boolean).join(' ');
}
