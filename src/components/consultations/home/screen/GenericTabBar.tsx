/*
 * Draws the tabs in equal widths and hands the pressed one to the parent. It keeps no state, so
 * the highlight moves only when `selected` changes. That tab is found by reference: it must be an
 * element of `data` itself, as a copy with the same fields would leave the bar without a
 * highlight.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Tab } from '../types';

type GenericTabBarProps = { data: readonly Tab[]; selected?: Tab; onPress: (tab: Tab) => void };

/** The ways to consult a doctor, side by side. */
export const GenericTabBar = ({ data, selected, onPress }: GenericTabBarProps) => (
  <View role="tablist" style={styles.bar}>
    {data.map((tab, index) => (
      <Touchable
        key={index}
        {...generateTestID(`button-${tab.tab_title}`)}
        role="tab"
        isChosen={tab === selected}
        opacity={0.5}
        onPress={() => onPress(tab)}
        style={[styles.tab, tab === selected && styles.selected]}
      >
        <Text numberOfLines={1} style={[styles.title, tab === selected && styles.selectedTitle]}>
          {tab.tab_title}
        </Text>
      </Touchable>
    ))}
  </View>
);

/**
 * The bar's height of 40 less 4 of padding above and below leaves 32 for a tab. Each radius is
 * half its height, which rounds the ends.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 40,
    marginHorizontal: 16,
    marginVertical: 8,
    padding: 4,
    borderRadius: 20,
    backgroundColor: colors.TAB_BAR_BG,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 32, borderRadius: 16 },
  selected: { backgroundColor: colors.WHITE },
  title: { ...fonts.IBMPlexSansSemiBold(12), color: colors.TAB_BAR_INACTIVE_HEADER_TITLE },
  selectedTitle: { color: colors.TAB_BAR_ACTIVE_HEADER_TITLE },
});
