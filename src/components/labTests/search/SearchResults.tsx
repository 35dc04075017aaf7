/*
 * Shows the outcome of a search: the filter bar, a message when nothing was found, and either the
 * list of results or the sections handed in by the parent. What appears follows from three things:
 * whether there are results, whether the search found nothing, and whether a filter is set.
 * Opening, adding and removing go to the shared actions.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FlatList } from '@/components/ui/FlatList';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsSearch } from '@/config/strings/labTests';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { generateTestID } from '@/helpers/testId';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { isFiltered } from '../listing/sortFilter/choice';
import { TestSortFilterBar } from '../listing/sortFilter/TestSortFilterBar';
import type { SortFilter } from '../listing/sortFilter/useSortFilter';
import { DiagnosticsSearchResultItem } from './rows/DiagnosticsSearchResultItem';
import type { ItemActions } from './useItemActions';
import type { TestSearch } from './useTestSearch';

type SearchResultsProps = {
  /**
   * Supplies the results together with the text that the rows receive as searchedString.
   */
  search: TestSearch;
  filter: SortFilter;
  actions: ItemActions;
  /** Stand in the place of results. */
  sections: ReactNode;
};

/**
 * Before a search has an answer only the sections show. With results, the bar and the list take
 * their place. When nothing is found, the message stands above the sections, which are still
 * offered.
 */
export function SearchResults({ search, filter, actions, sections }: SearchResultsProps) {
  const { results, text, foundNothing } = search;
  // Matters when nothing is found. With a filter set the bar stays, since the user could not
  // loosen the filter without it, and the message speaks of the filter. Without one the bar goes
  // and the general message shows.
  const isNarrowed = isFiltered(filter.choice);
  // Used for the space below the list alone: 250 with something in the cart and 200 without, so
  // the last rows can be scrolled further up.
  const { cartItems } = useDiagnosticsCart();
  return (
    <>
      {(results.length > 0 || (foundNothing && isNarrowed)) && (
        <TestSortFilterBar {...filter.bar} filterHeading="FILTERS" showSortIcon />
      )}
      {foundNothing && (
        <InfoMessage
          isCard={false}
          content={isNarrowed ? diagnosticsSearch.noResultsForFilter : diagnosticsSearch.noResultFound}
          containerStyle={styles.nothing}
          textStyle={styles.nothingText}
        />
      )}
      {!results.length && sections}
      {results.length > 0 && (
        <FlatList
          data={results}
          keyExtractor={(test) => String(test.diagnostic_item_id)}
          keyboardDismissMode="on-drag"
          contentContainerStyle={{ paddingBottom: cartItems.length ? 250 : 200 }}
          ListHeaderComponent={
            <Text {...generateTestID('resultCount')} role="status" style={styles.count}>
              Showing search results ({results.length})
            </Text>
          }
          renderItem={({ item, index }) => (
            <DiagnosticsSearchResultItem
              data={item}
              searchedString={text}
              showSeparator={index < results.length - 1}
              onPress={() => actions.openFound(item)}
              onPressAddToCart={() => actions.addFound(item)}
              onPressRemoveFromCart={() => actions.remove(item.diagnostic_item_id)}
            />
          )}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  nothing: { margin: 16, marginBottom: 0, borderRadius: 8, backgroundColor: colors.LIGHT_RED },
  nothingText: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, opacity: 1 },
  count: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 18,
    paddingHorizontal: 16,
    paddingTop: 12,
    color: colors.TEXT_LIGHT_BLUE,
  },
});
