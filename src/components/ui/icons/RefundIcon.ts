// Written by scripts/icons from its catalogue.
import { stillIcon } from './cachedIcon';

export const RefundIcon = stillIcon({
  source: require('./refund_icon.webp'),
  style: { width: 21, height: 24 },
});
