// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CalendarShow = icon(
  { size: 'sm', iconName: 'calendarShowIcon' },
  { source: require('./calendar_show.webp') },
);
