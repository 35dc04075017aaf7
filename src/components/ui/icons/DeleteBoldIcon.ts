// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DeleteBoldIcon = icon(
  { style: { width: 13, height: 19 } },
  { source: require('./delete_bold_icon.webp') },
);
