// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OkaySelected = icon(
  { style: { width: 52, height: 52 } },
  { source: require('./okay_selected.webp') },
);
