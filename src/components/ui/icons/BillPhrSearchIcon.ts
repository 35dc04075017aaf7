// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BillPhrSearchIcon = icon({ size: 'sm' }, { source: require('./bill_phr_search_icon.webp') });
