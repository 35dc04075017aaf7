import { useEffect, useEffectEvent, useState } from 'react';
import { fetchValidatedCoupons, type CouponCategory, type CouponContext } from '@/api/coupons';
import { within } from '@/common/within';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';

const LIMIT = 15_000;

/** The coupons for a purchase, unless they are at hand. Where they cannot be had the page closes, and says so. */
export function useCouponList(context: CouponContext, onFailure: () => void, given?: CouponCategory[]) {
  const { authToken } = useAuth();
  const { showVelAlert } = useUIElements();
  const [categories, setCategories] = useState(given?.length ? given : undefined);

  const loads = useNewestWins();

  const load = useEffectEvent(() =>
    loads.run(() => within(LIMIT, fetchValidatedCoupons(context, authToken), 'Asking for coupons'), {
      onAnswer: ({ data }) => setCategories(data.response ?? []),
      onFailure(error) {
        void CommonBugFender('fetchingValidatedCoupons', error);
        onFailure();
        showVelAlert({
          title: common.uhOh,
          description: "Sorry, we're unable to fetch coupon codes right now. Please try again.",
        });
      },
    }),
  );
  const isMissing = categories === undefined;
  useEffect(() => {
    if (isMissing) load();
  }, [isMissing]);

  return categories;
}
