// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrderPlacedIcon = icon({ size: 'lg' }, { source: require('./order_placed_icon.webp') });
