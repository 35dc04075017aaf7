import { calendarRead, getFormattedDaySubscript } from '@/helpers/dates';

/** Empty for a coupon that does not say when it ends. */
export function endDateText(endDate?: string) {
  const end = calendarRead(endDate || null);
  return end.isValid()
    ? `${end.date()}${getFormattedDaySubscript(end.date())} ${end.format('MMMM,YYYY')}`
    : '';
}
