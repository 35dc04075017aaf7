// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FailedTxn = icon({ size: 'md' }, { source: require('./failed_txn.webp') });
