// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ExpressDeliveryLogo = icon({ size: 'md' }, { source: require('./express_delivery_logo.webp') });
