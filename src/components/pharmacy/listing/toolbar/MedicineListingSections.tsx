/*
 * Builds the head of a listing: breadcrumb, title with the number of products, and a row of
 * options. The options are collected in the order sorting, filter, view switch, and
 * `OptionsDisplayView` draws them. Nothing is kept here: the chosen sorting, the filter mark and
 * the view all come in as props, and presses go back out through `open` and `setShowListView`.
 */
import { StyleSheet, View } from 'react-native';
import { Breadcrumb, type BreadcrumbLink } from '@/components/ui/Breadcrumb';
import { FilterOutline } from '@/components/ui/icons/FilterOutline';
import { SortOutline } from '@/components/ui/icons/SortOutline';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { ListGridSelectionView } from './ListGridSelectionView';
import { OptionsDisplayView, type DisplayOption } from './OptionsDisplayView';

export type MedicineListingSectionsProps = {
  title?: string;
  /** Shown after the title, unless it is 0. */
  productsTotal?: number;
  breadCrumb?: readonly BreadcrumbLink[];
  /** The page around it has titles of its own. */
  isEmbedded?: boolean;
  /** Absent where the list cannot be sorted. */
  sorting?: { chosen?: string; open: () => void };
  /** Absent where the list cannot be filtered. */
  filter?: { isApplied: boolean; open: () => void };
  showListView: boolean;
  setShowListView: (isList: boolean) => void;
};

/** Above a listing: where it stands, what it shows, and how that can be changed. */
export function MedicineListingSections(props: MedicineListingSectionsProps) {
  const { title, productsTotal, breadCrumb, sorting, filter, setShowListView } = props;
  // The order of the pushes is the order on the page. Sorting and filter may be missing, but the
  // view switch is always added, so the list is never empty.
  const options: DisplayOption[] = [];
  // An empty name in `chosen` counts as no choice, too, because `||` is used: the line below the
  // title then says 'Apply sorting'.
  if (sorting)
    options.push({
      icon: <SortOutline style={styles.icon} />,
      title: 'Sort By',
      subtitle: sorting.chosen || 'Apply sorting',
      onPress: sorting.open,
      containerStyle: styles.wide,
    });
  // The dot is placed absolutely within the View around the icon, so it takes no room and the icon
  // stays put when filters come and go.
  if (filter)
    options.push({
      icon: (
        <View>
          <FilterOutline style={styles.icon} />
          {filter.isApplied && <View style={styles.dot} />}
        </View>
      ),
      title: 'Filter By',
      subtitle: filter.isApplied ? 'Filters applied' : 'Apply filters',
      onPress: filter.open,
      containerStyle: styles.wide,
    });
  // This option has no title on purpose of its shape: `OptionsDisplayView` then draws it as a
  // plain View, and the two halves of the switch take the presses themselves.
  options.push({
    icon: (
      <ListGridSelectionView
        isListView={props.showListView}
        onPressListView={() => setShowListView(true)}
        onPressGridView={() => setShowListView(false)}
      />
    ),
    containerStyle: styles.narrow,
  });

  // The conditions are turned into booleans with `!!`, since a bare 0 or empty string would be
  // handed on as a child. A total of 120 reads 'Title | 120 Products', while 0 or no total leaves
  // the title alone.
  return (
    <View style={styles.card}>
      {!props.isEmbedded && breadCrumb && <Breadcrumb links={breadCrumb} />}
      {!props.isEmbedded && !!title && (
        <>
          <Text role="heading" aria-level={1} style={styles.title}>
            {title}
            {!!productsTotal && <Text style={styles.count}>{` | ${productsTotal} Products`}</Text>}
          </Text>
          <View style={viewStyles.separator} />
        </>
      )}
      <OptionsDisplayView options={options} />
    </View>
  );
}

/**
 * The widths 37%, 37% and 25% add up to 99%, which leaves a little for the dividers. None of the
 * three grows, so the room of a missing option stays empty.
 */
const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginBottom: 8,
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, paddingVertical: 4, color: colors.SHERPA_BLUE },
  count: { ...fonts.IBMPlexSansRegular(14) },
  icon: { width: 20, height: 20 },
  dot: {
    position: 'absolute',
    top: 0,
    right: -2,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: pharmaColors.green,
  },
  wide: { flexGrow: 0, flexBasis: '37%', justifyContent: 'flex-start', paddingHorizontal: 6 },
  narrow: { flexGrow: 0, flexBasis: '25%', justifyContent: 'flex-end', paddingLeft: 6 },
});
