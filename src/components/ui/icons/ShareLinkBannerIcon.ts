// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const ShareLinkBannerIcon = cachedIcon({
  source: require('@/images/shareLinkBanner/share_link_banner_icon.webp'),
});
