// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UPI = icon({ size: 'sm' }, { source: require('./upi.webp') });
