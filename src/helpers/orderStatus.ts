/*
 * Turns an order's status into the words and date labels that pages show, by looking it up in
 * tables. A missing status is looked up as an empty text, so callers may pass null.
 */
import { needHelpScreen } from '@/config/strings/help';
import { labTestDateLabels } from '@/config/tables/orderDates';
import { medicineOrderStatuses, type OrderTrait } from '@/config/tables/medicineOrderStatuses';
import { alternativeTestOrderStatusTexts, testOrderStatusTexts } from '@/config/tables/orderStatusTexts';
import { capitalizeWords } from './text';

type Text = string | null | undefined;

/**
 * A status without a text of its own is made readable: underscores become blanks before the words
 * are capitalized.
 */
export const getOrderStatusText = (status: Text) =>
  medicineOrderStatuses[status ?? '']?.text ?? capitalizeWords((status ?? '').replaceAll('_', ' '));

/** Empty for a status that is not shown. */
export const getTestOrderStatusText = (status: Text, isAlternative?: boolean) =>
  (isAlternative && alternativeTestOrderStatusTexts[status ?? '']) ||
  (testOrderStatusTexts[status ?? ''] ?? '');

/** Whether an order of medicines is so at a status. */
export const isOrder = (trait: OrderTrait, status: Text) =>
  medicineOrderStatuses[status ?? '']?.is?.includes(trait) ?? false;

export const isTerminalStatus = (status: Text) => isOrder('over', status);

/** The style in which `nameFormater` writes the status. */
export const statusNameFormatterStyle = (status: Text) => (status === 'PHLEBO_CHECK_IN' ? 'custom' : 'title');

/**
 * Without a date in its entry, or without an entry, a status gets the label of the ordering date.
 */
export function getMedicineTimeTitle(status: Text) {
  const date = medicineOrderStatuses[status ?? '']?.date;
  if (!date) return needHelpScreen.ordered_on;
  return date === 'due' ? needHelpScreen.est_delivery_on : needHelpScreen.delivered_on;
}
/**
 * The first row that lists the status wins, so the order of rows matters.
 */
export const getLabTestTimeTitle = (status: Text) =>
  labTestDateLabels.find(([, statuses]) => statuses.includes(status ?? ''))?.[0] ??
  needHelpScreen.sample_collected_on;
