/*
 * Lists the cities in titled sections under a search field and lets several be ticked. Typing
 * narrows the sections through citiesWith, and a tap hands a new set of choices to the parent.
 * Neither the text nor the ticks are kept here, so both outlive a switch to another filter group.
 */
import { SectionList, StyleSheet } from 'react-native';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { citiesWith, toggled, type FilterChoices } from './model';
import type { FilterOptions } from './options';

/**
 * Shared with ChipFilter, so that the parent can drive both kinds of filter with the same three
 * props.
 */
export type FilterProps = {
  options: FilterOptions;
  choices: FilterChoices;
  /**
   * Receives the complete new choices of all groups, not just the change.
   */
  onChange: (choices: FilterChoices) => void;
};

/**
 * The search text is held by the parent, because this component is unmounted while another group
 * is shown.
 */
type CityFilterProps = FilterProps & { text: string; onType: (text: string) => void };

export function CityFilter({ options, choices, onChange, text, onType }: CityFilterProps) {
  const { chosen } = choices.city;
  // The city name is the row key, so it has to be unique within its section. extraData makes the
  // list redraw its rows when a tick changes, as the sections themselves say nothing of ticks.
  // With taps set to 'handled', a city can be ticked while the keyboard is open, without a first
  // tap spent on dismissing it.
  return (
    <>
      <TextInput
        {...generateTestID('textInput-Search')}
        accessibilityLabel="Search cities"
        placeholder="Search"
        placeholderTextColor={colors.searchAreaPlaceholderTextColor}
        value={text}
        onChangeText={onType}
        autoCorrect={false}
        style={styles.search}
      />
      <SectionList
        sections={citiesWith(options, text)}
        keyExtractor={(city) => city}
        extraData={chosen}
        keyboardShouldPersistTaps="handled"
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => <Text style={styles.state}>{section.title}</Text>}
        renderItem={({ item: city }) => (
          <City
            name={city}
            isChosen={chosen.includes(city)}
            onPress={() => onChange(toggled(choices, 'city', city))}
          />
        )}
        contentContainerStyle={styles.list}
      />
    </>
  );
}

/**
 * The whole row is the checkbox for touch and for screen readers; the box icon only mirrors
 * isChosen. A tap reports the press and leaves the new state to the parent.
 */
function City({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) {
  const Box = isChosen ? CheckBoxFilled : CheckBox;
  return (
    <Touchable
      {...generateTestID(`button-city-${name}`)}
      role="checkbox"
      aria-checked={isChosen}
      accessibilityLabel={name}
      onPress={onPress}
      style={styles.city}
    >
      <Box style={styles.box} />
      <Text style={styles.name}>{name}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  search: {
    ...fonts.IBMPlexSansMedium(14),
    minHeight: 44,
    margin: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.SEPARATOR_LINE,
    color: colors.SHERPA_BLUE,
  },
  list: { paddingHorizontal: 12, paddingBottom: 16 },
  state: { ...fonts.IBMPlexSansSemiBold(13), marginTop: 12, color: colors.SKY_BLUE },
  city: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  box: { width: 22, height: 22 },
  name: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, color: colors.SHERPA_BLUE },
});
