// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OnlineAppointmentMarkerIcon = icon(
  { style: { width: 24, height: 16 } },
  { source: require('./online_appointment_marker_icon.webp'), resizeMode: 'contain' },
);
