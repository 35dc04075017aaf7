// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DoctorAppointmentHelpIcon = icon(
  { size: 'sm', iconName: 'doctorAppHelpIcon' },
  { source: require('./doctor_appointment_help_icon.webp') },
);
