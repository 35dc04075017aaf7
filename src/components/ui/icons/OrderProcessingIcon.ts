// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrderProcessingIcon = icon({ size: 'lg' }, { source: require('./order_processing_icon.webp') });
