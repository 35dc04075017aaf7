// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DoctorPlaceholderImage = icon(
  { style: { width: 80, height: 80 } },
  { source: require('./doctor_placeholder_image.webp') },
);
