import { useHome } from '../HomeContext';
import { ReferralBanner } from '../widgets/ReferralBanner';

export const Referral = () => (useHome().isReferralBannerShown ? <ReferralBanner /> : null);
