/*
 * Shows up to three lists while there are no search results: recent searches, popular tests and
 * popular packages. sectionsOf splits the popular items and takes the order being changed into
 * account, then each list goes through the same Section. Rows keep no state and hand presses to
 * the shared actions.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { diagnosticsSearch, diagnosticsSortFilter } from '@/config/strings/labTests';
import { SEARCH_LIST_SECTION_SOURCE } from '@/config/tables/labTestWords';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange } from '../orderInChange';
import { sectionsOf } from './model';
import { DiagnosticsSearchSectionItem } from './rows/DiagnosticsSearchSectionItem';
import type { ListedTest } from './types';
import type { ItemActions } from './useItemActions';
import type { RecentSearches } from './useRecentSearches';

type DefaultSectionsProps = { popular: readonly ListedTest[]; recent: RecentSearches; actions: ItemActions };

/** What the user has looked at before, and what others look for. */
export function DefaultSections({ popular, recent, actions }: DefaultSectionsProps) {
  // Read from the cart at each render, so the lists follow when a change of an order begins or is
  // given up.
  const order = orderInChange(useDiagnosticsCart());
  const { RECENT, POPULAR } = SEARCH_LIST_SECTION_SOURCE;
  const sections = sectionsOf(popular, recent.items, order);
  return (
    <ScrollView keyboardDismissMode="on-drag" contentContainerStyle={styles.sections}>
      <Section
        title={diagnosticsSearch.recentSearch}
        source={RECENT}
        tests={sections.recent}
        actions={actions}
        onPressClear={recent.clear}
      />
      <Section
        title={diagnosticsSearch.popularTests}
        source={POPULAR}
        tests={sections.tests}
        actions={actions}
      />
      <Section
        title={diagnosticsSearch.popularPackages}
        source={POPULAR}
        tests={sections.packages}
        actions={actions}
      />
    </ScrollView>
  );
}

type SectionProps = {
  title: string;
  /**
   * Passed on to each row; both popular lists use the same one.
   */
  source: string;
  /**
   * Ids have to be unique within one list, as they serve as row keys. The same test may still
   * stand in two sections.
   */
  tests: readonly ListedTest[];
  actions: ItemActions;
  /**
   * Decides on the header's right side as a whole: without it there is neither the "clear all"
   * text nor a handler. Only the recent searches pass it.
   */
  onPressClear?: () => void;
};

/**
 * An empty list gives null, header included, so no title stands alone and the gap between sections
 * is not doubled. Separators go between rows: with three tests, indexes 0 and 1 get one and index
 * 2 does not.
 */
function Section({ title, source, tests, actions, onPressClear }: SectionProps) {
  if (!tests.length) return null;
  return (
    <View>
      <SectionHeader
        leftText={title}
        rightText={onPressClear && diagnosticsSortFilter.clearAll}
        onPressRightText={onPressClear}
      />
      {tests.map((test, index) => (
        <DiagnosticsSearchSectionItem
          key={test.diagnostic_item_id}
          data={test}
          source={source}
          showSeparator={index < tests.length - 1}
          onPress={() => actions.openListed(test)}
          onPressAddToCart={() => void actions.addListed(test)}
          onPressRemoveFromCart={() => actions.remove(test.diagnostic_item_id)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 24, paddingVertical: 20 },
});
