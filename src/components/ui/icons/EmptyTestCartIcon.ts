// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EmptyTestCartIcon = icon({ size: 'sm' }, { source: require('./empty_test_cart_icon.webp') });
