// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedicineCartIcon = icon(
  { style: { width: 56, height: 56, resizeMode: 'contain' } },
  { source: require('./medicine_cart_icon.webp') },
);
