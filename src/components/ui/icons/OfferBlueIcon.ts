// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OfferBlueIcon = icon({ size: 'sm' }, { source: require('./offer_blue_icon.webp') });
