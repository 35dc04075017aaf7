// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CTPayment = icon({ size: 'sm_l' }, { source: require('./ct_payment.webp') });
