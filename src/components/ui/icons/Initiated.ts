// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Initiated = icon({ size: 'sm' }, { source: require('./initiated.webp') });
