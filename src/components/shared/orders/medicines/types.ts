import type { ReactNode } from 'react';
import type {
  GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS,
  GET_MEDICINE_ORDER_WIDGET_CONFIG,
} from '@/graphql/documents/pharmacy/orders';
import type { ResultOf } from '@/graphql/graphql';
import type { Order } from './order';

export type OrderAnswer = ResultOf<
  typeof GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS
>['getMedicineOrderOMSDetailsWithAddress'];
export type WidgetAnswer = ResultOf<typeof GET_MEDICINE_ORDER_WIDGET_CONFIG>['getMedicineOrderWidgetConfig'];

/** What can be done about the order next. */
export type OrderSteps = {
  renderTrackingProgress: () => ReactNode;
  cancellationAllowed?: boolean | null;
  /** Shown when no cancellation is allowed. */
  message?: string | null;
  getCancellationReasonsBuckets: () => void;
  showReturnRequest?: boolean;
  returnRequestRaised?: boolean;
  onReturnPress: () => void;
  onViewReturnRequestPress: () => void;
};

export type OrderSummaryProps = OrderSteps & {
  details?: OrderAnswer;
  widgetConfig?: WidgetAnswer;
  /** The current estimate of when the order arrives. */
  orderTat?: string | null;
  orderTatMessage?: string | null;
  delayMsg?: string | null;
  cashbackDetails?: Order['amountBreakUp'];
  openRefundStatusModel: () => void;
  showRateDeliveryBtn?: boolean;
  openFeedBackModel: () => void;
  /** Covers the screen while the invoice is fetched. */
  setShowSpinner: (isShown: boolean) => void;
  isComesThroughTrackOrder?: boolean;
  /** While the flag is set, a page opened from a track-order button scrolls to its shipment. */
  manageScrolling: { scrollIsDone: boolean; setScrollIsDone: (isDone: boolean) => void };
};
