/*
 * Checks which button title and screen follow from a payment's code, for consultations and for
 * medicines. Two builders wrap a payment in the order shape that `wayOnFrom` expects, and the
 * table covers both the codes with a step of their own and those that lead home.
 */
import { AppRoutes } from '@/common/routes';
import type { ConsultOrder, MedicineOrder } from './paymentRecord';
import { wayOnFrom } from './wayOn';

const paid = (paymentStatus: string, more: object = {}) => ({ paymentStatus, amountPaid: 499, ...more });
/**
 * `as const` keeps `paymentFor` a literal, which the union of `PaidOrder` needs to tell the two
 * kinds apart.
 */
const consult = (payment: object, paymentStatus?: string) => ({
  paymentFor: 'consult' as const,
  item: { orderType: 'CONSULT', appointmentType: 'ONLINE', PaymentOrders: payment } as ConsultOrder,
  paymentStatus,
});
const medicines = (payment: object) => ({
  paymentFor: 'pharmacy' as const,
  item: { orderAutoId: 7, medicineOrderPayments: [payment] } as MedicineOrder,
});

// 'AUTO_FAILED' leads home although it counts as a failed payment, because steps are looked up by
// code and not by state.
test.each([
  [consult(paid('TXN_FAILURE')), 'TRY AGAIN', AppRoutes.ConsultHomeScreen],
  [consult(paid('TXN_SUCCESS')), 'GO TO CONSULT ROOM', AppRoutes.Consult],
  [consult(paid('TXN_SUCCESS'), 'TXN_REFUND'), 'GO TO HOME', AppRoutes.TabBar],
  [consult(paid('PENDING')), 'GO TO HOME', AppRoutes.TabBar],
  [medicines(paid('TXN_FAILURE')), 'TRY AGAIN', AppRoutes.PharmacyCart],
  [medicines(paid('TXN_SUCCESS')), 'TRACK ORDER', AppRoutes.OrderDetailsScene],
  [medicines(paid('COD_COMPLETE')), 'GO TO HOME', AppRoutes.TabBar],
  [medicines(paid('AUTO_FAILED')), 'GO TO HOME', AppRoutes.TabBar],
])('%j goes on with %s', (order, title, route) => {
  expect(wayOnFrom(order)).toMatchObject({ title, route });
});
