// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CopyIcon = icon(
  { style: { width: 15, height: 16.7, margin: 16 }, size: 'sm' },
  { source: require('./copy_icon.webp') },
);
