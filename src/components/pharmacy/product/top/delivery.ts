/*
 * Turns the state of a delivery check into one line of text, where the first matching case wins.
 */
import { AppConfig } from '@/config/AppConfig';
import { general } from '@/config/strings/general';
import { dateFormatterDDMM } from '@/helpers/dates';
import type { useDeliveryCheck } from '../../places/useDeliveryCheck';

export type DeliveryState = ReturnType<typeof useDeliveryCheck>;

const HOUR = 3_600_000;

/** When the product comes, or why it does not. */
export function deliveryLine(delivery: Omit<DeliveryState, 'visits' | 'isFirstCheck'>, now = Date.now()) {
  // A running check hides old results, and an error outranks the stock.
  const { isInStock, deliveryAt, showsDate, message, error, isChecking } = delivery;
  if (isChecking) return { text: '' };
  if (error) return { text: error };
  // Compared with false, since undefined means not known and goes on.
  if (isInStock === false) return { text: general.notInStockInYourArea };
  // Rounds to whole hours, so 6.4 counts as 6; -1 marks a missing date and fails the range test
  // below.
  const hours = deliveryAt ? Math.round((deliveryAt.getTime() - now) / HOUR) : -1;
  if (hours >= 0 && hours <= AppConfig.Configuration.EXPRESS_MAXIMUM_HOURS)
    return { isExpress: true, text: `  within ${hours} ${hours > 1 ? 'hours' : 'hour'}` };
  // An express time is given above regardless of showsDate.
  if (!showsDate || !deliveryAt) return { text: message };
  return {
    text: `Delivery By ${dateFormatterDDMM(deliveryAt, AppConfig.Configuration.MED_DELIVERY_DATE_DISPLAY_FORMAT)}`,
  };
}
