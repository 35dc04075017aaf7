// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NotificationBellIcon = icon(
  { size: 'md' },
  { source: require('./notification_bell_icon.webp') },
);
