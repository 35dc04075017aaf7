/*
 * Loads the banners meant for the current patient and shows them in a carousel. Which banners come
 * depends on membership, so the loader keeps the membership it saw along with them and asks again
 * only when that has changed. The carousel's code is itself loaded on first use.
 */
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
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';

/**
 * React's lazy wants a module with a default export, and CarouselBanners is exported by name,
 * hence the mapping.
 */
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

  /** After news only a membership that has begun or ended since brings other banners. */
  async function ask(known?: { isMember: boolean; banners?: readonly Banner[] }) {
    const issue = 'OrvanaBannerPDP_GetSubscriptionsOfUserByStatus';
    // On the first call nothing is known and the store is taken as it stands. Later the
    // subscriptions are fetched first, and the await must stay ahead of the read of the store for
    // that read to see what the fetch has changed.
    if (known) await fetchSubscriptionsByStatus(client, mobile, app, false, issue);
    const isMember = holdsMembership(store.getState());
    // Handing back the same object spares the request for banners when the membership is as
    // before.
    if (known?.isMember === isMember) return known;
    return { isMember, banners: (await getUserBannersList(client, patient, PHARMACY_HOME)) as Banner[] };
  }
  const { state, answer } = useLoad('ProductDetails_getUserBannersList', ask, {
    key: mobile,
    isLive: true,
    isOnce: true,
  });

  // Without a mobile number there is no shimmer, and the carousel gets an empty list until an
  // answer is there.
  if (mobile && state === 'loading') return renderPDPComponentsShimmer(placeholder);
  return (
    <Suspense>
      <CarouselBanners
        banners={answer?.banners ?? []}
        from={PHARMACY_HOME}
        source="Pharma"
        orvanaEventSource="Medicine Home page banners"
      />
    </Suspense>
  );
}
