import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { shownEntriesOf, type Order } from '@/components/shared/orders/medicines/order';
import { AppConfig } from '@/config/AppConfig';
import { medicineOrderStatuses } from '@/config/tables/medicineOrderStatuses';
import { isOrder } from '@/helpers/orderStatus';
import { PLANNED, type Step } from '../timeline/model';

dayjs.extend(customParseFormat);

export const isPlanned = ({ id }: Step) => id === PLANNED;

/** Some dates come in a form of their own. */
function inStandardForm(step: Step): Step {
  const { statusDate } = step;
  if (!statusDate || dayjs(statusDate).isValid()) return step;
  const date = dayjs(statusDate, AppConfig.Configuration.MED_DELIVERY_DATE_API_FORMAT);
  return date.isValid() ? { ...step, statusDate: date.toISOString() } : step;
}

const FIRST = 'first';
const VERIFIED = 'verified';
const PACKED = 3;
const ways = {
  HOME_DELIVERY: [FIRST, VERIFIED, 'ORDER_BILLED', 'OUT_FOR_DELIVERY', 'DELIVERED'],
  STORE_PICKUP: [FIRST, VERIFIED, 'READY_AT_STORE', 'PICKEDUP'],
};

/** Keeps only the first step of each status; attempts to deliver may repeat. */
const withoutRepeats = (steps: readonly Step[], mayRepeat: boolean) =>
  steps.filter(
    ({ orderStatus }, at) =>
      (mayRepeat && isOrder('attempt', orderStatus)) ||
      steps.findIndex((step) => step.orderStatus === orderStatus) === at,
  );

export const isInVerification = (order: Order) =>
  shownEntriesOf(order).some(({ orderStatus }) => orderStatus === 'PRESCRIPTION_IN_VERIFICATION');

/** What has happened to the order, followed by what is still to come. */
export function stepsOf(order: Order, expectedAt?: string | null): Step[] {
  const { currentStatus, deliveryType } = order;
  const done = medicineOrderStatuses[currentStatus ?? '']?.steps;
  const shown = shownEntriesOf(order).map(inStandardForm);
  const passed = withoutRepeats(shown, done === undefined || isOrder('attempt', currentStatus));
  if (done === undefined) return passed;
  const byPrescription = isInVerification(order);
  const names: Record<string, string> = {
    [FIRST]: byPrescription ? 'PRESCRIPTION_IN_VERIFICATION' : 'ORDER_PLACED',
    [VERIFIED]: byPrescription ? 'PRESCRIPTION_VERIFIED' : 'ORDER_VERIFIED',
  };
  // Once the order is packed its status tells the way, whatever was asked for.
  const isPickup = done < PACKED ? deliveryType === 'STORE_PICKUP' : isOrder('forPickup', currentStatus);
  const planned = ways[isPickup ? 'STORE_PICKUP' : 'HOME_DELIVERY'].slice(done).map((step) => ({
    id: PLANNED,
    orderStatus: names[step] ?? step,
    statusDate: expectedAt,
  }));
  return [...passed, ...planned];
}

/** The last steps that are done and the next one. */
export function latestOf(steps: Step[]) {
  const next = steps.findIndex(isPlanned);
  if (next < 0) return steps.slice(-3);
  if (next === 0) return steps.slice(-2);
  const start = Math.max(0, next - 2);
  return steps.slice(start, start + 3);
}
