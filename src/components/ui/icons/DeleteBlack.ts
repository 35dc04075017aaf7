// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DeleteBlack = icon(
  { style: { width: 20, height: 20 } },
  { source: require('./delete_black.webp') },
);
