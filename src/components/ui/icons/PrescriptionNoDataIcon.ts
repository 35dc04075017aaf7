// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrescriptionNoDataIcon = icon({
  source: require('./prescription_no_data_icon.webp'),
  size: 'md',
});
