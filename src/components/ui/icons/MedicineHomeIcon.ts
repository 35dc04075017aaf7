// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedicineHomeIcon = icon(
  { style: { width: 36, height: 36, resizeMode: 'contain' } },
  { source: require('./medicine_home_icon.webp') },
);
