// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DoctorIcon = icon(
  { size: 'lg', iconName: 'doctorIcon' },
  { source: require('./doctor_icon.webp') },
);
