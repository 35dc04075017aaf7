/*
 * Turns an order or appointment into the short texts of the help desk: a title, a number, a status
 * and the date that matters. The unit decides which fields are read, and units other than the
 * three known ones give undefined. For dates, rules looked up by status say where in the order to
 * look; the main rule is tried first, then the fallback, then the default date. Nothing is kept
 * between calls.
 */
import { STATUS_OPERATIONS } from '@/config/tables/orderDates';
import { getDateWithDay, instantRead, type Instant } from '@/helpers/dates';
import { networkRead } from '@/helpers/days';
import { g } from '@/helpers/safeAccess';
import { capitalizeWords, trimTextWithEllipsis } from '@/helpers/text';

/**
 * Fields may be null or absent, so readers must cope with both.
 */
type Text = string | null | undefined;

type List<Item> = readonly (Item | null)[] | null | undefined;

/** An order or appointment as the help desk lists it. */
export type HelpOrder = {
  BU?: Text;
  currentStatus?: Text;
  orderStatus?: Text;
  status?: Text;
  orderAutoId?: string | number | null;
  billNumber?: Text;
  displayId?: string | number | null;
  isNonCartOrder?: boolean | null;
  medicineOrderLineItems?: List<{ medicineName?: Text }>;
  diagnosticOrderLineItems?: List<{ itemName?: Text }>;
  prescriptionItemsObj?: { prescriptions?: List<{ prescriptionName?: Text }> } | null;
  doctorInfo?: { displayName?: Text } | null;
};

const LONGEST_NAME = 15;

/**
 * No names give an empty title. With several, the first is cut to 15 characters and always gets
 * dots, even when it is short: "a" and one other give "a... +1".
 */
function titleOf(names: Text[]) {
  const [first, ...others] = names;
  if (!others.length) return trimTextWithEllipsis(first ?? '', LONGEST_NAME);
  return `${(first ?? '').slice(0, LONGEST_NAME)}... +${others.length}`;
}

/** A short title from the first thing in the order. */
export function getStorePickupItemName(unit: Text, order: HelpOrder) {
  if (unit === 'Doctor Appointments') return titleOf([order.doctorInfo?.displayName]);
  // Entries that are null are kept as missing names, so that they still count towards the number
  // of others.
  if (unit === 'Lab Tests')
    return titleOf(
      order.isNonCartOrder
        ? (order.prescriptionItemsObj?.prescriptions ?? []).map((item) => item?.prescriptionName)
        : (order.diagnosticOrderLineItems ?? []).map((item) => item?.itemName),
    );
  // An empty medicine order falls through to undefined, unlike an empty lab order, whose title is
  // an empty text.
  if (unit === 'Medicines' && order.medicineOrderLineItems?.length)
    return titleOf(order.medicineOrderLineItems.map((item) => capitalizeWords(item?.medicineName ?? '')));
  return undefined;
}

export function getBuWiseOrderIdNumber(unit: Text, order: HelpOrder) {
  if (unit === 'Medicines') return order.orderAutoId;
  return unit === 'Lab Tests' || unit === 'Doctor Appointments' ? order.displayId : undefined;
}

/**
 * Differs from getBuWiseOrderIdNumber only for medicines bought in a store, which are known by
 * their bill.
 */
export const getBuWiseOrderId = (unit: Text, order: HelpOrder) =>
  unit === 'Medicines' && order.currentStatus === 'PURCHASED_IN_STORE'
    ? order.billNumber
    : getBuWiseOrderIdNumber(unit, order);

export function getBuWiseStatus(unit: Text, order: HelpOrder) {
  if (unit === 'Medicines') return order.currentStatus;
  if (unit === 'Lab Tests') return order.orderStatus;
  return unit === 'Doctor Appointments' ? order.status : undefined;
}

/**
 * Where a value stands in an order: a path with dots or, for type "ARRAY", a list, the condition
 * that picks an entry and the field to read from it.
 */
export type DataPath = {
  path?: Text;
  type?: Text;
  arrayCondition?: { key?: Text; value?: unknown } | null;
  arrayPath?: Text;
};
type DateRule = { operation?: Text; dataPaths?: readonly DataPath[] | null } | null | undefined;

/** By status: where in an order the date stands that matters then. */
export type StatusDates = Record<
  string,
  { dataToDisplay?: DateRule; fallbackDataToDisplay?: DateRule } | null | undefined
>;

/** The time of a lab test is that of the place where the samples are taken. */
const shown = (date: unknown, { BU }: HelpOrder) =>
  date ? getDateWithDay(BU === 'Lab Tests' ? networkRead(date as Instant) : (date as Instant)) : '';

/**
 * Follows at most two steps, so "slot.start" is read in full, while a third part would be dropped.
 */
const valueAt = (order: HelpOrder, path: DataPath | undefined): unknown =>
  g(order, ...(path?.path ?? '').split('.').slice(0, 2));

function dateInList(order: HelpOrder, { path, arrayCondition, arrayPath }: DataPath, defaultDate: Instant) {
  const list: unknown = g(order, path ?? '');
  const match: unknown =
    Array.isArray(list) && list.find((item) => g(item, arrayCondition?.key ?? '') === arrayCondition?.value);
  // Without a list or a matching entry the default date is used here already, so the fallback rule
  // is not reached. A match whose date is empty gives an empty text instead.
  return shown(match ? g(match, arrayPath ?? '') : defaultDate, order);
}

/** Nothing when the rule does not apply. */
function dateByRule(rule: DateRule, order: HelpOrder, defaultDate: Instant) {
  const [first, second] = rule?.dataPaths ?? [];
  if (order.BU === 'Medicines') {
    // Medicines know only the plain reading of a date; any other operation, or no path, leaves the
    // choice to the fallback.
    if (rule?.operation !== STATUS_OPERATIONS.NONE || !first) return undefined;
    return first.type === 'ARRAY'
      ? dateInList(order, first, defaultDate)
      : shown(valueAt(order, first), order);
  }
  // For the other units a plain rule always counts as applied: a missing value gives an empty
  // text, which keeps the fallback from being tried.
  if (rule?.operation === STATUS_OPERATIONS.NONE) return shown(valueAt(order, first), order);
  if (rule?.operation !== STATUS_OPERATIONS.ADD_MIN_TO_TIME) return undefined;
  const start: unknown = g(order, first?.path ?? '');
  // Missing minutes count as 0, so the start is then shown unchanged.
  const minutes = Number(valueAt(order, second) || 0);
  // The sum is in milliseconds: 10:00 and 30 minutes add 1,800,000 and show 10:30. A start that
  // cannot be read makes the sum NaN, which is shown as an empty text.
  return start ? shown(instantRead(start as Instant) + minutes * 60_000, order) : '';
}

/** The date that matters at a status, as text. */
export function getOrderLatestStatusDate(
  statusDates: StatusDates | null | undefined,
  status: Text,
  defaultDate: Instant,
  order: HelpOrder,
) {
  const rules = statusDates?.[status ?? ''];
  // The operator must be ??, not ||: an empty text from a rule that applied is a final answer, and
  // only undefined moves on to the next source.
  return (
    dateByRule(rules?.dataToDisplay, order, defaultDate) ??
    dateByRule(rules?.fallbackDataToDisplay, order, defaultDate) ??
    (defaultDate ? shown(defaultDate, order) : undefined)
  );
}
