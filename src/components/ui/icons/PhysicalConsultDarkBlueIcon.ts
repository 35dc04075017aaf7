// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhysicalConsultDarkBlueIcon = icon(
  { size: 'sm' },
  { source: require('./physical_consult_dark_blue_icon.webp') },
);
