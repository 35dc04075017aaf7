// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CalendarBlue = icon({ size: 'sm' }, { source: require('./calendar_blue.webp') });
