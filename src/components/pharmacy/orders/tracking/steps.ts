import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { shownEntriesOf, type Order } from '@/components/shared/orders/medicines/order';
import { AppConfig } from '@/config/AppConfig';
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
const ways = {
  HOME_DELIVERY: [FIRST, VERIFIED, 'ORDER_BILLED', 'OUT_FOR_DELIVERY', 'DELIVERED'],
  STORE_PICKUP: [FIRST, VERIFIED, 'READY_AT_STORE', 'PICKEDUP'],
};

type Way = keyof typeof ways;
type Place = { passed: number; way?: Way; mayRepeat?: boolean };

const placed = { passed: 1 };
const verified = { passed: 2 };
const billed: Place = { passed: 3, way: 'HOME_DELIVERY' };

/** How many steps an order has behind it, by status; for other statuses no further steps are foreseen. */
const places: Record<string, Place | undefined> = {
  ORDER_INITIATED: { passed: 0 },
  ORDER_PLACED: placed,
  PRESCRIPTION_IN_VERIFICATION: placed,
  ON_HOLD: placed,
  VERIFICATION_DONE: verified,
  ORDER_VERIFIED: verified,
  PRESCRIPTION_VERIFIED: verified,
  READY_AT_STORE: { passed: 3, way: 'STORE_PICKUP' },
  ORDER_BILLED: billed,
  SHIPPED: billed,
  DELIVERY_ATTEMPTED: { ...billed, mayRepeat: true },
  OUT_FOR_DELIVERY: { passed: 4, way: 'HOME_DELIVERY', mayRepeat: true },
};

const attempts = ['DELIVERY_ATTEMPTED', 'OUT_FOR_DELIVERY'];

/** Keeps only the last step of each status; attempts to deliver may repeat. */
const withoutRepeats = (steps: readonly Step[], mayRepeat: boolean) =>
  steps.filter(
    ({ orderStatus }, at) =>
      (mayRepeat && attempts.includes(orderStatus ?? '')) ||
      steps.findLastIndex((step) => step.orderStatus === orderStatus) === at,
  );

export const isInVerification = (order: Order) =>
  shownEntriesOf(order).some(({ orderStatus }) => orderStatus === 'PRESCRIPTION_IN_VERIFICATION');

/** What has happened to the order, followed by what is still to come. */
export function stepsOf(order: Order, expectedAt?: string | null): Step[] {
  const place = places[order.currentStatus ?? ''];
  const shown = shownEntriesOf(order).map(inStandardForm);
  const passed = withoutRepeats(shown, place?.mayRepeat ?? !place);
  if (!place) return passed;
  const byPrescription = isInVerification(order);
  const names: Record<string, string> = {
    [FIRST]: byPrescription ? 'PRESCRIPTION_IN_VERIFICATION' : 'ORDER_PLACED',
    [VERIFIED]: byPrescription ? 'PRESCRIPTION_VERIFIED' : 'ORDER_VERIFIED',
  };
  const way = place.way ?? (order.deliveryType === 'STORE_PICKUP' ? 'STORE_PICKUP' : 'HOME_DELIVERY');
  const planned = ways[way].slice(place.passed).map((step) => ({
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
