// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimelineReviewProgress = icon(
  { size: 'sm' },
  { source: require('./timeline_review_progress.webp') },
);
