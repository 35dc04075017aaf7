/*
 * Shows the filter dialog: a menu of groups on the left and the choices of the selected group on
 * the right. Edits collect in a local draft that goes to the list through setData when they are
 * applied, while the reset and close icons send an emptied draft. The search text and the calendar
 * day are kept here as well, since the filters on the right are unmounted when the group changes.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { Reload } from '@/components/ui/icons/Reload';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useDialogFocus } from '@/components/ui/useDialogFocus';
import { generateTestID } from '@/helpers/testId';
import { CityFilter } from './CityFilter';
import { ChipFilter } from './ChipFilter';
import {
  filterGroups,
  groupNames,
  hasChoices,
  type FilterChoices,
  type FilterGroup,
  withDay,
  withoutChoices,
} from './model';
import type { FilterOptions } from './options';

type FilterSceneProps = {
  /**
   * Taken as the starting draft when the scene mounts; later changes to this prop do not reach a
   * scene that is already open.
   */
  data: FilterChoices;
  options: FilterOptions;
  /** Applies choices to the list. */
  setData: (choices: FilterChoices) => void;
  onClickClose: () => void;
};

/** The filters over the list. Nothing changes there before they are applied. */
export function FilterScene({ data, options, setData, onClickClose }: FilterSceneProps) {
  // Handed to useDialogFocus. The tabIndex of -1 on the same view lets code focus it while keeping
  // it out of the tab order.
  const scene = useRef<ComponentRef<typeof View>>(null);
  const insets = useSafeAreaInsets();
  // The draft for all groups together, so choices made in one group are still there after a look
  // at another.
  const [choices, setChoices] = useState(data);
  const [group, setGroup] = useState<FilterGroup>('city');
  // The text typed into the city search, not a chosen city.
  const [city, setCity] = useState('');
  // Where the calendar opens: today at first, then the day picked last.
  const [day, setDay] = useState(() => new Date());
  useDialogFocus(scene);

  // Goes to the list at once and leaves the scene open. The apply button is disabled without
  // choices, so an empty set reaches the list this way and not through that button.
  function clear() {
    const none = withoutChoices(choices);
    setChoices(none);
    setData(none);
  }

  // The key on ChipFilter mounts it afresh for each group, so an open calendar does not carry over
  // from one group to the next. The bottom inset is added to the footer's padding to keep the
  // button clear of the system's home area.
  return (
    <View ref={scene} role="dialog" aria-modal aria-label="Filters" tabIndex={-1} style={styles.scene}>
      <Header
        leftIcon="close"
        onPressLeftIcon={() => {
          // The close icon does not send the draft as it stands: the list gets it after
          // withoutChoices, and then the scene closes.
          setData(withoutChoices(choices));
          onClickClose();
        }}
        title="FILTERS"
        rightComponent={
          <Touchable
            {...generateTestID('button-resetFilters')}
            accessibilityLabel="Remove all filters"
            onPress={clear}
          >
            <Reload />
          </Touchable>
        }
      />
      <View style={styles.columns}>
        <ScrollView role="tablist" bounces={false} style={styles.menu}>
          {groupNames.map((name) => (
            <MenuEntry
              key={name}
              title={filterGroups[name].menu}
              count={choices[name].chosen.length}
              isSelected={name === group}
              onPress={() => setGroup(name)}
            />
          ))}
        </ScrollView>
        <View style={styles.options}>
          {group === 'city' ? (
            <CityFilter
              options={options}
              choices={choices}
              onChange={setChoices}
              text={city}
              onType={setCity}
            />
          ) : (
            <ChipFilter
              key={group}
              group={group}
              options={options}
              choices={choices}
              onChange={setChoices}
              day={day}
              onPickDay={(picked) => {
                // Both updates are needed: the day decides where the calendar opens next, the
                // choices decide what is filtered. After 14 February is picked, a calendar opened
                // later starts in February even if the day is no longer among the choices.
                setDay(picked);
                setChoices(withDay(choices, picked));
              }}
            />
          )}
        </View>
      </View>
      <View style={[styles.footer, { paddingBottom: 16 + insets.bottom }]}>
        <Button
          title="APPLY FILTERS"
          disabled={!hasChoices(choices)}
          onPress={() => {
            // The draft is handed over before closing, because the scene's state is gone once the
            // parent unmounts it.
            setData(choices);
            onClickClose();
          }}
        />
      </View>
    </View>
  );
}

type MenuEntryProps = { title: string; count: number; isSelected: boolean; onPress: () => void };

/**
 * The count is compared with 0 instead of being used as the condition itself, since a bare 0 would
 * be rendered outside a Text, which React Native does not allow. The test ID is made from the
 * title, so renaming a menu entry changes it too.
 */
const MenuEntry = ({ title, count, isSelected, onPress }: MenuEntryProps) => (
  <Touchable
    {...generateTestID(`button-filterMenu-${title}`)}
    role="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={[styles.entry, isSelected && styles.selected]}
  >
    <Text style={[styles.title, isSelected && styles.selectedTitle]}>{title}</Text>
    {count > 0 && <Text style={styles.count}>{count}</Text>}
  </Touchable>
);

/**
 * The scene fills its parent and is raised by both zIndex and elevation, as Android also orders
 * views by elevation. Each entry has a clear left border of the same width as the selected one, so
 * selecting it does not shift its text.
 */
const styles = StyleSheet.create({
  scene: {
    ...StyleSheet.absoluteFill,
    zIndex: 5,
    elevation: 500,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: colors.WHITE,
  },
  columns: { flex: 1, flexDirection: 'row' },
  menu: { flexGrow: 0, flexShrink: 0, width: '33.3%', backgroundColor: colors.CARD_BG },
  options: { flex: 1 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: 8,
    borderLeftWidth: 4,
    borderLeftColor: colors.CLEAR,
  },
  selected: { borderLeftColor: colors.APP_GREEN, backgroundColor: colors.WHITE },
  title: { ...fonts.IBMPlexSansMedium(14), color: colors.TEAL_BLUE },
  selectedTitle: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  count: { ...fonts.IBMPlexSansSemiBold(13), color: colors.APP_GREEN },
  footer: { paddingHorizontal: 20, paddingTop: 16, borderTopWidth: 1, borderTopColor: colors.SEPARATOR_LINE },
});
