// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhysicalAppointmentMarkerIcon = icon(
  { style: { width: 14, height: 24 } },
  { source: require('./physical_appointment_marker_icon.webp'), resizeMode: 'contain' },
);
