// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const CopyLinkIcon = cachedIcon({
  source: require('@/images/referAndEarn/copy_link_icon/copy_link_icon.webp'),
});
