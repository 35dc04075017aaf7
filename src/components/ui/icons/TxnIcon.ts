// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TxnIcon = icon({ size: 'sm' }, { source: require('./txn_icon.webp') });
