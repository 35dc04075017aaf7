// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PayCash = icon({ size: 'sm' }, { source: require('./pay_cash.webp') });
