/*
 * Shows the offers with a title above them. While new offers load, the cached list decides whether
 * there is room for a title; afterwards the new list does. The title text comes from the new list
 * alone, so it may be empty while cached cards already show.
 */
import { StyleSheet, View } from 'react-native';
import { offersSectionTitle } from '@/components/shared/offers/model';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { useHome } from '../HomeContext';
import { OffersForYou } from '../offers/OffersForYou';
import { useOfferCards } from '../offers/useOfferCards';

export function Offers() {
  const { offersList, offersListCache, offersListLoading } = useHome();
  const cards = useOfferCards(offersListCache);
  const title = offersSectionTitle(offersList);
  const hasOffers = (offersListLoading ? offersListCache : offersList).length > 0;
  return (
    <>
      {hasOffers && <View style={styles.title}>{!!title && <SectionTitleHeader title={title} />}</View>}
      <OffersForYou {...{ offersList, offersListCache, offersListLoading }} {...cards} />
    </>
  );
}

const styles = StyleSheet.create({
  // The title comes with new offers: the cards of the last time already leave it its room.
  title: { minHeight: 36 },
});
