/*
 * Draws the bar under the doctor list, with a sort menu, a switch between hospital visit and video
 * consult, and a filter button. It keeps no choice of its own: what it shows comes from
 * `criteria`, and presses go out through `sorting` and `onFilter`. The switch and the two labels
 * beside it steer the same mode, so they have to read it from the same place.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DoctorFilter } from '@/components/ui/icons/DoctorFilter';
import { DropdownBlueDown } from '@/components/ui/icons/DropdownBlueDown';
import { Sort } from '@/components/ui/icons/Sort';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { consultModeTab, doctor_search_listing as texts } from '@/config/strings/consultations';
import { generateTestID } from '@/helpers/testId';
import type { Criteria } from '../listing/params';
import { sortings, type SortingName } from './sortings';
import type { useSorting } from './useSorting';

type BottomBarProps = {
  criteria: Criteria;
  /**
   * Only the two actions are asked for; the rest of what `useSorting` returns, such as the
   * question about the place, is not this bar's concern.
   */
  sorting: Pick<ReturnType<typeof useSorting>, 'choose' | 'changeMode'>;
  onFilter: () => void;
};

/**
 * Built once, as the sortings are constant. The key is the name that `choose` expects, not the
 * value used in events: the entry for distance has the key 'nearby', while its event value is
 * 'distance'.
 */
const options = (Object.keys(sortings) as SortingName[]).map((key) => ({ key, value: sortings[key].label }));

/** The order of the list, the way to consult and the filters. */
export function BottomBar({ criteria, sorting, onFilter }: BottomBarProps) {
  // Pads the bar by the inset at the bottom of the screen, so that its controls stay clear of the
  // system's own area there.
  const { bottom } = useSafeAreaInsets();
  const isEnlarged = useIsEnlarged();
  // With enlarged text the bar wraps into rows, where upright lines between the groups would
  // divide nothing. The value is then `false`, which React does not draw.
  const separator = !isEnlarged && <View style={styles.separator} />;
  const { mode } = criteria;
  // Any mode other than 'ONLINE' leaves the knob on the left and lights the label for hospital
  // visits.
  const isOnline = mode === 'ONLINE';

  // The menu finds its selected entry by label, because `criteria.sorting` holds no menu key.
  // After a failed detection `useSorting` loads the value 'availability' under the label of
  // 'nearby', and such a sorting marks 'nearby' here. A label that a link brought and that fits no
  // option marks nothing, yet is still shown as the current order.
  return (
    <View style={[styles.bar, isEnlarged && styles.rows, { paddingBottom: bottom }]}>
      <MaterialMenu
        options={options}
        selectedText={options.find(({ value }) => value === criteria.sorting.label)?.key}
        selectedTextStyle={styles.selected}
        onPress={({ key }) => sorting.choose(key)}
      >
        <View style={styles.sort}>
          <Sort style={styles.icon} />
          <View>
            <Text style={styles.hint}>{`${texts.sortby} :`}</Text>
            <View style={styles.row}>
              <Text {...generateTestID('sortLabel')} style={styles.label}>
                {criteria.sorting.label}
              </Text>
              <DropdownBlueDown style={styles.arrow} />
            </View>
          </View>
        </View>
      </MaterialMenu>
      {separator}
      <View style={[styles.row, styles.modes]}>
        <ModeLabel
          text={consultModeTab.HOSPITAL_VISIT}
          isSelected={!isOnline}
          onPress={() => sorting.changeMode('PHYSICAL')}
        />
        <Touchable
          {...generateTestID('button-consultMode')}
          role="switch"
          aria-checked={isOnline}
          accessibilityLabel={consultModeTab.VIDEO_CONSULT}
          onPress={() => sorting.changeMode(isOnline ? 'PHYSICAL' : 'ONLINE')}
        >
          <View style={[styles.toggle, isOnline && styles.toggledRight]}>
            <View style={styles.knob} />
          </View>
        </Touchable>
        <ModeLabel
          text={consultModeTab.VIDEO_CONSULT}
          isSelected={isOnline}
          onPress={() => sorting.changeMode('ONLINE')}
        />
      </View>
      {separator}
      <Touchable
        {...generateTestID('button-filter')}
        accessibilityLabel="Filters"
        onPress={onFilter}
        style={styles.filter}
      >
        <DoctorFilter style={styles.icon} />
      </Touchable>
    </View>
  );
}

type ModeLabelProps = { text: string; isSelected: boolean; onPress: () => void };

/**
 * Only the first space turns into a line break, so a label of two words stands on two lines. A
 * selected label stays pressable, and pressing it calls `onPress` again.
 */
const ModeLabel = ({ text, isSelected, onPress }: ModeLabelProps) => (
  <Touchable {...generateTestID(`button-${text}`)} aria-pressed={isSelected} onPress={onPress}>
    <Text style={[styles.mode, !isSelected && styles.dimmed]}>{text.replace(' ', '\n')}</Text>
  </Touchable>
);

/**
 * The sizes of the switch depend on each other: a height of 22 less 3 of padding on both sides
 * leaves 16, just the knob. It sits 3 from the left edge, or 38 - 3 - 16 = 19 when `toggledRight`
 * moves it, which works because a View lays out its children in a column.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderTopColor: colors.SEPARATOR_LINE,
    backgroundColor: colors.WHITE,
  },
  rows: { flexWrap: 'wrap' },
  sort: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 56 },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 24, height: 24 },
  hint: { ...fonts.IBMPlexSansMedium(11), color: colors.TEAL_BLUE },
  label: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
  selected: { color: colors.APP_GREEN },
  arrow: { width: 18, height: 18 },
  separator: { width: 1, height: 32, backgroundColor: colors.SEPARATOR_LINE },
  modes: { gap: 6 },
  toggle: { width: 38, height: 22, padding: 3, borderRadius: 11, backgroundColor: colors.APP_GREEN },
  toggledRight: { alignItems: 'flex-end' },
  knob: { width: 16, height: 16, borderRadius: 8, backgroundColor: colors.WHITE },
  mode: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 15, textAlign: 'center', color: colors.SHERPA_BLUE },
  dimmed: { opacity: 0.6 },
  filter: { padding: 6 },
});
