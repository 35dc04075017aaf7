// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ThumbsDownUnSelected = icon(
  { size: 'sm' },
  { source: require('./thumbs_down_un_selected.webp') },
);
