// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ArrowOrange = icon({ size: 'sm' }, { source: require('./arrow_orange.webp') });
