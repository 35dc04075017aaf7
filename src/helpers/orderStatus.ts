import { needHelpScreen } from '@/config/strings/help';
import { labTestDateLabels, medicineDateLabels } from '@/config/tables/orderDates';
import { medicineOrderStatuses, type OrderTrait } from '@/config/tables/medicineOrderStatuses';
import { alternativeTestOrderStatusTexts, testOrderStatusTexts } from '@/config/tables/orderStatusTexts';
import { capitalizeWords } from './text';

type Text = string | null | undefined;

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

type DateLabels = typeof medicineDateLabels;
const labelOf = (labels: DateLabels, status: Text) =>
  labels.find(([, statuses]) => statuses.includes(status ?? ''))?.[0];

export const getMedicineTimeTitle = (status: Text) =>
  labelOf(medicineDateLabels, status) ?? needHelpScreen.ordered_on;
export const getLabTestTimeTitle = (status: Text) =>
  labelOf(labTestDateLabels, status) ?? needHelpScreen.sample_collected_on;
