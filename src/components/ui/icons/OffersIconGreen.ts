// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OffersIconGreen = icon({ size: 'sm' }, { source: require('./offers_icon_green.webp') });
