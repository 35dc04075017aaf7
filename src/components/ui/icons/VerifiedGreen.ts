// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VerifiedGreen = icon({ size: 'sm' }, { source: require('./verified_green.webp') });
