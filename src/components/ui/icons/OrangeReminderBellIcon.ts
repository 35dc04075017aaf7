// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrangeReminderBellIcon = icon(
  { size: 'sm' },
  { source: require('./orange_reminder_bell_icon.webp') },
);
