import { needHelpScreen } from '@/config/strings/help';

type DateLabels = readonly (readonly [label: string, statuses: readonly string[]])[];

/** What stands in front of the date of an order of lab tests. */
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
