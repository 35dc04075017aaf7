// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DoctorFilter = icon(
  { size: 'sm', iconName: 'doctorFilterIcon' },
  { source: require('./doctor_filter.webp') },
);
