// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NotificationIconWhite = icon(
  { size: 'sm' },
  { source: require('./notification_icon_white.webp') },
);
