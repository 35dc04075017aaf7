// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedicineRxIcon = icon(
  { size: 'sm', iconName: 'medicineRxIcon' },
  { source: require('./medicine_rx_icon.webp') },
);
