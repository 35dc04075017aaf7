// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SortOutline = icon({ iconName: 'sortOutlineIcon' }, { source: require('./sort_outline.webp') });
