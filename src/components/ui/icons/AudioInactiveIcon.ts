// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AudioInactiveIcon = icon(
  {},
  { source: require('./audio_inactive_icon.webp'), resizeMode: 'contain' },
);
