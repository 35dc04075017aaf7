// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimelineReviewUnselected = icon(
  { size: 'sm' },
  { source: require('./timeline_review_unselected.webp') },
);
