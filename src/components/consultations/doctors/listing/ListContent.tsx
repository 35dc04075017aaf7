/*
 * Chooses what fills the page below the tabs: nothing during loading, a scrollable message when
 * the list is empty, or else the rows. The same top part serves the last two, once alone and once
 * as the header of the list. Nearing the end of the rows calls loadMore, and the footer shows that
 * it is at work.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FlashList } from '@/components/ui/FlashList';
import { ResultsFound } from '@/components/ui/ResultsFound';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors } from '@/components/ui/theme';
import { filtersAppliedText } from '../filter/model';
import { OrvanaPlanAddedToCart } from '../share/OrvanaPlanAddedToCart';
import { DoctorOfTheHour } from './DoctorOfTheHour';
import { DoctorRow } from './DoctorRow';
import { NobodyCard } from './Messages';
import type { useDoctorSearchListing } from './useDoctorSearchListing';

/**
 * Follows the return type of the hook, so a change there is checked here.
 */
type ListContentProps = { page: ReturnType<typeof useDoctorSearchListing> };

/** The doctors, or what there is to say in their place; nothing while they are awaited. */
export function ListContent({ page }: ListContentProps) {
  const { criteria, list, tabs, doctors, doctorOfTheHour, facts } = page;
  const { rows } = list;
  if (list.status === 'loading') return null;

  const card = {
    params: facts.params,
    filtersApplied: filtersAppliedText(criteria.choices),
    sortValue: criteria.sorting.value,
    actions: doctors.actions,
  };
  // NobodyCard needs both an empty list and no doctor of the hour; with such a doctor, the band
  // stands alone.
  const top = (
    <>
      {doctors.hasAddedPlan && tabs.selected === 'VELORA' && <OrvanaPlanAddedToCart style={styles.note} />}
      {doctorOfTheHour && <DoctorOfTheHour {...card} doctor={doctorOfTheHour} isAlone={list.isEmpty} />}
      {list.isEmpty && !doctorOfTheHour && (
        <NobodyCard
          mode={criteria.mode}
          specialities={facts.params.specialities}
          onTryOtherMode={list.tryOtherMode}
        />
      )}
    </>
  );
  if (list.isEmpty) return <ScrollView style={styles.fill}>{top}</ScrollView>;

  // The count comes from the tab and not from rows, which can grow page by page. The threshold is
  // a share of the visible height: in a list 700 high, loadMore is due when 140 are left below.
  return (
    <View style={styles.fill}>
      {list.status === 'shown' && <ResultsFound count={tabs.counts[tabs.selected]} />}
      <FlashList
        // A new key for each tab, so that each begins at its top.
        key={tabs.selected}
        data={rows}
        keyExtractor={({ doctor }) => doctor.id}
        renderItem={({ item }) => <DoctorRow {...card} {...item} mode={criteria.mode} />}
        ListHeaderComponent={top}
        ListFooterComponent={<NextPage isLoading={list.isLoadingMore} />}
        // Enough to keep a quick fling from outrunning a slow phone.
        drawDistance={800}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.2}
      />
    </View>
  );
}

/**
 * The footer keeps its height of 100 without the spinner, so the list does not change length as
 * loading starts and ends.
 */
const NextPage = ({ isLoading }: { isLoading: boolean }) => (
  <View style={styles.footer}>
    {isLoading && <ActivityIndicator size="large" color={colors.APP_GREEN} accessibilityLabel="Loading" />}
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  note: { marginTop: 12 },
  footer: { height: 100, alignItems: 'center', justifyContent: 'center' },
});
