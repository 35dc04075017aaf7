// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CartBlueIcon = icon({ size: 'sm' }, { source: require('./cart_blue_icon.webp') });
