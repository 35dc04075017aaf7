// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RxPrescriptionIcon = icon(
  { size: 'sm', iconName: 'rxPrescriptionIcon' },
  { source: require('./rx_prescription_icon.webp') },
);
