// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DiscountIcon = icon({ size: 'lg' }, { source: require('./discount_icon.webp') });
