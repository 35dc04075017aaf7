// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreatSelected = icon(
  { style: { width: 52, height: 52 } },
  { source: require('./great_selected.webp') },
);
