/*
 * Draws one line of business in the search results: a tinted header, the rows, and a closing line
 * that depends on how the lookup went. Rows come first in that choice: if there are any, the link
 * to all results shows whatever the state is. Without rows, the state picks between a spinner, a
 * notice of failure and a notice that nothing was found.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { SearchNoResultIcon } from '@/components/ui/icons/SearchNoResultIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { home } from '@/config/strings/home';
import { generateTestID } from '@/helpers/testId';
import { searchVerticals, verticals, type Vertical } from './model';
import type { Results } from './useLookup';

type SearchResultGroupProps = {
  line: Vertical;
  /**
   * Matters only while there are no rows. Rows already present thus stay in view, with their link,
   * during a new search or after a failed one.
   */
  state: Results['states'][Vertical];
  /** The rows. */
  children: ReactNode[];
  /**
   * Reachable only when there are rows, since the link is not drawn for an empty group.
   */
  onViewAll: () => void;
};

/** The results of one line of business. */
export function SearchResultGroup({ line, state, children, onViewAll }: SearchResultGroupProps) {
  // The first entry of `verticals` alone gets "Search" before its title, so reordering that list
  // moves the word to another group.
  const { title, Icon, width, tint } = searchVerticals[line];
  return (
    <View>
      <View style={[styles.header, { backgroundColor: tint }]}>
        <View aria-hidden style={styles.icon}>
          <Icon style={{ width, height: 24 }} resizeMode="contain" />
        </View>
        <Text role="heading" aria-level={2} style={styles.title}>
          {line === verticals[0] ? `Search ${title}` : title}
        </Text>
      </View>
      {children}
      {children.length > 0 ? (
        <Touchable
          {...generateTestID(`button-viewAll-${line}`)}
          accessibilityLabel={`View All Results ${title}`}
          onPress={onViewAll}
          style={styles.row}
        >
          <Text style={styles.action}>{`View All Results ${title}`}</Text>
          <ArrowRight style={styles.arrow} />
        </Touchable>
      ) : state === 'searching' ? (
        <ActivityIndicator accessibilityLabel="Searching" color={colors.APP_GREEN} style={styles.row} />
      ) : (
        <View style={styles.row}>
          <SearchNoResultIcon style={styles.noResult} />
          <Text style={styles.nothing}>
            {state === 'failed' ? 'The search could not be finished.' : home.search_not_available}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Icons differ in width but sit centred in a column 24 wide, so the titles line up across groups.
 * `row` is shared by the link, the spinner and the notices, which keeps the closing line at least
 * 48 high as one replaces another.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 44, paddingHorizontal: 16 },
  icon: { width: 24, alignItems: 'center' },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.LIGHT_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 16 },
  action: { ...fonts.IBMPlexSansSemiBold(13), color: colors.APP_YELLOW },
  arrow: { width: 16, height: 16 },
  noResult: { width: 24, height: 24 },
  nothing: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.LIGHT_BLUE },
});
