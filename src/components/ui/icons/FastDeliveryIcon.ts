// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const FastDeliveryIcon = cachedIcon({
  source: require('@/images/referAndEarn/fast_delivery_icon/fast_delivery_icon.webp'),
});
