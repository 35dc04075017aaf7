// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CalendarClose = icon(
  { size: 'sm', iconName: 'calendarCloseIcon' },
  { source: require('./calendar_close.webp') },
);
