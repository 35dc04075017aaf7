// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SortFilterIcon = icon({ size: 'sm' }, { source: require('./sort_filter_icon.webp') });
