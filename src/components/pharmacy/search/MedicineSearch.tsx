/*
 * The search screen: a header with the field and a link to the cart, and below it either the
 * sections to choose from or the answer to what was typed. A single search object is made here and
 * passed to all three, so they share one text and one set of suggestions.
 */
import { lazy, Suspense, useEffect } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { ahead } from '@/common/ahead';
import { patiently } from '@/common/patiently';
import { colors, viewStyles } from '@/components/ui/theme';
import { CartLink } from '../listing/toolbar/CartLink';
import { MedicineSearchHeader } from './MedicineSearchHeader';
import { SearchSections } from './SearchSections';
import { useMedicineSearch } from './useMedicineSearch';

/** The script for results is fetched while the user begins to type. */
const fetchAnswer = () => import('./MedSearchAnswer');
/**
 * Created outside the component, as a new lazy component on each render would mount the answer
 * afresh. React.lazy expects a default export, so the named one is wrapped.
 */
const MedSearchAnswer = lazy(async () => ({ default: (await patiently(fetchAnswer)).MedSearchAnswer }));

/** Finds medicines while the user types. */
export function MedicineSearch() {
  const search = useMedicineSearch();
  // A failed early fetch is swallowed, because the lazy component asks for the script itself when
  // it is needed.
  useEffect(() => void ahead(fetchAnswer).catch(() => {}), []);
  return (
    <View style={viewStyles.container}>
      <MedicineSearchHeader search={search} rightComponent={<CartLink countsBoth />} />
      {search.suggestions.status === 'none' ? (
        <SearchSections search={search} />
      ) : (
        <Suspense fallback={waiting}>
          <MedSearchAnswer search={search} />
        </Suspense>
      )}
    </View>
  );
}

const waiting = (
  <ActivityIndicator size="large" color={colors.APP_GREEN} accessibilityLabel="Loading" style={{ flex: 1 }} />
);
