// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MinusPatientCircleIcon = icon(
  { size: 'sm' },
  { source: require('./minus_patient_circle_icon.webp') },
);
