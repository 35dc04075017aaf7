// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const InnerReferralBannerIcon = cachedIcon({
  source: require('@/images/referAndEarn/referralBanner/inner_referral_banner_icon.webp'),
});
