import dayjs, { type Dayjs } from 'dayjs';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { getFormattedDaySubscript, isTodaysDate, isTomorrowsDate } from '@/helpers/dates';
import { getShipmentsArray } from '@/helpers/pharmacy/shipments';

type Items = Parameters<typeof getShipmentsArray>[0];

const clock = (time: string) => dayjs(time).format('h:mm A');

function dayOf(time: Dayjs, month = 'MMMM') {
  const day = time.date();
  return `${day}${getFormattedDaySubscript(day)} ${time.format(month)}`;
}
const withWeekday = (time: Dayjs, month?: string) => `${time.format('dddd')}, ${dayOf(time, month)}`;

/** When something comes, after "Deliver by". */
export function deliveryText(tat: string) {
  if (isTodaysDate(tat)) return `Today, by ${clock(tat)}`;
  if (isTomorrowsDate(tat)) return `Tomorrow, by ${clock(tat)}`;
  return withWeekday(dayjs(tat));
}

/** When a shipment comes, beside its number. */
export function arrivalText(tat: string) {
  if (isTodaysDate(tat)) return pharmacyStrings.arrivingToday + clock(tat);
  if (isTomorrowsDate(tat)) return pharmacyStrings.arrivingTomorrow + clock(tat);
  return pharmacyStrings.arrivingLater + dayOf(dayjs(tat));
}

/** What the pharmacy keeps to where it names no time. */
const usualDelivery = () => withWeekday(dayjs().add(2, 'day'), 'MMM');

/** When the cart comes: several shipments have a line each, but for those with a missing item. */
export function deliveryTexts(items: Items, noOfShipments: number) {
  const shipments = getShipmentsArray(items, noOfShipments);
  if (shipments.length > 1)
    return shipments
      .filter(({ isOutOfStockShipment }) => !isOutOfStockShipment)
      .flatMap(({ tat }, index) => (tat ? [`Shipment ${index + 1} - ${deliveryText(tat)}`] : []));
  const tat = shipments[0]?.tat;
  return [tat ? deliveryText(tat) : usualDelivery()];
}
