// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EmptyProgress = icon(
  { width: 49, height: 4, borderRadius: 8 },
  { source: require('./empty_progress.webp') },
);
