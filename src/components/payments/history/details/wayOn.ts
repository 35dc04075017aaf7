/*
 * Decides which button a payment page offers: its title, its route and any params. The order's
 * kind picks the function that reads the payment, and the resulting code picks the step. Failure
 * leads back to where one can pay again, success leads on to what was bought.
 */
import type { ScreenName } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { PAYMENT_TXN_STATUS } from '@/config/strings/payments';
import { consultPayment, medicinePayment, type ConsultOrder, type MedicineOrder } from '../paymentRecord';

/**
 * Checking paymentFor narrows item to the matching order type, so the two must be set together.
 */
export type PaidOrder =
  | {
      paymentFor: 'consult';
      item: ConsultOrder;
      /** What a message said that led here. */
      paymentStatus?: string;
    }
  | { paymentFor: 'pharmacy'; item: MedicineOrder };

export type WayOn = { title: string; route: ScreenName; params?: object };

/**
 * The fallback for codes that are neither SUCCESS nor FAILED, such as a pending payment.
 */
const home: WayOn = { title: 'GO TO HOME', route: AppRoutes.TabBar };

/** The step that fits what became of the payment. */
export function wayOnFrom(order: PaidOrder): WayOn {
  const { SUCCESS, FAILED } = PAYMENT_TXN_STATUS;
  if (order.paymentFor === 'consult') {
    const { code } = consultPayment(order.item, order.paymentStatus);
    if (code === FAILED) return { title: 'TRY AGAIN', route: AppRoutes.ConsultHomeScreen };
    return code === SUCCESS ? { title: 'GO TO CONSULT ROOM', route: AppRoutes.Consult } : home;
  }
  const { code } = medicinePayment(order.item);
  if (code === FAILED) return { title: 'TRY AGAIN', route: AppRoutes.PharmacyCart };
  return code === SUCCESS ? trackOrder(order.item) : home;
}

export const trackOrder = ({ orderAutoId }: MedicineOrder): WayOn => ({
  title: 'TRACK ORDER',
  route: AppRoutes.OrderDetailsScene,
  params: { orderAutoId },
});
