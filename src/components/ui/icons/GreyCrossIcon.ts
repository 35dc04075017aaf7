// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreyCrossIcon = icon({ size: 'sm' }, { source: require('./grey_cross_icon.webp') });
