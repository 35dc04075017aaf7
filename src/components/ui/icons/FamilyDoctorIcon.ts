// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FamilyDoctorIcon = icon(
  { size: 'md' },
  { source: require('@/images/home/family_doctor_icon.webp') },
);
