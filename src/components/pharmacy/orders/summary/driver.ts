/*
 * Reads the driver from an order's first shipment and opens the system dialer for a number,
 * ignoring a failure to open.
 */
import { Linking } from 'react-native';
import type { Order } from '@/components/shared/orders/medicines/order';
import { osName } from '@/platform/os';

/** Whoever brings the order. */
export const driverOf = (order: Order) => order.medicineOrderShipments?.[0]?.driverDetails;

const scheme = osName === 'ios' ? 'telprompt:' : 'tel:';

export function openDialer(phone: string) {
  void Linking.openURL(`${scheme}${phone}`).catch(() => {});
}
