import { getFormattedDaySubscript } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';

/** Empty for a coupon that does not say when it ends. */
export function endDateText(endDate?: string) {
  const end = storedDayRead(endDate);
  return end.isValid()
    ? `${end.date()}${getFormattedDaySubscript(end.date())} ${end.format('MMMM,YYYY')}`
    : '';
}
