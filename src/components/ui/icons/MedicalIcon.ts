// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedicalIcon = icon(
  { style: { width: 23, height: 23 } },
  { source: require('@/images/medicine/medical_icon.webp') },
);
