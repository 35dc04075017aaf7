// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimelineScheduleProgress = icon(
  { size: 'sm' },
  { source: require('./timeline_schedule_progress.webp') },
);
