// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UnfilledRatingStar = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./unfilled_rating_star.webp') },
);
