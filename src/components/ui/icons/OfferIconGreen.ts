// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const OfferIconGreen = cachedIcon({ source: require('./offer_icon_green.webp') });
