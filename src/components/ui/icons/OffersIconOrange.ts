// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OffersIconOrange = icon({ size: 'sm' }, { source: require('./offers_icon_orange.webp') });
