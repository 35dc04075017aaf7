/*
 * Ties the search page together: hooks hold the state, and the view hands their results to the
 * bar, the result list and the default sections. The city is read first, because opening, search,
 * popular tests and row actions take it. The filter is created before the search, which receives
 * it, and the sheets at the bottom work on that same filter. The row actions get the current
 * search text and the recent list, so a press in a row can report the one and add to the other.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { SearchBar } from '@/components/ui/SearchBar';
import { colors, viewStyles } from '@/components/ui/theme';
import { diagnostics } from '@/config/strings/labTests';
import { SEARCH_BAR_SOURCE } from '@/config/tables/labTestWords';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { SortFilterSheets } from '../listing/sortFilter/SortFilterSheets';
import { useSortFilter } from '../listing/sortFilter/useSortFilter';
import { orderInChange } from '../orderInChange';
import { useLabTestCity } from '../place/useLabTestCity';
import { CartFoot } from './CartFoot';
import { DefaultSections } from './DefaultSections';
import { SearchResults } from './SearchResults';
import type { SearchParams } from './types';
import { useItemActions } from './useItemActions';
import { useLeaving } from './useLeaving';
import { useOpening } from './useOpening';
import { usePopularTests } from './usePopularTests';
import { useRecentSearches } from './useRecentSearches';
import { useTestSearch } from './useTestSearch';

/** Finds lab tests and packages by name, for the cart or for an order that is being changed. */
export function SearchTestScene() {
  // The route can be opened without params; the empty default lets reads such as
  // `params.sourcePage` give undefined instead of throwing.
  const { params = {} } = useRoute<RouteProp<{ SearchTestScene: SearchParams | undefined }>>();
  const { cartItems, ...cart } = useDiagnosticsCart();
  const cityId = useLabTestCity();
  useOpening(cityId);
  const filter = useSortFilter();
  const search = useTestSearch(cityId, filter, params);
  const popular = usePopularTests(cityId, params.sourcePage);
  const recent = useRecentSearches();
  const actions = useItemActions({ params, searchText: search.text, cityId, recent });
  const leave = useLeaving(params);

  // Shared by the cross icon and Cancel, so both leave the recent list, the text and the filter in
  // the same state.
  function clear() {
    recent.write();
    search.clear();
    filter.clear();
  }
  // Popular tests that are still undefined count as loading, but an empty list does not, since
  // `[]` is truthy. Results that arrive before the popular tests also end the wait.
  const isBusy = search.isSearching || !(popular || search.results.length);
  // One element for two places: shown directly before a search, and handed to `SearchResults`
  // during one.
  const sections = <DefaultSections popular={popular ?? []} recent={recent} actions={actions} />;

  return (
    <View style={viewStyles.container}>
      {orderInChange(cart) && (
        <Header title={diagnostics.modifyHeader} leftIcon="backArrow" onPressLeftIcon={leave.back} />
      )}
      <View style={styles.search}>
        <SearchBar
          source={SEARCH_BAR_SOURCE.SEARCH}
          searchText={search.text}
          onSearchTextChange={search.type}
          onPressCrossIcon={clear}
          containerStyle={styles.bar}
          showCancel
          onCancelTextClick={() => {
            // Leaving comes last, after the keyboard is closed and the search is reset.
            Keyboard.dismiss();
            clear();
            leave.cancel();
          }}
        />
      </View>
      <View style={styles.content}>
        {isBusy && (
          <ActivityIndicator
            size="large"
            color={colors.APP_GREEN}
            accessibilityLabel="Loading"
            style={styles.content}
          />
        )}
        {!isBusy && search.isSearch && (
          <SearchResults search={search} filter={filter} actions={actions} sections={sections} />
        )}
        {!isBusy && !search.isSearch && sections}
      </View>
      {cartItems.length > 0 && <CartFoot count={cartItems.length} onPressCart={actions.openCart} />}
      <SortFilterSheets {...filter.sheets} />
    </View>
  );
}

/**
 * The `zIndex` lifts the bar above the content, which is drawn later on an opaque background and
 * would cover the bar's lower edge.
 */
const styles = StyleSheet.create({
  search: {
    ...viewStyles.shadowStyle,
    zIndex: 1,
    borderBottomWidth: 1,
    borderBottomColor: colors.LIGHT_PALE_GREY,
    backgroundColor: colors.WHITE,
  },
  bar: { paddingHorizontal: 16, paddingVertical: 12 },
  content: { flex: 1, backgroundColor: colors.WHITE },
});
