// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SpecialOffers = icon(
  { size: 'sm', iconName: 'specialOffersIcon' },
  { source: require('./special_offers.webp') },
);
