import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { AppConfig } from '@/config/AppConfig';
import {
  DIAGNOSTIC_FAILURE_STATUS_ARRAY,
  DIAGNOSTIC_ORDER_CANCELLED_STATUS,
} from '@/config/tables/labTestStatuses';
import { instantRead } from '@/helpers/dates';

export type TestOrderParams = {
  /** The order's id, or in a link the number by which users know the order. */
  orderId?: string | number | null;
  comingFrom?: string;
  goToHomeOnBack?: boolean;
  showOrderSummaryTab?: boolean;
  disableTrackOrder?: boolean;
};

export const TRACK = 'Track Order';
export const SUMMARY = 'Order Summary';
export const tabs = [{ title: TRACK }, { title: SUMMARY }];

/** When the report comes, as long as it is to come. */
export function reportTimeOf({ orderStatus, attributesObj }: OrderDetails) {
  const promise = attributesObj?.reportTATMessage;
  const isOver =
    orderStatus === 'ORDER_COMPLETED' || DIAGNOSTIC_FAILURE_STATUS_ARRAY.includes(orderStatus ?? '');
  if (!promise || isOver) return undefined;
  const isOverdue = instantRead(attributesObj.expectedReportGenerationTime) <= Date.now();
  return isOverdue ? AppConfig.Configuration.DIAGNOSTICS_REPORT_TAT_BREACH_TEXT : promise;
}

/** What to say to somebody who can pay now. */
export function paymentMessageOf({ orderStatus, paymentOrderId, ...order }: OrderDetails) {
  const { paymentLinkMessage, paymentLinkURL } = order.diagnosticOrderPaymentLinks ?? {};
  const mayPay = !DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(orderStatus ?? '');
  return mayPay && paymentOrderId && paymentLinkURL ? paymentLinkMessage : undefined;
}
