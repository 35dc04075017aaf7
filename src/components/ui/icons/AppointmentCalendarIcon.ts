// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AppointmentCalendarIcon = icon(
  { size: 'sm' },
  { source: require('./appointment_calendar_icon.webp'), resizeMode: 'contain' },
);
