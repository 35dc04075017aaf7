// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ReminderBellIcon = icon({ size: 'sm' }, { source: require('./reminder_bell_icon.webp') });
