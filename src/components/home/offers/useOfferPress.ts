/*
 * Supplies the two handlers behind the offer cards. pressCard posts a click event and then goes
 * through pressButton, which follows the offer unless it has ended. The expiry is worked out anew
 * at each press, so an offer that ended while its card was on the screen leads nowhere.
 */
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAllCurrentPatients } from '@/providers/patients';
import { postOfferCardClickEvent } from '@/helpers/analytics/homeEvents';
import { OFFER_EXPIRED } from '@/helpers/home/offers';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { getOfferExpiryText } from '@/components/shared/offers/model';
import type { Offer } from '@/components/shared/offers/types';
import { useOfferAction } from './useOfferAction';

/** What taps on an offer do; places count from 1. */
export function useOfferPress(offersListCache: readonly Offer[]) {
  const { offersList, offersListLoading } = useAppCommonData();
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  const onOfferCtaPress = useOfferAction();

  const notchOf = (offer: Offer) => getOfferExpiryText(offer.expired_at, offer.notch_text?.text);

  function pressButton(offer: Offer) {
    if (notchOf(offer) !== OFFER_EXPIRED) void onOfferCtaPress(offer);
  }

  function pressCard(offer: Offer, place: number) {
    const notch = notchOf(offer);
    // Posted ahead of the expiry check, so presses on ended offers are recorded too. Membership is
    // read from the store at this moment, without subscribing to it.
    postOfferCardClickEvent(
      offer,
      String(place),
      notch === OFFER_EXPIRED,
      allCurrentPatients,
      currentPatient,
      notch,
      holdsMembership(store.getState()),
      (offersListLoading ? offersListCache : offersList).length,
      'clicked',
    );
    pressButton(offer);
  }

  return { pressCard, pressButton };
}
