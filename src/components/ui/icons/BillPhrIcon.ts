// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BillPhrIcon = icon({ size: 'sm' }, { source: require('./bill_phr_icon.webp') });
