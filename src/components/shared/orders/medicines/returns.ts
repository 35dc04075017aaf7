import type { GET_ORDER_RETURN_ITEM_DETAILS, GET_RETURN_REASONS } from '@/graphql/documents/pharmacy/returns';
import type { ResultOf } from '@/graphql/graphql';
import type { Order } from './order';

/** What of an order can be returned, and whether that was asked for. */
export type ReturnableOrder = NonNullable<
  ResultOf<typeof GET_ORDER_RETURN_ITEM_DETAILS>['getOrderReturnItemsDetails']
>;
export type ReturnableLine = NonNullable<ReturnableOrder['medicineOrderLineItems']>[number];
export type ReturnReason = NonNullable<ResultOf<typeof GET_RETURN_REASONS>['getReturnReasons']>[number];

/** An order line with what the user has chosen about its return. */
export type ReturnLineItem = ReturnableLine & {
  selected: boolean;
  selectedQuantity: number;
  selectedReason: ReturnReason | null;
  /** Addresses of uploaded photos. */
  images: string[];
  comment: string | null;
};

/** The order as far as the returns tell of it; a link brings none. */
export type ReturnedOrder = Partial<
  Pick<Order, 'orderAutoId' | 'shopAddress' | 'createdDate' | 'currentStatus' | 'medicineOrdersStatus'>
>;

export type ReturnMedicineOrderParams = {
  orderId: number | string;
  returnOrderItemDetails: ReturnableOrder;
  orderDetails?: ReturnedOrder | null;
};

/** What has been chosen so far, handed from screen to screen. */
type Choices = {
  orderId: number;
  selectedOrders: ReturnLineItem[];
  billUrl: string | null;
  order?: ReturnedOrder | null;
};

export type ReturnRefundPreferenceParams = Choices & {
  screen: 'showAll' | 'showBank' | 'showUpi';
  paymentType: string;
};

export type ReviewReturnOrderParams = Choices & {
  refundType: 'PREPAID' | 'COD' | 'CASHLESS_COD';
  /** The payout mode: one of those that the back end offered. */
  codType: string | null;
  refundAccountId: string | null;
};

export type ReturnMedicineOrderDetailsParams = { returnRequestId: string; order?: ReturnedOrder | null };
