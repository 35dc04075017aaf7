// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FilledProgress = icon(
  { width: 49, height: 4, borderRadius: 8 },
  { source: require('./filled_progress.webp') },
);
