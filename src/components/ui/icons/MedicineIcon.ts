// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedicineIcon = icon(
  { size: 'sm', iconName: 'medicineIcon' },
  { source: require('./tabBarIcons/medicine_icon.webp') },
);
