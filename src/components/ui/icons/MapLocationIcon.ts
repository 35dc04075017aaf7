// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MapLocationIcon = icon({ size: 'sm' }, { source: require('./map_location_icon.webp') });
