import { dayText, isTodaysDate, isTomorrowsDate, timeTo12HrFormat } from '@/helpers/dates';
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { AppConfig } from '@/config/AppConfig';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';

dayjs.extend(customParseFormat);

const LONGEST_ADDRESS = 20;

/** When an order by prescription comes, said from a time such as "15-Mar-2030 19:30". */
export function estimatedDelivery(tat: string | null | undefined) {
  const time = dayjs(tat ?? '', AppConfig.Configuration.TAT_API_RESPONSE_DATE_FORMAT, true);
  if (!time.isValid()) return tat ?? '';
  const clock = timeTo12HrFormat(time);
  if (isTodaysDate(time.toDate())) return pharmacyStrings.todayBy + clock;
  return isTomorrowsDate(time.toDate()) ? pharmacyStrings.tomorrowBy + clock : `${dayText(time)} by ${clock}`;
}

/** The expected day of delivery as a sentence; empty while no time is known. */
export function expectedDelivery(deliveryTime: string) {
  const time = dayjs(deliveryTime, AppConfig.Configuration.TAT_API_RESPONSE_DATE_FORMAT);
  if (!time.isValid()) return '';
  const at = time.toDate();
  if (isTodaysDate(at)) return 'Expected Delivery by Today!';
  if (isTomorrowsDate(at)) return 'Expected Delivery by Tomorrow!';
  return `Expected Delivery by: ${time.format('D-MMM-YYYY')}`;
}

export const shortAddress = (address: string, pincode: string) =>
  address.length > LONGEST_ADDRESS ? `${address.slice(0, LONGEST_ADDRESS - 1)}...${pincode}` : address;
