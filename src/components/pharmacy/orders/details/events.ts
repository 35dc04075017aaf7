import { postPharmacyMyOrderTrackingClicked } from '@/components/account/addresses/pharmacyEvents';
import type { useCurrentPatient } from '@/providers/patients';
import type { Order } from '../order';

const dateOf = (text?: string | null) => (text ? new Date(text) : undefined);

export const reportOrderShown = (order: Order, patient: ReturnType<typeof useCurrentPatient>) =>
  postPharmacyMyOrderTrackingClicked(
    order.id ?? '',
    order.currentStatus ?? '',
    dateOf(order.medicineOrdersStatus?.at(-1)?.statusDate),
    dateOf(order.orderTat),
    order.orderType === 'UPLOAD_PRESCRIPTION' ? 'Non Cart' : 'Cart',
    patient,
  );
