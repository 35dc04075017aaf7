/*
 * Turns a loaded order into the arguments of the tracking event.
 */
import { postPharmacyMyOrderTrackingClicked } from '@/components/shared/addresses/pharmacyEvents';
import type { Order } from '@/components/shared/orders/medicines/order';
import type { useCurrentPatient } from '@/providers/patients';

/**
 * A missing or empty text gives undefined, not an invalid date.
 */
const dateOf = (text?: string | null) => (text ? new Date(text) : undefined);

/**
 * The date is that of the last status in the list, so it relies on the list's order.
 */
export const reportOrderShown = (order: Order, patient: ReturnType<typeof useCurrentPatient>) =>
  postPharmacyMyOrderTrackingClicked(
    order.id ?? '',
    order.currentStatus ?? '',
    dateOf(order.medicineOrdersStatus?.at(-1)?.statusDate),
    dateOf(order.orderTat),
    order.orderType === 'UPLOAD_PRESCRIPTION' ? 'Non Cart' : 'Cart',
    patient,
  );
