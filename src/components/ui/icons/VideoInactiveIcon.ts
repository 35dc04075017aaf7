// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VideoInactiveIcon = icon(
  {},
  { source: require('./video_inactive_icon.webp'), resizeMode: 'contain' },
);
