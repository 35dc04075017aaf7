import { rulesFor, type OrderRecord, type StatusCategories } from '@/components/shared/help/records';
import { getBuWiseStatus, getOrderLatestStatusDate } from '@/helpers/help/orders';
import {
  getLabTestTimeTitle,
  getMedicineTimeTitle,
  getOrderStatusText,
  getTestOrderStatusText,
} from '@/helpers/orderStatus';
import { fullName, nameFormater } from '@/helpers/text';

export function statusTextOf(order: OrderRecord) {
  const status = getBuWiseStatus(order.BU, order);
  return nameFormater(order.BU === 'Medicines' ? getOrderStatusText(status) : getTestOrderStatusText(status));
}

/** The doctor's speciality, or for whom the tests are. */
export function subtitleOf({ BU, doctorInfo, patientObj }: OrderRecord) {
  if (BU === 'Doctor Appointments') return doctorInfo?.specialty?.name;
  const name = fullName(patientObj);
  return BU === 'Lab Tests' && name ? `for ${name}` : undefined;
}

const labelOf = ({ BU }: OrderRecord, status: string | null | undefined) => {
  if (BU === 'Medicines') return getMedicineTimeTitle(status);
  return BU === 'Lab Tests' ? getLabTestTimeTitle(status) : 'Scheduled for - ';
};

/**
 * The date of an order that matters at its status, with its label. Undefined for an order without such a date, and
 * until the statuses are loaded, which tell which date that is.
 */
export function dateOf(order: OrderRecord, categories: StatusCategories | null | undefined) {
  if (!categories) return undefined;
  const { BU, quoteDateTime, slotDateTimeInUTC, appointmentDateTime } = order;
  const otherwise =
    BU === 'Medicines' ? quoteDateTime : BU === 'Lab Tests' ? slotDateTimeInUTC : appointmentDateTime;
  const status = getBuWiseStatus(BU, order);
  const value = getOrderLatestStatusDate(rulesFor(BU, categories), status, otherwise, order);
  return value ? { label: labelOf(order, status), value } : undefined;
}
