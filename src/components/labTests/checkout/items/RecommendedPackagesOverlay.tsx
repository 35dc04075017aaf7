/*
 * Shows a bottom sheet of packages that can be taken in place of tests in the cart. The offers are
 * filtered against the first patient's items, each one left becomes a card, and a chosen one goes
 * back to the parent. The parent decides whether the sheet is open; the sheet itself keeps only
 * which cards are folded, and forgets that when it is unmounted.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { generateTestID } from '@/helpers/testId';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { isSameId, packageCard, type PackageOffer } from '../../cart/packageOffers/offers';
import { PackageRecommendationCard } from '../../cart/packageOffers/PackageRecommendationCard';

type RecommendedPackagesOverlayProps = {
  recommendationsDataList: readonly PackageOffer[];
  areMemberPricesShown: boolean;
  onPressClose: () => void;
  onPressSelectPackage: (offer: PackageOffer) => void;
};

const heading = diagnosticsCartPage.recommendedPackages;

/** All packages that could take the place of tests in the cart. Draw it only while it is open. */
export function RecommendedPackagesOverlay(props: RecommendedPackagesOverlayProps) {
  const { recommendationsDataList, onPressClose, onPressSelectPackage } = props;
  const { patientCartItems: carts } = useDiagnosticsCart();
  // The sheet takes at most the window height divided by 1.3, about 77 percent: a window of 780
  // allows 600. Longer lists scroll inside it.
  const { height } = useWindowDimensions();
  // Added to the list's bottom padding, so the last card can be scrolled clear of the window's
  // lower edge.
  const { bottom } = useWindowEdges();
  // Holds the ids of folded cards, so the empty start means that each card opens with its
  // recommendation shown.
  const [folded, setFolded] = useState<readonly PackageOffer['data']['itemId'][]>([]);

  // Without any patient cart this is undefined and the filter drops all offers, which leaves the
  // sheet with its heading alone.
  const own = carts[0]?.cartItems;
  const offers = recommendationsDataList.filter(
    ({ data }) => own && !own.some(({ id }) => isSameId(id, data.itemId)),
  );
  // Builds a new array each time, because React skips a state update that brings back the same
  // one. With 5 folded, folding 7 gives 5 and 7, and folding 5 again leaves 7.
  const fold = (id: PackageOffer['data']['itemId']) =>
    setFolded(folded.includes(id) ? folded.filter((one) => one !== id) : [...folded, id]);

  return (
    <Overlay
      ignoresTaps
      darkness={0.6}
      name={heading}
      onClose={onPressClose}
      animationType="slide"
      style={styles.layer}
    >
      <View style={[styles.sheet, { maxHeight: height / 1.3 }]}>
        <View style={styles.header}>
          <Text role="heading" aria-level={1} style={styles.heading}>
            {heading}
          </Text>
          <Touchable {...generateTestID('button-cross')} accessibilityLabel="Close" onPress={onPressClose}>
            <CrossPopup />
          </Touchable>
        </View>
        <Separator />
        <ScrollView contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}>
          {offers.map((offer) => (
            <PackageRecommendationCard
              key={offer.data.itemId}
              {...packageCard(offer, carts, props.areMemberPricesShown)}
              showAddButton
              showRecommedation={!folded.includes(offer.data.itemId)}
              onPressArrow={() => fold(offer.data.itemId)}
              onPressSelectPackage={() => {
                // The parent hears of the closing first, so what it sets for the chosen offer
                // comes after, and is not undone by, its own close handler.
                onPressClose();
                onPressSelectPackage(offer);
              }}
            />
          ))}
        </ScrollView>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: viewStyles.sheet,
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
  },
  heading: { ...fonts.IBMPlexSansSemiBold(16), flex: 1, lineHeight: 24, color: colors.SHERPA_BLUE },
  list: { gap: 14, padding: 16 },
});
