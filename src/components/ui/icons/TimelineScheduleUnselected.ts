// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimelineScheduleUnselected = icon(
  { size: 'sm' },
  { source: require('./timeline_schedule_unselected.webp') },
);
