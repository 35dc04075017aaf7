// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FreeShippingIcon = icon({ size: 'lg' }, { source: require('./free_shipping_icon.webp') });
