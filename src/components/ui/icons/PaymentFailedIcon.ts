// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PaymentFailedIcon = icon({ size: 'sm' }, { source: require('./payment_failed_icon.webp') });
