// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PaymentSuccess = icon({ size: 'sm' }, { source: require('./payment_success.webp') });
