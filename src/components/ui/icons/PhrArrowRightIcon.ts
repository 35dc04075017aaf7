// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrArrowRightIcon = icon({ size: 'sm' }, { source: require('./phr_arrow_right_icon.webp') });
