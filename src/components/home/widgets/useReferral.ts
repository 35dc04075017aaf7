import { useNavigation } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { loadCampaign } from '@/store/referralProgram/campaign';
import { useHomeEvents } from '../events';
import type { HomeNavigation } from '../types';

/** Opens the page with the user's own referral link, once the campaign of today is known. */
export function useReferral(screenName: string) {
  const navigation = useNavigation<HomeNavigation>();
  const client = useClient();
  const { postReferralBannerClicked } = useHomeEvents();

  return async function openReferral() {
    postReferralBannerClicked(screenName);
    try {
      await loadCampaign(client);
      navigation.navigate(AppRoutes.ShareReferLink, { comingFrom: screenName });
    } catch {
      // Without the campaign there is no link to share; the banner stays and can be tapped again.
    }
  };
}
