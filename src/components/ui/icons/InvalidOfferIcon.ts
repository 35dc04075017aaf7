// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InvalidOfferIcon = icon({ size: 'sm' }, { source: require('./invalid_offer_icon.webp') });
