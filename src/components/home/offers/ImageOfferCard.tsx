/*
 * Draws an offer as a picture that fills a pressable card. What a press does is left to the caller
 * through onPress, and the offer's title, or "Offer" when it has none, is what screen readers
 * announce.
 */
import { StyleSheet } from 'react-native';
import { offerStyles, STRIP_CARD } from '@/components/shared/offers/cards';
import type { Offer } from '@/components/shared/offers/types';
import { CachedImage } from '@/components/ui/CachedImage';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * Without isAlone the card takes the size that cards share in a strip.
 */
type ImageOfferCardProps = { offer: Offer; isAlone?: boolean; onPress: () => void };

export const ImageOfferCard = ({ offer, isAlone, onPress }: ImageOfferCardProps) => (
  <Touchable
    {...generateTestID('button-offerImage')}
    accessibilityLabel={offer.title?.text || 'Offer'}
    opacity={0.7}
    onPress={onPress}
    style={[offerStyles.card, isAlone ? styles.alone : STRIP_CARD]}
  >
    <CachedImage
      source={{ uri: offer.offer_image_final ?? '' }}
      resizeMode="contain"
      style={StyleSheet.absoluteFill}
    />
  </Touchable>
);

const styles = StyleSheet.create({ alone: { height: 160, marginHorizontal: 16 } });
