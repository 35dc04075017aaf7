// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PaymentIcon = icon({ size: 'sm' }, { source: require('./payment_icon.webp') });
