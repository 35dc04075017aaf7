import { AppRoutes } from '@/common/routes';
import type { ConsultOrder, MedicineOrder } from './paymentRecord';
import { wayOnFrom } from './wayOn';

const paid = (paymentStatus: string, more: object = {}) => ({ paymentStatus, amountPaid: 499, ...more });
const inAnHour = new Date(Date.now() + 3_600_000).toISOString();
const consult = (payment: object, paymentStatus?: string, appointmentDateTime = inAnHour) => ({
  paymentFor: 'consult' as const,
  item: {
    orderType: 'CONSULT',
    appointmentType: 'ONLINE',
    appointmentDateTime,
    PaymentOrders: payment,
  } as ConsultOrder,
  paymentStatus,
});
const medicines = (payment: object) => ({
  paymentFor: 'pharmacy' as const,
  item: { orderAutoId: 7, medicineOrderPayments: [payment] } as MedicineOrder,
});

test.each([
  [consult(paid('TXN_FAILURE')), 'TRY AGAIN', AppRoutes.ConsultHomeScreen],
  [consult(paid('TXN_SUCCESS')), 'GO TO CONSULT ROOM', AppRoutes.Consult],
  [consult(paid('TXN_SUCCESS'), '', '2026-01-05T09:00:00Z'), 'VIEW CONSULT DETAILS', AppRoutes.Consult],
  [consult(paid('TXN_SUCCESS'), 'TXN_REFUND'), 'GO TO HOME', AppRoutes.TabBar],
  [consult(paid('PENDING')), 'GO TO HOME', AppRoutes.TabBar],
  [medicines(paid('TXN_FAILURE')), 'TRY AGAIN', AppRoutes.PharmacyCart],
  [medicines(paid('TXN_SUCCESS')), 'TRACK ORDER', AppRoutes.OrderDetailsScene],
  [medicines(paid('COD_COMPLETE')), 'GO TO HOME', AppRoutes.TabBar],
  [medicines(paid('AUTO_FAILED')), 'GO TO HOME', AppRoutes.TabBar],
])('%j goes on with %s', (order, title, route) => {
  expect(wayOnFrom(order)).toMatchObject({ title, route });
});
