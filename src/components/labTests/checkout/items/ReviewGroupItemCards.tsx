/*
 * Turns the items of one patient group into cards: reviewItemOf works out what each says,
 * ItemLines draws it, and a newly taken package has its tests listed below.
 */
import { StyleSheet, View } from 'react-native';
import { viewStyles } from '@/components/ui/theme';
import type { PricedItem } from '@/helpers/labTests/items';
import { packageTests, reviewItemOf, type ReviewFacts, type ReviewItem } from './model';
import { PackageTests } from './PackageTests';
import { PreviousOrderItemsSection } from './PreviousOrderItemsSection';
import { ItemLines } from './ItemLines';

type ReviewGroupItemCardsProps = ReviewFacts & {
  groupedCartItem: readonly ReviewItem[];
  /** Tests are added to a placed order. */
  isModify?: boolean;
  packageRecommendationData?: readonly PricedItem[];
  onPressUndo: (item: ReviewItem) => void;
};

/** A card for each item that the same patients have. */
export function ReviewGroupItemCards(props: ReviewGroupItemCardsProps) {
  // Whatever is not picked out here stays in facts and goes whole to reviewItemOf, so a new fact
  // needs no change in this line.
  const { groupedCartItem: items, packageRecommendationData = [], onPressUndo, ...facts } = props;
  return items.map((item, index) => {
    const shown = reviewItemOf(item, facts);
    // The previous order concerns the group as a whole, so it is drawn once, inside the last card;
    // a group without items shows none.
    const isLast = index === items.length - 1;
    return (
      <View key={item.id} style={styles.card}>
        <ItemLines
          name={item.name ?? ''}
          item={shown}
          isFree={facts.isResampleFlow}
          onUndo={() => onPressUndo(item)}
        />
        {shown.isNewPackage && (
          <PackageTests {...packageTests(packageRecommendationData, items, facts.originalPatientData)} />
        )}
        {isLast && facts.isModify && !facts.isPackageRecommendation && <PreviousOrderItemsSection />}
      </View>
    );
  });
}

const styles = StyleSheet.create({ card: { ...viewStyles.cardViewStyle, gap: 8, padding: 14 } });
