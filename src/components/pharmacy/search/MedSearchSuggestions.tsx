/*
 * The list under the search field that draws one row per suggestion, either a text or a product.
 * Rows hold no state: presses go to the search object, which opens, refills the field or changes
 * the cart, and quantities are read back from its cart. The cart is passed as extraData because
 * the list would otherwise not redraw its rows when a quantity changes while the data stays the
 * same.
 */
import { StyleSheet, type FlatListProps } from 'react-native';
import { FlatList } from '@/components/ui/FlatList';
import { KeywordItem, ProductItem } from './MedicineSearchSuggestionItem';
import type { SuggestionRow } from './model';
import type { MedicineSearching } from './useMedicineSearch';

type MedSearchSuggestionsProps = Pick<FlatListProps<SuggestionRow>, 'ListHeaderComponent'> & {
  search: MedicineSearching;
};

/** Suggestions of texts and products while the user types. */
export function MedSearchSuggestions({ search, ...list }: MedSearchSuggestionsProps) {
  // Its functions are handed to search.change as the step to take, together with the row they are
  // for.
  const { cart } = search;
  return (
    <FlatList
      {...list}
      data={search.suggestions.rows}
      keyExtractor={({ position }) => String(position)}
      renderItem={({ item: row }) =>
        row.type === 'keyword' ? (
          <KeywordItem
            row={row}
            onPress={() => search.openKeyword(row)}
            onPressArrow={() => search.setText(row.name)}
          />
        ) : (
          <ProductItem
            row={row}
            product={row.product}
            quantity={cart.quantityOf(row.product.sku)}
            onPress={() => search.openProduct(row)}
            onPressAddToCart={() => search.change(row, cart.add)}
            onPressNotify={() => cart.notify(row.product)}
            onPressAdd={() => {
              // With a limit of 3, a press at quantity 2 runs cart.more, while a press at 3 runs
              // cart.hit in its place.
              const isFull = cart.quantityOf(row.product.sku) >= (row.product.item.maxOrderQty ?? 0);
              search.change(row, isFull ? cart.hit : cart.more);
            }}
            onPressSubstract={() => search.change(row, cart.less)}
          />
        )
      }
      extraData={cart}
      bounces={false}
      style={styles.list}
      showsVerticalScrollIndicator={false}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="always"
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // The last row is not hidden by the button over the list.
  content: { paddingTop: 8, paddingBottom: 150 },
});
