// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PoorRatingEmoji = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./poor_rating_emoji.webp') },
);
