// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const ReferRefreshIcon = cachedIcon({
  source: require('@/images/referAndEarn/refer_refresh_icon/refer_refresh_icon.webp'),
});
