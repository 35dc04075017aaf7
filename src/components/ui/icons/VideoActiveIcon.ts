// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VideoActiveIcon = icon(
  {},
  { source: require('./video_active_icon.webp'), resizeMode: 'contain' },
);
