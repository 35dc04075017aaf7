/*
 * Draws the row of filter chips with an optional sort button, below a heading that can offer to
 * clear everything. It is driven wholly by its props: the applied choice decides which chips look
 * active and what they say, and presses are only reported. The sheets themselves are drawn
 * elsewhere, so a press on a chip changes nothing here until new props arrive.
 */
import { StyleSheet, View } from 'react-native';
import { Down } from '@/components/ui/icons/Down';
import { SortFilterIcon } from '@/components/ui/icons/SortFilterIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsSortFilter } from '@/config/strings/labTests';
import { FILTER_TYPES } from '@/config/tables/labTestWords';
import { generateTestID } from '@/helpers/testId';
import { typeText, type SortFilterChoice } from './choice';
import type { FilterKind } from './useSortFilter';

/**
 * The sort itself is left out, as the bar needs to know only whether there is one, through
 * `hasAnySort`.
 */
type TestSortFilterBarProps = Omit<SortFilterChoice, 'selectedSortOptions'> & {
  filterHeading: string;
  showClearAll: boolean;
  /**
   * The type and category chips show unless they are hidden, while the sort button shows only on
   * request. The chip for deals cannot be hidden.
   */
  hideType?: boolean;
  hideCategory?: boolean;
  showSortIcon?: boolean;
  hasAnySort: boolean;
  onPressGlobalClearAll: () => void;
  /**
   * Called for the deals chip as well, which has no sheet, so the owner has to tell the kinds
   * apart.
   */
  onPressFilterOption: (kind: FilterKind) => void;
  onPressSort: () => void;
};

/** What narrows and sorts a list of tests, above the list. */
export function TestSortFilterBar(props: TestSortFilterBarProps) {
  const { filterHeading, selectedType, selectedCategory, selectedDeal, hasAnySort } = props;
  const { TYPE, CATEGORY, DEALS } = FILTER_TYPES;
  const count = selectedCategory.length;
  // `text` does two jobs: when it is set, the chip is active and shows it; when it is empty, the
  // chip shows its kind. Two categories give "Category (2)", while a count of 0 is falsy and
  // leaves plain "Category". For deals the text equals the kind, so only the look changes.
  // `opensSheet` decides on the arrow.
  const chips = [
    !props.hideType && { kind: TYPE, text: selectedType && typeText(selectedType), opensSheet: true },
    !props.hideCategory && { kind: CATEGORY, text: count && `${CATEGORY} (${count})`, opensSheet: true },
    { kind: DEALS, text: selectedDeal && DEALS, opensSheet: false },
  ].filter((chip) => chip !== false);

  // Since `text` can be 0 or undefined, it is made a boolean before it picks a style or tells
  // whether the chip is chosen. The chips scroll sideways in a view of their own, and the sort
  // button stands beside that view, so it does not scroll away with them.
  return (
    <View style={styles.bar}>
      <SectionName
        leftText={filterHeading}
        leftTextStyle={styles.heading}
        rightText={props.showClearAll ? diagnosticsSortFilter.clearAll : undefined}
        onPressRightText={props.onPressGlobalClearAll}
        isInside
      />
      <View style={styles.row}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
          {chips.map(({ kind, text, opensSheet }) => (
            <Touchable
              key={kind}
              {...generateTestID(`button-${kind}`)}
              isChosen={Boolean(text)}
              onPress={() => props.onPressFilterOption(kind)}
              style={[styles.chip, !!text && styles.active]}
            >
              <Text style={[styles.chipText, !!text && styles.activeText]}>{text || kind}</Text>
              {opensSheet && <Down style={styles.arrow} />}
            </Touchable>
          ))}
        </ScrollView>
        {props.showSortIcon && (
          <Touchable
            {...generateTestID('button-sort')}
            accessibilityLabel={FILTER_TYPES.SORT}
            isChosen={hasAnySort}
            onPress={props.onPressSort}
            style={styles.sort}
          >
            <SortFilterIcon style={styles.sortIcon} />
            {hasAnySort && <Text style={styles.star}>{diagnosticsSortFilter.star}</Text>}
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The active styles hold only what differs and must come after the basic ones in the style arrays,
 * where the later entry wins.
 */
const styles = StyleSheet.create({
  bar: { gap: 10, margin: 16, marginBottom: 10 },
  heading: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  chips: { gap: 16 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 32,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.LIGHT_PALE_GREY,
    borderRadius: 8,
    backgroundColor: colors.LIGHT_GREY_3,
  },
  active: { borderColor: colors.APP_YELLOW_COLOR, backgroundColor: colors.ORANGE_BG },
  chipText: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  activeText: fonts.IBMPlexSansSemiBold(12),
  arrow: { width: 12, height: 12 },
  sort: { flexDirection: 'row' },
  sortIcon: { width: 24, height: 24 },
  star: { ...fonts.IBMPlexSansBold(16), lineHeight: 16, color: colors.TANGERINE_YELLOW },
});
