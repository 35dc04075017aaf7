import type { AppCommonData } from '@/providers/AppCommonData';
import type { VeloraClient } from '@/graphql/client/client';
import { appGlobalCache } from '@/helpers/cache';
import { g } from '@/helpers/safeAccess';

type Offers = AppCommonData['offersList'];
type OfferSetters = Pick<AppCommonData, 'setOffersList' | 'setOffersListLoading'>;

/** The offers in an answer under the heading that came with them; nothing when it holds no list. */
export function offersOf(data: unknown): Offers | undefined {
  const given = g(data, 'getPersonalizedOffers', 'response', 'personalized_data');
  const offers: unknown = g(given, 'offers_for_you');
  const heading = String(g(given, 'offers_for_you_metadata', 'section_heading') ?? '');
  return Array.isArray(offers) ? (offers as Offers).map((offer) => ({ ...offer, heading })) : undefined;
}

/**
 * Has the user's offers at hand when home opens. Home does without them when this fails. Resolves with the
 * answer, where there is one.
 */
export async function loadPersonalisedOffers(
  clientOfUser: () => Promise<VeloraClient>,
  { setOffersList, setOffersListLoading }: OfferSetters,
) {
  setOffersListLoading(true);
  try {
    const client = await clientOfUser();
    const { GET_PERSONALIZED_OFFERS } = await import('@/graphql/documents/pharmacy/discovery');
    const { data } = await client.query({ query: GET_PERSONALIZED_OFFERS });
    const offers = offersOf(data);
    if (offers?.length) {
      setOffersList(offers);
      await appGlobalCache.set('offersList', JSON.stringify(offers));
    } else if (offers) {
      await appGlobalCache.remove('offersList');
    }
    return data;
  } catch {
    // The earlier list stays.
    return undefined;
  } finally {
    setOffersListLoading(false);
  }
}
