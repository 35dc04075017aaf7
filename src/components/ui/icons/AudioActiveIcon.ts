// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AudioActiveIcon = icon(
  {},
  { source: require('./audio_active_icon.webp'), resizeMode: 'contain' },
);
