import { Suspense, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalSearchShimmer } from '@/components/ui/shimmer/home';
import { useConfiguration } from '@/config/useConfiguration';
import { RecentSearches, SearchResults } from '../afterFirstSight';
import { TopBar } from '../header/TopBar';
import { HomeSearchBar } from './HomeSearchBar';
import { useGlobalSearch } from './useGlobalSearch';

/** The top of home, and below it the page or, while the user searches, what there is to find. */
export function SearchablePage({ foot, children }: { foot?: ReactNode; children: ReactNode }) {
  const search = useGlobalSearch();
  const { SHOW_SEARCH_BAR_HOMEPAGE: canSearch } = useConfiguration();
  return (
    <>
      <View style={canSearch && search.isSearchFocus && styles.hidden}>
        <TopBar />
      </View>
      {canSearch && <HomeSearchBar {...search} />}
      <View style={styles.rest}>
        {/* What waits for the user is read out and reached by keyboard before the long page above it. */}
        <View style={styles.foot}>{foot}</View>
        <Suspense fallback={<GlobalSearchShimmer />}>
          {canSearch ? contentOf(search, children) : children}
        </Suspense>
      </View>
    </>
  );
}

function contentOf(search: ReturnType<typeof useGlobalSearch>, page: ReactNode) {
  const { searchText, results } = search;
  if (search.isSearch && !results) return <GlobalSearchShimmer />;
  if (search.isSearch && results) return <SearchResults searchText={searchText} results={results} />;
  return search.isSearchFocus ? <RecentSearches onSearch={search.onSearchTextChange} /> : page;
}

const styles = StyleSheet.create({
  // Hidden, not unmounted: the header holds the choice of the patient.
  hidden: { display: 'none' },
  rest: { flex: 1 },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1 },
});
