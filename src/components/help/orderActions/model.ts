import type { HelpCategory, OrderRecord } from '@/components/shared/help/records';
import { needHelpQueryDetails } from '@/config/strings/help';
import { getFormattedDateTimeWithBefore } from '@/helpers/dates';
import { capitalizeWords } from '@/helpers/text';

type Text = string | null | undefined;

/** What the application itself can do about an issue with an order of medicines. */
export function actionFor({ codeKey, children, metadata }: HelpCategory) {
  if (codeKey === 'order_delayed') return 'tellDelay';
  if (codeKey === 'cancel_the_order') return 'cancel';
  if (children?.length) return undefined;
  if (metadata?.redirectToReturn) return 'return';
  return codeKey === 'need_to_know_my_refund_status' && !metadata?.kbs?.length ? 'tellRefunds' : undefined;
}

export type OrderAction = NonNullable<ReturnType<typeof actionFor>>;

export type Newer = Pick<OrderRecord, 'currentStatus' | 'medicineOrdersStatus'>;

/** The record that the user came with, at the status that the order has reached since. */
export function broughtUpToDate(given: OrderRecord, held: Newer | undefined): OrderRecord {
  if (!held) return given;
  const { currentStatus, medicineOrdersStatus } = held;
  const hasMovedOn = currentStatus && currentStatus !== given.currentStatus;
  return {
    ...given,
    medicineOrdersStatus,
    ...(hasMovedOn && { currentStatus, latestOrderStatus: currentStatus }),
  };
}

type Delay = { status: Text; isLate: boolean; orderTat: Text; etd: Text };

/** When the order is to arrive, or that it is late. */
export function delayMessage({ status, isLate, orderTat, etd }: Delay) {
  const { tatBreachedFalse, tatBreachedTrue } = needHelpQueryDetails;
  const time = orderTat ? getFormattedDateTimeWithBefore(orderTat) : etd;
  const inTime = time ? tatBreachedFalse : tatBreachedFalse.replace(/ You will receive[^.]*\./, '');
  return (isLate ? tatBreachedTrue : inTime)
    .replace('{{medicineOrderStatus}}', `"${capitalizeWords((status ?? '').replaceAll('_', ' '))}"`)
    .replace('{{etd}}', time ?? '');
}
