// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UserThumbnailIcon = icon(
  {},
  { source: require('./user_thumbnail_icon.webp'), resizeMode: 'contain' },
);
