// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FilledRatingStar = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./filled_rating_star.webp') },
);
