// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PayU = icon({ style: { width: 42, height: 20 } }, { source: require('./pay_u.webp') });
