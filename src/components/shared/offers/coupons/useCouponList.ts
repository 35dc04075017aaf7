import { fetchValidatedCoupons, type CouponCategory, type CouponContext } from '@/api/coupons';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useLoad } from '@/helpers/useLoad';
import { useAuth } from '@/providers/Auth';

/** The coupons for a purchase, unless they are at hand. Where they cannot be had the page closes, and says so. */
export function useCouponList(context: CouponContext, onFailure: () => void, given?: CouponCategory[]) {
  const { authToken } = useAuth();
  const { showVelAlert } = useUIElements();
  const isGiven = Boolean(given?.length);
  const { answer } = useLoad(
    'fetchingValidatedCoupons',
    async () => (await fetchValidatedCoupons(context, authToken)).data.response ?? [],
    {
      isWanted: !isGiven,
      onFailure() {
        onFailure();
        showVelAlert({
          title: common.uhOh,
          description: "Sorry, we're unable to fetch coupon codes right now. Please try again.",
        });
      },
    },
  );
  return isGiven ? given : answer;
}
