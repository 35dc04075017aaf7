/*
 * Turns delivery times and addresses into the short texts of the order's cards, without state.
 */
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { AppConfig } from '@/config/AppConfig';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { isTodaysDate, isTomorrowsDate } from '@/helpers/dates';

// Has to run before expectedDelivery parses: without the plugin dayjs ignores the given format.
dayjs.extend(customParseFormat);

/**
 * In the order of getMonth, which counts from 0.
 */
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const LONGEST_ADDRESS = 20;

/** The hour of "14:30", as "2PM". */
function hourOf(clock: string) {
  const hour = clock.split(':')[0]!;
  if (!hour) return '';
  // Morning hours keep their digits, so "00" gives "00AM". From noon on, 19 gives 7, and 12 leaves
  // 0, which becomes 12 again.
  return Number(hour) < 12 ? hour + pharmacyStrings.AM : (Number(hour) % 12 || 12) + pharmacyStrings.PM;
}

/** When an order by prescription comes, said from a time such as "15-Mar-2030 19:30". */
export function estimatedDelivery(tat: string | null | undefined, now = new Date()) {
  const value = tat ?? '';
  const [day = '', month = '', rest = '', ...more] = value.split('-');
  // Text that does not split into three parts at its hyphens is returned as it came.
  if (day.length < 2 || !rest || more.length) return value;
  const hour = hourOf(value.split(' ')[1] ?? '');
  // Days are subtracted only within the current month; a day in another month takes the last line.
  const daysLeft = months[now.getMonth()] === month ? Number(day) - now.getDate() : undefined;
  if (daysLeft === 2) return value;
  if (daysLeft === 1) return pharmacyStrings.tomorrowBy + hour;
  if (daysLeft === 0) return pharmacyStrings.todayBy + hour;
  return `${day}-${month} by ${hour}`;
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

/**
 * 21 characters become 19, three dots and the pin code.
 */
export const shortAddress = (address: string, pincode: string) =>
  address.length > LONGEST_ADDRESS ? `${address.slice(0, LONGEST_ADDRESS - 1)}...${pincode}` : address;
