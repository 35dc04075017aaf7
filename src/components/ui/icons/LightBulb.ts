// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LightBulb = icon({ size: 'sm' }, { source: require('./light_bulb.webp') });
