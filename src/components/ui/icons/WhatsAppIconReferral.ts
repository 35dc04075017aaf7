// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const WhatsAppIconReferral = cachedIcon({
  source: require('@/images/referAndEarn/whats_app_icon_referral/whats_app_icon_referral.webp'),
});
