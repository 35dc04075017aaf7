// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Expired = icon(
  { style: { width: 14.67, height: 13.33 } },
  { source: require('./expired.webp') },
);
