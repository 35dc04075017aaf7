import type { ScreenName } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { PAYMENT_TXN_STATUS } from '@/config/strings/payments';
import {
  consultPayment,
  isConsultAhead,
  isPlan,
  medicinePayment,
  type ConsultOrder,
  type MedicineOrder,
} from './paymentRecord';

export type PaidOrder =
  | {
      paymentFor: 'consult';
      item: ConsultOrder;
      /** What a message said that led here. */
      paymentStatus?: string;
    }
  | { paymentFor: 'pharmacy'; item: MedicineOrder };

export type WayOn = { title: string; route: ScreenName; params?: object };

const { SUCCESS, FAILED, COD_COMPLETE } = PAYMENT_TXN_STATUS;
const home: WayOn = { title: 'GO TO HOME', route: AppRoutes.TabBar };
const again = (route: ScreenName): WayOn => ({ title: 'TRY AGAIN', route });

/** The step that fits what became of the payment. Not every payment in the list has one; its own page always. */
export const wayOnFrom = (order: PaidOrder) => stepFrom(order, 'GO TO CONSULT ROOM', [SUCCESS]) ?? home;
export const wayOnInList = (order: PaidOrder) =>
  stepFrom(order, 'START CONSULTATION', [SUCCESS, COD_COMPLETE]);

/** `room`: how the way to a consultation is named that is still to come. */
function stepFrom(order: PaidOrder, room: string, tracked: readonly string[]): WayOn | undefined {
  if (order.paymentFor === 'consult') {
    const { code } = consultPayment(order.item, order.paymentStatus);
    if (isPlan(order.item)) return undefined;
    if (code === FAILED) return again(AppRoutes.ConsultHomeScreen);
    const isOnlineAhead = order.item.appointmentType === 'ONLINE' && isConsultAhead(order.item);
    const title = isOnlineAhead ? room : 'VIEW CONSULT DETAILS';
    return code === SUCCESS ? { title, route: AppRoutes.Consult } : undefined;
  }
  const { code } = medicinePayment(order.item);
  if (code === FAILED) return again(AppRoutes.PharmacyCart);
  const { orderAutoId } = order.item;
  return tracked.includes(code)
    ? { title: 'TRACK ORDER', route: AppRoutes.OrderDetailsScene, params: { orderAutoId } }
    : undefined;
}
