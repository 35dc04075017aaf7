// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OfferIcon = icon({ style: { width: 40, height: 36 } }, { source: require('./offer_icon.webp') });
