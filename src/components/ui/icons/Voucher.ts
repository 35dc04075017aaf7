// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const Voucher = cachedIcon({}, { source: require('./voucher.webp') });
