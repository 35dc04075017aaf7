// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ThumbsDownSelected = icon({ size: 'sm' }, { source: require('./thumbs_down_selected.webp') });
