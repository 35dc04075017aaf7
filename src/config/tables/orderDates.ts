import { needHelpScreen } from '@/config/strings/help';

type DateLabels = readonly (readonly [label: string, statuses: readonly string[]])[];

/** What stands in front of an order's date. */
export const medicineDateLabels: DateLabels = [
  [
    needHelpScreen.delivered_on,
    [
      'DELIVERED',
      'RETURNED',
      'RETURN_RTO',
      'RETURN_SUCCESSFUL',
      'RETURN_PICKUP',
      'RVP_ASSIGNED',
      'RETURN_REQUESTED',
      'RETURN_ACCEPTED',
      'ITEMS_RETURNED',
      'RETURN_REQUEST_CREATED',
      'RETURN_TO_ORIGIN',
      'RETURN_INITIATED',
      'RETURN_PENDING',
    ],
  ],
  [
    needHelpScreen.est_delivery_on,
    [
      'READY_FOR_VERIFICATION',
      'PICKEDUP',
      'READY_AT_STORE',
      'PRESCRIPTION_CART_READY',
      'DELIVERY_ATTEMPTED',
      'OUT_FOR_DELIVERY',
      'SHIPPED',
      'READY_TO_SHIP',
      'ORDER_BILLED',
      'ORDER_VERIFIED',
      'VERIFICATION_DONE',
      'ORDER_CONFIRMED',
      'ORDER_PLACED',
      'PRESCRIPTION_UPLOADED',
      'PAYMENT_SUCCESS',
      'ORDER_INITIATED',
      'CONSULT_CANCELLED',
      'CONSULT_COMPLETED',
      'CONSULT_PENDING',
      'PAYMENT_FAILED',
      'PAYMENT_ABORTED',
      'PAYMENT_PENDING',
      'QUOTE',
    ],
  ],
];

export const labTestDateLabels: DateLabels = [
  [
    needHelpScreen.est_pickup_time,
    ['ORDER_INITIATED', 'PAYMENT_PENDING', 'PICKUP_REQUESTED', 'ORDER_MODIFIED', 'PHLEBO_CHECK_IN'],
  ],
  [
    needHelpScreen.est_report_publish_time,
    ['PHLEBO_COMPLETED', 'SAMPLE_SUBMITTED', 'SAMPLE_REJECTED_IN_LAB', 'PARTIAL_ORDER_COMPLETED'],
  ],
];

/** How the date of an order at a status is found: as it stands, or so many minutes after it. */
export const STATUS_OPERATIONS = { NONE: 'NONE', ADD_MIN_TO_TIME: 'ADD_MIN_TO_TIME' } as const;
