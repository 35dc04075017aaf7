/*
 * Shows a titled group of cities as chips, with a dash where there are none. A press marks the
 * chip at once and then waits for onChoose, whose answer decides whether the mark stays. The
 * selection is local, so two groups on one screen don't affect each other's marks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { City } from './useCities';

/** `onChoose` resolves with whether the city was accepted. */
type CityChipsProps = { title: string; cities: City[]; onChoose: (city: City) => Promise<boolean> };

export function CityChips({ title, cities, onChoose }: CityChipsProps) {
  const [selected, setSelected] = useState<City>();

  async function choose(city: City) {
    setSelected(city);
    // A refused city loses its mark, so that the chip doesn't look chosen while the place is
    // unchanged.
    if (!(await onChoose(city))) setSelected(undefined);
  }

  return (
    <View style={styles.section}>
      <SectionName leftText={title} isInside style={styles.title} />
      <View style={styles.chips}>
        {cities.length === 0 && <Text style={styles.text}>-</Text>}
        {cities.map((city) => {
          // Compares the objects themselves, not their names: an equal city in a newly built list
          // would not be marked. Towns of the same name are told apart in the key by their
          // pincode.
          const isSelected = city === selected;
          return (
            <Button
              key={`${city.city} ${city.pincode}`}
              title={city.city ?? ''}
              onPress={() => void choose(city)}
              style={[styles.chip, isSelected && styles.selected]}
              titleTextStyle={[styles.text, isSelected && styles.selectedText]}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 20 },
  title: { marginBottom: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    width: 'auto',
    height: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.LIGHT_BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  selected: { borderColor: colors.SEARCH_UNDERLINE_COLOR, backgroundColor: colors.SEARCH_UNDERLINE_COLOR },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  selectedText: { color: colors.WHITE },
});
