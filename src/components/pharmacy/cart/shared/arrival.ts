import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { isTodaysDate, isTomorrowsDate } from '@/helpers/dates';
import { getShipmentsArray } from '@/helpers/pharmacy/shipments';

dayjs.extend(advancedFormat);

type Items = Parameters<typeof getShipmentsArray>[0];

const clock = (time: string) => dayjs(time).format('h:mm A');

/** When something comes, after "Deliver by". */
export function deliveryText(tat: string) {
  if (isTodaysDate(tat)) return `Today, by ${clock(tat)}`;
  if (isTomorrowsDate(tat)) return `Tomorrow, by ${clock(tat)}`;
  return dayjs(tat).format('dddd, Do MMMM');
}

/** When a shipment comes, beside its number. */
export function arrivalText(tat: string) {
  if (isTodaysDate(tat)) return pharmacyStrings.arrivingToday + clock(tat);
  if (isTomorrowsDate(tat)) return pharmacyStrings.arrivingTomorrow + clock(tat);
  return pharmacyStrings.arrivingLater + dayjs(tat).format('Do MMMM');
}

/** What the pharmacy keeps to where it names no time. */
const usualDelivery = () => dayjs().add(2, 'day').format('dddd, Do MMM');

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
