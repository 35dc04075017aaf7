// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrMinusCircleIcon = icon({ size: 'md' }, { source: require('./phr_minus_circle_icon.webp') });
