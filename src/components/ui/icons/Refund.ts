// Written by scripts/icons from its catalogue.
import { stillIcon } from './cachedIcon';

export const Refund = stillIcon({
  source: require('./refund.webp'),
  style: { width: 47, height: 53 },
  resizeMode: 'cover',
});
