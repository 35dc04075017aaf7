// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OffersIcon = icon(
  { size: 'sm', iconName: 'offersIcon' },
  { source: require('./offers_icon.webp') },
);
