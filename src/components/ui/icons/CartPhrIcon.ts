// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CartPhrIcon = icon({ size: 'sm' }, { source: require('./cart_phr_icon.webp') });
