import { useEffect, useEffectEvent, useState } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { appGlobalCache } from '@/helpers/cache';
import { isOver, untilNextEnd } from '@/components/shared/offers/model';
import type { Offer } from '@/components/shared/offers/types';

const CACHE_KEY = 'offersList';

/** Takes a picture that cannot be loaded off its offer, which then shows as text. */
async function withoutMissingPicture(offer: Offer): Promise<Offer> {
  if (!offer.offer_image_final) return offer;
  const isThere = await fetch(offer.offer_image_final).then(
    ({ status }) => status === 200,
    () => false,
  );
  return isThere ? offer : { ...offer, offer_image_final: null };
}

async function readCache() {
  const text = await appGlobalCache.get<string>(CACHE_KEY);
  const kept = text ? (JSON.parse(text) as Offer[]) : [];
  return kept.filter((offer) => !isOver(offer));
}

/** The offers that home shows, without those that are over, and those of the last time while new ones load. */
export function useOffers() {
  const { offersList: loaded, offersListLoading } = useAppCommonData();
  const [offersList, setOffersList] = useState<Offer[]>([]);
  const [offersListCache, setOffersListCache] = useState<Offer[]>([]);

  const dropEnded = useEffectEvent((offers: Offer[]) => {
    const remaining = offers.filter((offer) => !isOver(offer));
    setOffersList(remaining);
    if (remaining.length === offers.length) return;
    setOffersListCache(remaining);
    void appGlobalCache.set(CACHE_KEY, JSON.stringify(remaining)).catch(() => {});
  });

  useEffect(() => {
    if (offersListLoading || !loaded.length) return;
    let isLatest = true;
    void Promise.all((loaded as Offer[]).map(withoutMissingPicture)).then((offers) => {
      if (isLatest) dropEnded(offers);
    });
    return () => {
      isLatest = false;
    };
  }, [loaded, offersListLoading]);

  useEffect(() => {
    if (!offersList.length) return;
    const timer = setTimeout(() => dropEnded([...offersList]), untilNextEnd(offersList));
    return () => clearTimeout(timer);
  }, [offersList]);

  // A load leaves what it brought in the cache, or nothing where there are no offers any more.
  useEffect(() => {
    if (!offersListLoading) void readCache().then(setOffersListCache, () => {});
  }, [offersListLoading]);

  return {
    offersList,
    offersListCache,
    // Until there is a new list, its pictures checked, the list of the last time shows.
    offersListLoading: offersListLoading || !offersList.length,
    restoreOffers: async () => setOffersListCache(await readCache()),
  };
}
