// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LocationIcon = icon({ size: 'sm' }, { source: require('./location_icon.webp') });
