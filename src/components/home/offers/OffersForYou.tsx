/*
 * Lays out the offers of home without drawing a card itself: the functions that make cards come in
 * as props, next to the lists. The cached list is used as long as offersListLoading is true, the
 * new one after that, and with no offer in the chosen list nothing is rendered.
 */
import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Offer } from '@/components/shared/offers/types';
import { ScrollView } from '@/components/ui/ScrollView';
import type { OfferCards } from './useOfferCards';

type OffersForYouProps = OfferCards & {
  offersList?: Offer[] | null;
  /** The offers of the last time, shown while the new ones load. */
  offersListCache?: Offer[] | null;
  offersListLoading: boolean;
};

/** A single offer takes the width of the page; several stand in a strip. */
export const OffersForYou = memo(function OffersForYou(props: OffersForYouProps) {
  const offers = (props.offersListLoading ? props.offersListCache : props.offersList) ?? [];
  const [only] = offers;
  if (!only) return null;
  if (offers.length === 1) return <View style={styles.space}>{single(only, props)}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.space}
      contentContainerStyle={styles.strip}
    >
      {offers.map((offer, index) => (
        <Fragment key={`${index}offersForYou`}>{props.renderOffersCards(offer, index)}</Fragment>
      ))}
    </ScrollView>
  );
});

/**
 * The ORVANA template goes before a picture, and a picture before the text card, so an ORVANA
 * offer that also has a picture still gets the cashback card.
 */
function single(offer: Offer, cards: OfferCards) {
  if (offer.template_name === 'ORVANA') return cards.orvanaCashbackOffersComponent();
  return offer.offer_image_final
    ? cards.renderImageOfferCard(offer, 0)
    : cards.medCashbackOffersComponent(offer);
}

const styles = StyleSheet.create({
  space: { marginTop: 12 },
  strip: { gap: 12, paddingHorizontal: 16 },
});
