/*
 * Offers a search field above a list of cities. The typed text lives here, while the list of hits
 * belongs to the parent, so that it outlasts this menu. Each valid input schedules a search, which
 * hands the parent a function that turns its current hits into the next ones.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { FlatList } from '@/components/ui/FlatList';
import { SearchInput } from '@/components/ui/SearchInput';
import { colors } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';
import { useNewestWins } from '@/helpers/newestWins';
import { isValidSearch } from '@/helpers/validation';
import { ChooserRow } from './ChooserRow';
import { citiesFor } from './cities';

const PAUSE = 300;

type CityMenuProps = {
  cities: readonly string[];
  /** Those that the last search has left. */
  shown: readonly string[];
  /**
   * Takes a function and not a finished list, so that a delayed search starts from the hits of
   * that moment. A state setter fits as it is.
   */
  onSearch: (search: (shown: readonly string[]) => readonly string[]) => void;
  /** A longer list scrolls. */
  maxHeight: ViewStyle['maxHeight'];
  onChoose: (city: string) => void;
};

/** Cities to search among. */
export function CityMenu({ cities, shown, onSearch, maxHeight, onChoose }: CityMenuProps) {
  const [text, setText] = useState('');
  const searches = useNewestWins();

  function search(typed: string) {
    // Text that is refused changes neither the field nor the hits.
    if (!isValidSearch(typed)) return;
    setText(typed);
    const show = () => onSearch((current) => citiesFor(typed, cities, current));
    // There is nothing to fetch, so the work is empty and the filtering waits in onAnswer.
    searches.run(async () => undefined, { onAnswer: show }, PAUSE);
  }

  return (
    <View style={[styles.menu, { maxHeight }]}>
      <SearchInput
        placeholder={vaccineBooking.search_city}
        value={text}
        onChangeText={search}
        onBlur={() => setText('')}
        _rightIconStyle={styles.icon}
      />
      <FlatList
        role="menu"
        aria-label={vaccineBooking.search_city}
        data={shown}
        keyExtractor={(city) => city}
        renderItem={({ item }) => <ChooserRow text={item} onPress={() => onChoose(item)} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ menu: { padding: 12 }, icon: { tintColor: colors.SHERPA_BLUE } });
