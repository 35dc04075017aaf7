// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OnlineConsult = icon(
  { style: { width: 20, height: 20 } },
  { source: require('./online_consult.webp') },
);
