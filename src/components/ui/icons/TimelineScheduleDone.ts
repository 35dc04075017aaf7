// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimelineScheduleDone = icon(
  { size: 'sm' },
  { source: require('./timeline_schedule_done.webp') },
);
