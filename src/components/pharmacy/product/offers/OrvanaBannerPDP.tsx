import { lazy, Suspense } from 'react';
import { fetchSubscriptionsByStatus } from '@/components/shared/plans/loads/loadStatus';
import type { Banner } from '@/components/shared/plans/cards/banners/types';
import { renderPDPComponentsShimmer } from '@/components/ui/shimmer/pharmacy';
import { banner_context } from '@/config/strings/codes';
import { getUserBannersList } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';

const CarouselBanners = lazy(() =>
  import('@/components/shared/plans/cards/banners/CarouselBanners').then((module) => ({
    default: module.CarouselBanners,
  })),
);

const { PHARMACY_HOME } = banner_context;
const placeholder = { width: '95%', height: 120, alignSelf: 'center' } as const;

/** What the operator offers on the pages of the pharmacy, the membership above all. */
export function OrvanaBannerPDP() {
  const client = useClient();
  const patient = useCurrentPatient();
  const app = useAppCommonData();
  const mobile = patient?.mobileNumber ?? '';
  const { state, answer: banners } = useLoad(
    'ProductDetails_getUserBannersList',
    (known?: unknown) => {
      // Asked for again after news: the banners may have sold a membership, and with it prices change.
      if (known)
        void fetchSubscriptionsByStatus(
          client,
          mobile,
          app,
          false,
          'OrvanaBannerPDP_GetSubscriptionsOfUserByStatus',
        );
      return getUserBannersList(client, patient, PHARMACY_HOME);
    },
    { key: mobile, isLive: true, isOnce: true },
  );

  if (mobile && state === 'loading') return renderPDPComponentsShimmer(placeholder);
  return (
    <Suspense>
      <CarouselBanners
        banners={(banners ?? []) as Banner[]}
        from={PHARMACY_HOME}
        source="Pharma"
        orvanaEventSource="Medicine Home page banners"
      />
    </Suspense>
  );
}
