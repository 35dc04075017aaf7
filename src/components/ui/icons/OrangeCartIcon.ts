// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrangeCartIcon = icon({ size: 'sm' }, { source: require('./orange_cart_icon.webp') });
