// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Invoice = icon({ size: 'sm' }, { source: require('./invoice.webp') });
