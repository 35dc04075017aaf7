// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrdersAndAppointments = icon(
  { size: 'sm' },
  { source: require('./orders_and_appointments.webp'), resizeMode: 'contain' },
);
