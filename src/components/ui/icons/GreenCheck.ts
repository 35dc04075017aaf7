// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreenCheck = icon({ size: 'sm' }, { source: require('./green_check.webp') });
