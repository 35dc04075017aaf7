// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreatRatingEmoji = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./great_rating_emoji.webp') },
);
