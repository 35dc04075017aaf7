// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OnlineHeader = icon(
  { style: { width: 49, height: 49 } },
  { source: require('./online_header.webp') },
);
