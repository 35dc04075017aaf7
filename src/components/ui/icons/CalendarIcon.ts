// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const CalendarIcon = cachedIcon({ source: require('@/images/signUp/calendar_icon.webp') });
