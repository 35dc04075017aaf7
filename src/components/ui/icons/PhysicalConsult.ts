// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhysicalConsult = icon(
  { style: { width: 20, height: 20 } },
  { source: require('./physical_consult.webp') },
);
