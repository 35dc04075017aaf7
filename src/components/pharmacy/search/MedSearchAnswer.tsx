/*
 * Chooses what appears below the search field: placeholders while a search runs, the suggestions
 * once there are some, or a message that nothing was found or the search failed. The search state
 * and its actions come in as one object from the parent, and are passed on from here. With
 * suggestions on screen, the keyboard and the cart decide which buttons show and where.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { News } from '@/components/ui/News';
import { ResultsFound } from '@/components/ui/ResultsFound';
import { renderPDPComponentsShimmer } from '@/components/ui/shimmer/pharmacy';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { useKeyboardShown } from '@/components/ui/useKeyboardShown';
import { general } from '@/config/strings/general';
import { useCarts } from '@/providers/carts';
import { SuggestedQuantityNudge } from '../productCards/SuggestedQuantityNudge';
import { MedSearchSuggestions } from './MedSearchSuggestions';
import { NoSearchResult } from './NoSearchResult';
import { SearchScreenToggleButton } from './SearchScreenToggleButton';
import type { MedicineSearching } from './useMedicineSearch';

/** What there is to say to the text that the user has typed. */
export function MedSearchAnswer({ search }: { search: MedicineSearching }) {
  // The order of the checks matters. A running search hides rows that are still there from earlier
  // text, and rows win over a failure, so `hasFailed` only counts when the list is empty.
  const { status, rows } = search.suggestions;
  if (status === 'searching') return <Searching />;
  if (rows.length) return <Suggestions search={search} />;
  return (
    <FormScrollView>
      <NoSearchResult hasFailed={status === 'failed'} />
    </FormScrollView>
  );
}

/**
 * A component of its own, so that its keyboard and cart hooks run only while there are rows to
 * show.
 */
function Suggestions({ search }: { search: MedicineSearching }) {
  const hasKeyboard = useKeyboardShown();
  const { medicines } = useCarts();
  // False while the keyboard is up, even with a filled cart, so the checkout bar does not take
  // room from the list. "View All" sits at 10 from the bottom while the keyboard or the bar is
  // there. With the keyboard down and 0 medicines it rises to 90.
  const hasCart = medicines > 0 && !hasKeyboard;
  return (
    <KeyboardRoom style={styles.fill}>
      <ResultsFound count={search.suggestions.rows.length} />
      <View style={styles.fill}>
        <MedSearchSuggestions
          search={search}
          ListHeaderComponent={<SearchScreenToggleButton {...search.toggle} />}
        />
        <Button
          title="View All"
          onPress={search.viewAll}
          style={[styles.all, !hasKeyboard && !hasCart && styles.clearOfEdge]}
        />
      </View>
      {hasCart && (
        <StickyBottomComponent position={false}>
          <Button
            title={general.proceedToCheckout}
            testID="checkout"
            onPress={search.openCart}
            style={styles.checkout}
          />
        </StickyBottomComponent>
      )}
      <SuggestedQuantityNudge nudge={search.cart.nudge} />
    </KeyboardRoom>
  );
}

/**
 * Three placeholders stand in for results. They mean nothing to a screen reader, hence the label
 * on the whole.
 */
const Searching = () => (
  <News role="status" accessibilityLabel="Searching" style={styles.searching}>
    {[1, 2, 3].map((place) => (
      <View key={place} style={styles.placeholder}>
        {renderPDPComponentsShimmer(styles.heading)}
        {renderPDPComponentsShimmer(styles.product)}
      </View>
    ))}
  </News>
);

/**
 * `clearOfEdge` only overrides `bottom`, so it has to follow `all` in the style array.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  all: { position: 'absolute', bottom: 10, alignSelf: 'center', width: 'auto', paddingHorizontal: 24 },
  clearOfEdge: { bottom: 90 },
  checkout: { flex: 1 },
  searching: { gap: 20, padding: 20 },
  placeholder: { gap: 10 },
  heading: { width: '50%', height: 20, borderRadius: 5 },
  product: { width: '100%', height: 90, borderRadius: 5 },
});
