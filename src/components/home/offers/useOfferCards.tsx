/*
 * Builds the functions with which OffersForYou draws its cards, joining each offer with its
 * template, its expiry text and its press handlers. The handlers come from useOfferPress, which
 * needs the cached list only to count the offers when it reports a press.
 */
import type { ReactNode } from 'react';
import { getOfferExpiryText, getOfferTemplate, hasStarted } from '@/components/shared/offers/model';
import { OfferCard, type OfferCardProps } from '@/components/shared/offers/OfferCard';
import { SingleOfferCard } from '@/components/shared/offers/SingleOfferCard';
import type { Offer } from '@/components/shared/offers/types';
import { useAppCommonData } from '@/providers/AppCommonData';
import { ImageOfferCard } from './ImageOfferCard';
import { OrvanaCashbackCard } from './OrvanaCashbackCard';
import { useOfferPress } from './useOfferPress';

export type OfferCards = {
  renderImageOfferCard: (offer: Offer, index: number) => ReactNode;
  renderOffersCards: (offer: Offer, index: number) => ReactNode;
  medCashbackOffersComponent: (offer: Offer) => ReactNode;
  orvanaCashbackOffersComponent: () => ReactNode;
};

/** The cards in which home shows offers. One that has not begun has none. */
export function useOfferCards(offersListCache: readonly Offer[]): OfferCards {
  const { homeBannerOfferSection } = useAppCommonData();
  const { pressCard, pressButton } = useOfferPress(offersListCache);

  // The place matters to pressCard alone, which reports it; a press on the button posts no click
  // event here.
  const cardOf = (offer: Offer, place: number): OfferCardProps => ({
    offer,
    template: getOfferTemplate(offer.template_name, homeBannerOfferSection),
    notch: getOfferExpiryText(offer.expired_at, offer.notch_text?.text),
    onPress: () => pressCard(offer, place),
    onPressButton: () => pressButton(offer),
  });

  return {
    // The index counts from 0 and the place from 1, so the single offer, passed with index 0, is
    // reported as place 1.
    renderImageOfferCard: (offer, index) =>
      hasStarted(offer) && (
        <ImageOfferCard isAlone offer={offer} onPress={() => pressCard(offer, index + 1)} />
      ),
    renderOffersCards(offer, index) {
      if (!hasStarted(offer)) return null;
      // Built before the kind of card is chosen, so that picture and text cards report the same
      // place: index 2 becomes place 3 for both.
      const card = cardOf(offer, index + 1);
      return offer.offer_image_final ? (
        <ImageOfferCard offer={offer} onPress={card.onPress} />
      ) : (
        <OfferCard {...card} />
      );
    },
    medCashbackOffersComponent: (offer) => hasStarted(offer) && <SingleOfferCard {...cardOf(offer, 1)} />,
    orvanaCashbackOffersComponent: () => <OrvanaCashbackCard />,
  };
}
