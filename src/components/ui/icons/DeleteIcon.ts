// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DeleteIcon = icon(
  { style: { width: 13, height: 19 } },
  { source: require('./delete_icon.webp') },
);
