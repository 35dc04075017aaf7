/*
 * Shows the referral banner only while home allows it.
 */
import { ReferralBanner } from '@/components/shared/referral/ReferralBanner';
import { useHome } from '../HomeContext';

export const Referral = () => (useHome().isReferralBannerShown ? <ReferralBanner /> : null);
