/*
 * Lays out the filter page: a header, the menu of groups on the left, the values of the active
 * group on the right and the apply button at the foot. The state lives in the draft: the menu
 * picks the active group, the panel changes the selection, and applying hands it to the listing.
 * Closing with changes pending sets isLeaving, which brings up the question whether to apply or
 * discard them.
 */
import { StyleSheet, View } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { FilterMenuEntry } from './FilterMenuEntry';
import { FilterPanel } from './FilterPanel';
import { useFilterDraft, type FilterDraftProps } from './useFilterDraft';
import { useWindowEdges } from '@/components/ui/windowEdges';

/** The filters of a listing, over the whole screen. The listing does not change before they are applied. */
export function MedicineListingFilter(props: FilterDraftProps) {
  // The draft takes filters.selection as its start on mount only. A later change of that prop does
  // not reach the draft, but it is what closing compares the draft with.
  const draft = useFilterDraft(props);
  const { top, bottom } = useWindowEdges();
  // The same draft.close serves the back key, the close icon and taps beside the question: while
  // the question is open it only hides it. Without groups there is no active one, and the right
  // column stays empty.
  return (
    <TopLayer animationType="slide" aria-label="Filters" onRequestClose={draft.close}>
      <View style={[styles.page, { paddingTop: top }]}>
        <Header
          leftIcon="close"
          onPressLeftIcon={draft.close}
          title="FILTER BY"
          rightText={draft.clear && { title: 'CLEAR ALL', onPress: draft.clear }}
        />
        <View style={styles.columns}>
          <ScrollView role="tablist" bounces={false} style={styles.menu}>
            {draft.groups.map((group) => (
              <FilterMenuEntry
                key={group.id}
                title={group.title}
                count={draft.count(group)}
                isActive={group === draft.active}
                onPress={() => draft.activate(group)}
              />
            ))}
          </ScrollView>
          <ScrollView
            // Each group begins at its top.
            key={draft.active?.id}
            style={styles.panel}
            contentContainerStyle={styles.values}
          >
            {draft.active && <FilterPanel draft={draft} group={draft.active} />}
          </ScrollView>
        </View>
        <View style={[styles.footer, { paddingBottom: 12 + bottom }]}>
          <Button title="APPLY" onPress={draft.apply} />
        </View>
        <Spinner visible={draft.isLoading} />
        {draft.isLeaving && (
          <BottomPopUp
            title="Do you want to discard your changes ?"
            removeTopIcon
            // For taps beside the question; the back key is handled by the filters.
            onPressBack={draft.close}
          >
            <View style={styles.answers}>
              <Button title="APPLY CHANGES" onPress={draft.apply} isOutlined style={styles.answer} />
              <Button title="DISCARD CHANGES" onPress={draft.discard} style={styles.answer} />
            </View>
          </BottomPopUp>
        )}
      </View>
    </TopLayer>
  );
}

/**
 * The columns add up to 97.5% of the width: 40 for the menu, 2.5 of margin and 55 for the panel,
 * which leaves an equal gap on the right.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.WHITE },
  columns: { flex: 1, flexDirection: 'row' },
  menu: {
    flexGrow: 0,
    flexShrink: 0,
    width: '40%',
    borderRightWidth: 1,
    borderRightColor: colors.SEPARATOR_LINE,
  },
  panel: { flexGrow: 0, width: '55%', marginLeft: '2.5%' },
  values: { paddingVertical: 8 },
  footer: { paddingHorizontal: 20, paddingTop: 12 },
  answers: { flexDirection: 'row', gap: 12, padding: 20 },
  answer: { flex: 1, width: 'auto' },
});
