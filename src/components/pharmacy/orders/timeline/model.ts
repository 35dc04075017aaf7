import {
  getIndexIfMultipleStatus,
  sortArray,
  sortStatusesByArray,
} from '@/components/shared/orders/medicines/order';
import { medicineOrderStatuses } from '@/config/tables/medicineOrderStatuses';
import { getOrderStatusText, isOrder } from '@/helpers/orderStatus';

/** A step of the timeline. Steps still to come have `PLANNED` as id and the planned date. */
export type Step = { id?: string | null; orderStatus?: string | null; statusDate?: string | null };
export const PLANNED = 'idToBeDelivered';

export type Place = {
  status: string;
  currentStatus: string;
  /** All steps of the timeline, from top to bottom. */
  allStatusesList: readonly Step[];
  statusDate?: string | null;
  isStatusDone: boolean;
  /** "NOT_EXIST" below the last step. */
  nextItemStatus?: string;
  /** Whether a courier can be followed. */
  whenShowStatus: () => boolean;
};

const [ON_HOLD, SHIPPED] = ['ON_HOLD', 'SHIPPED'].map(getOrderStatusText);
const failures = ['CANCELLED', 'PAYMENT_FAILED'].map(getOrderStatusText);
const onItsWay = [
  'PACKED',
  ...Object.keys(medicineOrderStatuses).filter((name) => isOrder('underWay', name)),
].map(getOrderStatusText);
const titleOf = (step?: Step) => getOrderStatusText(step?.orderStatus);

function markerOf({ status, currentStatus, allStatusesList, isStatusDone }: Place, isLatest: boolean) {
  if (!isStatusDone) return 'ring';
  const isUnderWay = status === currentStatus && titleOf(allStatusesList.at(-1)) !== status;
  return isUnderWay && isLatest ? 'current' : 'dot';
}

function lineOf(place: Place, isLatest: boolean) {
  const { status, currentStatus, allStatusesList } = place;
  if (place.nextItemStatus === 'NOT_EXIST') return 'none';
  if (!place.isStatusDone) return 'dashed';
  if (status === currentStatus) return isLatest ? 'dashed' : 'solid';
  const last = allStatusesList.findLast(({ id }) => id !== PLANNED);
  return currentStatus === ON_HOLD && titleOf(last) === status ? 'dashed' : 'solid';
}

/** How a step is drawn. A title can occur more than once: only its latest step is where the order stands. */
export function lookOf(place: Place) {
  const { status, currentStatus } = place;
  const namesakes = sortArray(sortStatusesByArray(place.allStatusesList, status));
  const index = getIndexIfMultipleStatus(namesakes, place.statusDate);
  const isLatest = index >= 0 && index === namesakes.length - 1;
  const isCourierShown = place.whenShowStatus();
  const isLong = (isCourierShown && status === SHIPPED) || index > 0 || currentStatus === ON_HOLD;
  return {
    isLatest,
    marker: markerOf(place, isLatest),
    line: lineOf(place, isLatest),
    dashes: isLong ? 10 : 7,
    isFailure: place.isStatusDone && failures.includes(status),
    hasCourier: isCourierShown && isLatest && onItsWay.includes(currentStatus),
  } as const;
}

/** The step from which on an order is certain. */
export const firstTitle = (orderType?: string | null) =>
  getOrderStatusText(orderType === 'CART_ORDER' ? 'ORDER_VERIFIED' : 'ORDER_PLACED');

/** What stands before and after the address in a text; a text without one is all before it. */
export function aroundAddress(text: string) {
  const address = /https?:\/\/[^ ]*/i.exec(text);
  if (!address) return { before: text, after: '', hasAddress: false };
  const [before, after] = [text.slice(0, address.index), text.slice(address.index + address[0].length)];
  return { before, after, hasAddress: true };
}
