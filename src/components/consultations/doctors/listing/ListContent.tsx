import { FlashList } from '@shopify/flash-list';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FailureCard } from '@/components/ui/FailureCard';
import { ResultsFound } from '@/components/ui/ResultsFound';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors } from '@/components/ui/theme';
import { filtersAppliedText } from '../filter/model';
import { OrvanaPlanAddedToCart } from '../share/OrvanaPlanAddedToCart';
import { DoctorOfTheHour } from './DoctorOfTheHour';
import { DoctorRow } from './DoctorRow';
import { FailedCard, NobodyCard } from './Messages';
import type { useDoctorSearchListing } from './useDoctorSearchListing';

type ListContentProps = { page: ReturnType<typeof useDoctorSearchListing> };

/** The doctors, or what there is to say in their place; nothing while they are awaited. */
export function ListContent({ page }: ListContentProps) {
  const { criteria, list, tabs, doctors, doctorOfTheHour, facts } = page;
  const { rows, nextPage } = list;
  if (list.status === 'loading') return null;

  const card = {
    params: facts.params,
    filtersApplied: filtersAppliedText(criteria.choices),
    sortValue: criteria.sorting.value,
    actions: doctors.actions,
  };
  const top = (
    <>
      {doctors.hasAddedPlan && tabs.selected === 'VELORA' && <OrvanaPlanAddedToCart style={styles.note} />}
      {list.status === 'failed' && <FailedCard isOutdated={!list.isEmpty} onRetry={list.loadAgain} />}
      {/* Stands above the doctor of the hour, who would otherwise seem to fit the filters. */}
      {list.status === 'shown' && list.isEmpty && <Nobody page={page} />}
      {doctorOfTheHour && <DoctorOfTheHour {...card} doctor={doctorOfTheHour} />}
    </>
  );
  if (rows.length === 0) return <ScrollView style={styles.fill}>{top}</ScrollView>;

  return (
    <View style={styles.fill}>
      {list.status === 'shown' && <ResultsFound count={tabs.counts[tabs.selected]} />}
      <FlashList
        // A new key for each tab, so that each begins at its top.
        key={tabs.selected}
        data={rows}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ doctor }) => doctor.id}
        renderItem={({ item }) => <DoctorRow {...card} {...item} mode={criteria.mode} />}
        ListHeaderComponent={top}
        ListFooterComponent={<NextPage state={nextPage} onRetry={list.loadMore} />}
        // Enough to keep a quick fling from outrunning a slow phone.
        drawDistance={800}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.2}
      />
    </View>
  );
}

function Nobody({ page: { list, criteria, facts } }: ListContentProps) {
  if (list.nextPage === 'failed') return <FailedCard onRetry={list.loadMore} />;
  return (
    <NobodyCard
      mode={criteria.mode}
      specialities={facts.params.specialities}
      onTryOtherMode={list.tryOtherMode}
    />
  );
}

type NextPageProps = { state: ListContentProps['page']['list']['nextPage']; onRetry: () => void };

const NextPage = ({ state, onRetry }: NextPageProps) => (
  <View style={styles.footer}>
    {state === 'loading' && (
      <ActivityIndicator size="large" color={colors.APP_GREEN} accessibilityLabel="Loading" />
    )}
    {state === 'failed' && <FailureCard text="The next doctors could not be loaded." onPress={onRetry} />}
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  note: { marginTop: 12 },
  footer: { minHeight: 100, alignItems: 'center', justifyContent: 'center', gap: 10 },
});
