import { Linking } from 'react-native';
import { osName } from '@/platform/os';
import type { Order } from '../order';

/** Whoever brings the order. */
export const driverOf = (order: Order) => order.medicineOrderShipments?.[0]?.driverDetails;

const scheme = osName === 'ios' ? 'telprompt:' : 'tel:';

export function openDialer(phone: string) {
  void Linking.openURL(`${scheme}${phone}`).catch(() => {});
}
