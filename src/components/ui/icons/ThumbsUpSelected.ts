// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ThumbsUpSelected = icon({ size: 'sm' }, { source: require('./thumbs_up_selected.webp') });
