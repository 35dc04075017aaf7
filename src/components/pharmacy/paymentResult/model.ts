import { PAYMENT_METHOD_TYPE } from '@/config/tables/paymentMethods';
import type { GET_PHARMA_TRANSACTION_STATUS_V2 } from '@/graphql/documents/payments/history';
import type { GET_PHARMA_PAYMENT_INFO } from '@/graphql/documents/payments/orders';
import type { ResultOf } from '@/graphql/graphql';
import type { PaymentInformation } from '@/helpers/analytics/paymentEvents';
import type { ProcessResult } from '@/platform/payments';

type OrderNumber = string | number | null;

/** What the page is opened with. An order that is not paid yet has no payment. */
export type PharmacyResultParams = {
  paymentId?: string | null;
  /** "pending", or a word for success, which differs with the page that leads here. */
  paymentStatus?: string | null;
  /** In rupees. */
  amount?: number;
  orderDetails?: { orders?: readonly ({ orderAutoId?: OrderNumber } | null)[] | null };
  /** The number of an order by prescription. */
  orderID?: OrderNumber;
  /** When an order by prescription was placed; it has no payment that could tell. */
  orderedAt?: string;
  paymentType?: string;
  isCOD?: boolean;
  /** When the order is expected to arrive. */
  cartTat?: string | null;
  defaultClevertapEventParams?: PaymentInformation;
  payload?: ProcessResult;
};

export type PaymentRecord = NonNullable<
  ResultOf<typeof GET_PHARMA_TRANSACTION_STATUS_V2>['pharmaPaymentStatusV2']
>;

export const orderNumbersOf = ({ orderID, orderDetails }: PharmacyResultParams) =>
  orderID ?? (orderDetails?.orders?.map((order) => order?.orderAutoId).join(', ') || undefined);

/** How the order was paid, in words. */
export function modeOf(order: ResultOf<typeof GET_PHARMA_PAYMENT_INFO>['getOrderInternal']) {
  const type = order?.payment_method_type;
  if (type === 'CARD') return order?.card?.card_type === 'CREDIT' ? 'Credit Card' : 'Debit Card';
  return (PAYMENT_METHOD_TYPE as Record<string, string | undefined>)[type ?? ''];
}
