// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ReferralBannerIcon = icon({
  source: require('@/images/referAndEarn/referralBanner/referral_banner_icon.webp'),
});
