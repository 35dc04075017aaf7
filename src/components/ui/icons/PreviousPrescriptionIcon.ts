// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PreviousPrescriptionIcon = icon({
  source: require('./previous_prescription_icon.webp'),
  size: 'md',
});
