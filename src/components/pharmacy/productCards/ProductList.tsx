/*
 * Lays products out in a horizontal list and draws each with the card component that the caller
 * passes in. The props left after data, component and style go to useProductList, which returns
 * cardOf, to build a card's props from item and index, and the nudge, which is rendered beside the
 * list so that it belongs to no single card.
 */
import type { ComponentType } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { FlatList } from '@/components/ui/FlatList';
import type { ProductCardProps } from './cardProps';
import type { Product } from './model';
import { SuggestedQuantityNudge } from './SuggestedQuantityNudge';
import { useProductList, type ProductListHost } from './useProductList';

type ProductListProps = ProductListHost & {
  /**
   * The sku is the list key, so a product may appear just once.
   */
  data: readonly Product[];
  Component: ComponentType<ProductCardProps>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** Products side by side, each of which can be put into the cart. */
export function ProductList({ data, Component, contentContainerStyle, ...host }: ProductListProps) {
  // The products themselves stay the same when quantities change, so FlatList learns of it through
  // extraData: cardOf has to be a new function whenever what it hands out differs.
  const { cardOf, nudge } = useProductList(host);
  return (
    <>
      <FlatList
        horizontal
        bounces={false}
        data={data}
        keyExtractor={({ sku }) => sku}
        renderItem={({ item, index }) => <Component {...cardOf(item, index)} />}
        // The cards show what the cart holds.
        extraData={cardOf}
        showsHorizontalScrollIndicator={false}
        initialNumToRender={4}
        maxToRenderPerBatch={6}
        windowSize={3}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
      <SuggestedQuantityNudge nudge={nudge} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 20 },
});
