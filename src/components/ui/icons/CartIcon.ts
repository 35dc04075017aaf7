// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CartIcon = icon({ size: 'sm' }, { source: require('./cart_icon.webp') });
