// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const ReferCheckIcon = cachedIcon({
  source: require('@/images/referAndEarn/refer_check_icon/refer_check_icon.webp'),
});
