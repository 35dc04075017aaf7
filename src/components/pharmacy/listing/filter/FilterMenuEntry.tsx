/*
 * Draws one row of the filter menu as a tab: a bar at the left edge, the title, a badge with the
 * number of chosen values and an arrow. It keeps no state: the count and the active flag come from
 * the parent, and a press is passed on through onPress.
 */
import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type FilterMenuEntryProps = {
  /**
   * Also ends the test ID, so the group "Price" is found as button-filterMenu-Price.
   */
  title: string;
  /** How many values of the group are chosen. */
  count: number;
  /**
   * Independent of the count: a row can carry a badge without being active, and be active without
   * a badge.
   */
  isActive: boolean;
  onPress: () => void;
};

/** Leads to the values of a group. */
export function FilterMenuEntry({ title, count, isActive, onPress }: FilterMenuEntryProps) {
  return (
    <Touchable
      {...generateTestID(`button-filterMenu-${title}`)}
      accessibilityLabel={count ? `${title}, ${count} chosen` : title}
      role="tab"
      isChosen={isActive}
      onPress={onPress}
      style={styles.row}
    >
      <View style={[styles.bar, isActive && styles.activeBar]} />
      <Text style={[styles.title, isActive && styles.activeTitle]}>{title}</Text>
      {count > 0 && (
        <View style={[styles.badge, isActive && styles.activeBadge]}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
      <ArrowRight style={[styles.arrow, isActive && styles.activeArrow]} />
    </Touchable>
  );
}

/**
 * The bar keeps its width of 5 in every row and only gains a colour when active, so titles do not
 * shift.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 48, paddingRight: 6 },
  bar: { alignSelf: 'stretch', width: 5 },
  activeBar: { backgroundColor: colors.APP_GREEN },
  title: { ...fonts.IBMPlexSansMedium(13), flex: 1, paddingLeft: 6, color: colors.SHERPA_BLUE },
  activeTitle: { color: colors.APP_GREEN },
  badge: {
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 9,
    backgroundColor: colors.SHERPA_BLUE,
  },
  activeBadge: { backgroundColor: colors.APP_GREEN },
  count: { ...fonts.IBMPlexSansSemiBold(11), color: colors.WHITE },
  arrow: { width: 18, height: 18 },
  activeArrow: { tintColor: colors.APP_GREEN },
});
