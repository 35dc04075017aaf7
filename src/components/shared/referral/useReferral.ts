import { useNavigation } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { useHomeEvents } from '@/components/shared/homePages/events';
import type { HomeNavigation } from '@/components/shared/homePages/types';
import { useWithCampaign } from './useWithCampaign';

/** Opens the page with the user's own referral link. */
export function useReferral(screenName: string) {
  const navigation = useNavigation<HomeNavigation>();
  const { postReferralBannerClicked } = useHomeEvents();
  const openInvitation = useWithCampaign('ReferralBanner_GetRewardCampaignID', () => {
    // The answers may be late, and the user elsewhere by then.
    if (navigation.isFocused()) navigation.navigate(AppRoutes.ShareReferLink, { comingFrom: screenName });
  });

  return () => {
    postReferralBannerClicked(screenName);
    openInvitation();
  };
}
