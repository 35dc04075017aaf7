// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrescriptionRxCircle = icon(
  { size: 'sm' },
  { source: require('./prescription_rx_circle.webp') },
);
