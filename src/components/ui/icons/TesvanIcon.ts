// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TesvanIcon = icon(
  { style: { width: 24, height: 24 } },
  { source: require('./tesvan_icon.webp'), resizeMode: 'contain' },
);
