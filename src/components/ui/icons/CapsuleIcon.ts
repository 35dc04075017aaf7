// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CapsuleIcon = icon(
  { style: { width: 36, height: 36, resizeMode: 'contain' } },
  { source: require('./capsule_icon.webp') },
);
