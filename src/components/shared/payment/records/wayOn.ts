/*
 * Turns an order into the next step offered on its payment page. The order is first summed up as a
 * payment record, whose code then picks an entry from the table for its product line; a code
 * without an entry leads home.
 */
import type { ScreenName } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { TRANSACTION_STATUS_CODE } from '@/config/strings/payments';
import {
  getConsultPaymentSummary,
  medicinePayment,
  type ConsultOrder,
  type MedicineOrder,
} from './paymentRecord';

/**
 * `paymentFor` decides the type of `item`, so both must be set together.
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
/** By what became of the payment. */
type WaysOn = Partial<Record<string, WayOn>>;

const { SUCCESS, FAILED } = TRANSACTION_STATUS_CODE;

/**
 * The title is left to the caller; the route is the same whatever it says.
 */
export const waysOnFromConsult = (title: string): WaysOn => ({
  [SUCCESS]: { title, route: AppRoutes.Consult },
  [FAILED]: { title: 'TRY AGAIN', route: AppRoutes.ConsultHomeScreen },
});

export const waysOnFromMedicines = ({ orderAutoId }: MedicineOrder): WaysOn => ({
  [SUCCESS]: { title: 'TRACK ORDER', route: AppRoutes.OrderDetailsScene, params: { orderAutoId } },
  [FAILED]: { title: 'TRY AGAIN', route: AppRoutes.PharmacyCart },
});

/** The next step on the page of a payment. */
export function wayOnFrom(order: PaidOrder): WayOn {
  const [ways, payment] =
    order.paymentFor === 'consult'
      ? [waysOnFromConsult('GO TO CONSULT ROOM'), getConsultPaymentSummary(order.item, order.paymentStatus)]
      : [waysOnFromMedicines(order.item), medicinePayment(order.item)];
  // Pending, cash and refund codes end here. A paid consultation with an announced refund has its
  // code changed to the refund's, so it no longer leads to the consult room.
  return ways[payment.code] ?? { title: 'GO TO HOME', route: AppRoutes.TabBar };
}
