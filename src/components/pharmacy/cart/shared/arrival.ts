import dayjs from 'dayjs';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { dayText, dayWithWeekday, isTodaysDate, isTomorrowsDate, timeTo12HrFormat } from '@/helpers/dates';
import { getShipmentsArray } from '@/helpers/pharmacy/shipments';

type Items = Parameters<typeof getShipmentsArray>[0];

/** When something comes, after "Deliver by". */
export function deliveryText(tat: string) {
  if (isTodaysDate(tat)) return `Today, by ${timeTo12HrFormat(tat)}`;
  if (isTomorrowsDate(tat)) return `Tomorrow, by ${timeTo12HrFormat(tat)}`;
  return dayWithWeekday(tat);
}

/** When a shipment comes, beside its number. */
export function arrivalText(tat: string) {
  if (isTodaysDate(tat)) return pharmacyStrings.arrivingToday + timeTo12HrFormat(tat);
  if (isTomorrowsDate(tat)) return pharmacyStrings.arrivingTomorrow + timeTo12HrFormat(tat);
  return pharmacyStrings.arrivingLater + dayText(tat);
}

/** What the pharmacy keeps to where it names no time. */
const usualDelivery = () => dayWithWeekday(dayjs().add(2, 'day'));

/** When the cart comes, a line for each shipment; none for what cannot be delivered. */
export function deliveryTexts(items: Items, noOfShipments: number) {
  const shipments = getShipmentsArray(items, noOfShipments);
  const coming = shipments.filter(({ isOutOfStockShipment }) => !isOutOfStockShipment);
  if (noOfShipments > 1 && shipments.length > 1)
    return coming.flatMap(({ tat }, index) => (tat ? [`Shipment ${index + 1} - ${deliveryText(tat)}`] : []));
  if (shipments.length > 0 && coming.length === 0) return [];
  const tat = coming[0]?.tat;
  return [tat ? deliveryText(tat) : usualDelivery()];
}
