// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RedArrow = icon({ size: 'sm' }, { source: require('./red_arrow.webp') });
