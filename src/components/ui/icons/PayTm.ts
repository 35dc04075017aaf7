// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PayTm = icon({ style: { width: 63, height: 20 } }, { source: require('./pay_tm.webp') });
