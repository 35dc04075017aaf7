import type { FlashListProps } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FlashList } from '@/components/ui/FlashList';
import type { Product } from './model';
import { SearchMedicineCard } from './SearchMedicineCard';
import { SearchMedicineGridCard } from './SearchMedicineGridCard';
import { SuggestedQuantityNudge } from './SuggestedQuantityNudge';
import { useProductList, type ProductListHost } from './useProductList';

type MedicineListingProductsProps = ProductListHost & {
  data: readonly Product[];
  view: 'list' | 'grid';
  /** Called near the end: the next page is wanted. */
  onEndReached?: () => void;
  onScrollBeginDrag?: () => void;
  onScroll?: FlashListProps<Product>['onScroll'];
  /** Scrolls with the products. */
  ListHeaderComponent?: ReactElement | null;
  ListEmptyComponent?: ReactElement | null;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** Any number of products below one another. It fills its parent, and never stands in a scroll view. */
export function MedicineListingProducts(props: MedicineListingProductsProps) {
  const { data, view, contentContainerStyle, onEndReached, onScrollBeginDrag, ...host } = props;
  const { cardOf, nudge } = useProductList({ ...host, loadedProducts: data.length });
  const isGrid = view === 'grid';
  const Card = isGrid ? SearchMedicineGridCard : SearchMedicineCard;
  return (
    <View style={styles.fill}>
      <FlashList
        key={view}
        data={data}
        numColumns={isGrid ? 2 : 1}
        keyExtractor={({ sku }) => sku}
        renderItem={({ item, index }) => (
          <Card {...cardOf(item, index)} containerStyle={isGrid ? styles.tile : styles.row} />
        )}
        extraData={cardOf}
        // A list that is sorted anew begins at its top.
        maintainVisibleContentPosition={{ disabled: true }}
        // Enough to keep a quick fling from outrunning a slow phone.
        drawDistance={800}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.7}
        onScrollBeginDrag={onScrollBeginDrag}
        onScroll={props.onScroll}
        ListHeaderComponent={props.ListHeaderComponent}
        ListHeaderComponentStyle={isGrid && styles.aboveTiles}
        ListEmptyComponent={props.ListEmptyComponent}
        contentContainerStyle={[styles.content, isGrid && styles.tiles, contentContainerStyle]}
      />
      <SuggestedQuantityNudge nudge={nudge} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingBottom: 20 },
  tiles: { paddingHorizontal: 6 },
  aboveTiles: { marginHorizontal: -6 },
  row: { margin: 0, marginHorizontal: 12, marginVertical: 4 },
  tile: { margin: 0, marginHorizontal: 6, marginVertical: 4 },
});
