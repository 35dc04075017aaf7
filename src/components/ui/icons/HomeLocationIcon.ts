// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HomeLocationIcon = icon({ size: 'sm' }, { source: require('./home_location_icon.webp') });
