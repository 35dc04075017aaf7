/*
 * Loads the personalised offers, reports the first one to analytics, and takes the latest searches
 * for home out of the same answer. Reporting is awaited, so the searches are handed on only after
 * it has succeeded.
 */
import type { AppCommonData } from '@/providers/AppCommonData';
import { patientsOf, storedProfiles } from '@/providers/auth/profiles';
import { loadPersonalisedOffers, offersOf } from '@/components/account/signIn/personalisedOffers';
import type { VeloraClient } from '@/graphql/client/client';
import { postOfferCardClickEvent } from '@/helpers/analytics/homeEvents';
import { appGlobalCache } from '@/helpers/cache';
import { getNotchText, OFFER_EXPIRED } from '@/helpers/home/offers';
import { g } from '@/helpers/safeAccess';
import type { Patient } from '@/providers/appCommonValues';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';

type Offer = Parameters<typeof postOfferCardClickEvent>[0] & {
  expired_at?: string;
  notch_text?: { text?: string | null } | null;
};

/** Loads the user's offers and latest searches for home. */
export async function fetchPersonalizedOffers(
  client: VeloraClient,
  patient: Patient | undefined,
  app: Pick<AppCommonData, 'setOffersList' | 'setOffersListLoading' | 'setRecentGlobalSearchList'>,
) {
  const answer = await loadPersonalisedOffers(async () => client, app);
  const offers = offersOf(answer) as Offer[] | undefined;
  if (offers?.length) await reportFirst(offers, patient);

  const searches: unknown = g(
    answer,
    'getPersonalizedOffers',
    'response',
    'personalized_data',
    'global_search_text',
    'search_text',
  );
  // Without a list the cached searches stay as they are, whereas an empty list removes them.
  if (!Array.isArray(searches)) return;
  if (searches.length) {
    // Home gets four at most, while the cache takes the whole list: of six searches, four go to
    // home and six are stored.
    app.setRecentGlobalSearchList(searches.slice(0, 4) as { text: string }[]);
    await appGlobalCache.set('recentList', JSON.stringify(searches));
  } else await appGlobalCache.remove('recentList');
}

async function reportFirst([offer, ...others]: Offer[], patient: Patient | undefined) {
  const notch = getNotchText(offer?.expired_at, offer?.notch_text?.text);
  const isMember = holdsMembership(store.getState());
  const profiles = patientsOf(await storedProfiles());
  // Expiry is read off the notch text, so it follows whatever getNotchText decides.
  const isExpired = notch === OFFER_EXPIRED;
  // Counts the reported offer as well: three offers leave two in others, and 2 + 1 = 3.
  const count = others.length + 1;
  postOfferCardClickEvent(offer, '1', isExpired, profiles, patient, notch, isMember, count, 'loaded');
}
