// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ShieldIcon = icon(
  { style: { width: 36, height: 42.1 }, size: 'sm' },
  { source: require('./shield_icon.webp') },
);
