// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CalendarBlackIcon = icon({ size: 'md' }, { source: require('./calendar_black_icon.webp') });
