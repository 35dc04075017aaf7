// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RedDownArrow = icon({ size: 'sm' }, { source: require('./red_down_arrow.webp') });
