// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DeliveryIcon = icon(
  { style: { width: 38, height: 39 } },
  { source: require('./delivery_icon.webp') },
);
