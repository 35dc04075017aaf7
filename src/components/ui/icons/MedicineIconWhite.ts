// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedicineIconWhite = icon(
  { style: { width: 17, height: 20 }, iconName: 'medicineIcon' },
  { source: require('./tabBarIcons/medicine_icon_white.webp') },
);
