// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OkayRatingEmoji = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./okay_rating_emoji.webp') },
);
