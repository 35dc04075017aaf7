// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedicineFilledIcon = icon(
  { size: 'sm', iconName: 'medicineFilledIcon' },
  { source: require('./medicine_filled_icon.webp') },
);
