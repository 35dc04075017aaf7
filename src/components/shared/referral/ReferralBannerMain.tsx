import { AppRoutes } from '@/common/routes';
import { goTo } from '@/helpers/goTo';
import { InnerReferralBanner } from './InnerReferralBanner';
import { useReferralInvitation } from './useReferralInvitation';

/** The invitation on result pages. It closes them, as nothing may lead back to a payment. */
export function ReferralBannerMain({ comingFrom }: { comingFrom: string }) {
  const open = useReferralInvitation('PaymentStatus_GetRewardCampaignID', () =>
    goTo([
      { name: AppRoutes.TabBar, params: { comingFromLink: true, isDeeplink: true } },
      { name: AppRoutes.ShareReferLink, params: { comingFrom } },
    ]),
  );

  return <InnerReferralBanner onPress={open} style={{ marginHorizontal: 16 }} />;
}
