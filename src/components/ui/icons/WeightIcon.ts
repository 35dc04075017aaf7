// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WeightIcon = icon({ size: 'sm' }, { source: require('./weight_icon.webp') });
