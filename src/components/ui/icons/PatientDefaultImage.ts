// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PatientDefaultImage = icon(
  { style: { width: 100, height: 100 } },
  { source: require('./patient_default_image.webp') },
);
