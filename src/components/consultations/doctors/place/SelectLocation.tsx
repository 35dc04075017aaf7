/*
 * Lets the user set the place for the doctor search: by typing, by the current position, or by a
 * past or popular city. Two hooks share the work: usePlaceSearch holds the text and the places
 * found for it, and useSelectLocation carries out each choice, says whether it is busy and closes
 * the screen. The component joins them by handing the id of a pressed result from the search to
 * the picker.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { CrossGray } from '@/components/ui/icons/CrossGray';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { SearchIcon } from '@/components/ui/icons/SearchIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { CityChips } from './CityChips';
import { LocationTitle } from './LocationOnHeader';
import type { SelectLocationParams } from './model';
import { usePlaceSearch } from './usePlaceSearch';
import { useSelectLocation } from './useSelectLocation';

/** Where the user looks for doctors. */
export function SelectLocation() {
  // The screen may be opened without params, and the hook and the title below still need an object
  // to read from.
  const { params = {} } = useRoute<RouteProp<{ SelectLocation: SelectLocationParams | undefined }>>();
  const picker = useSelectLocation(params);
  // The search knows nothing of the picker, so typing or clearing changes the results but not the
  // chosen place.
  const search = usePlaceSearch();

  // Results take the place of both city groups as soon as there is one. With none, whether nothing
  // was typed or nothing matched, the cities show again. Both groups use the same chooseCity,
  // whose answer tells a chip whether to keep its mark. The title gets the consultation mode,
  // because without a place it reads 'ALL CITIES' online and 'SELECT LOCATION' otherwise.
  return (
    <View style={viewStyles.newContainer}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={picker.close}
        titleComponent={<LocationTitle isOnlineConsultMode={params.isOnlineConsultMode} />}
      />
      <View style={styles.fill}>
        <ScrollView contentContainerStyle={styles.page}>
          <Text role="heading" aria-level={1} style={styles.question}>
            Looking for doctors in
          </Text>
          <View style={styles.field}>
            <SearchIcon resizeMode="contain" style={styles.icon} />
            <TextInput
              {...generateTestID('input-searchLocation')}
              accessibilityLabel="Search location"
              placeholder="Search location"
              placeholderTextColor={colors.searchAreaPlaceholderTextColor}
              value={search.text}
              onChangeText={search.type}
              autoCorrect={false}
              style={styles.input}
            />
            {search.canClear && (
              <Touchable
                {...generateTestID('button-clearSearch')}
                accessibilityLabel="Clear"
                onPress={search.clear}
              >
                <CrossGray style={styles.icon} />
              </Touchable>
            )}
          </View>
          <Button
            title="USE CURRENT LOCATION"
            leftIcon={<LocationIcon resizeMode="contain" style={styles.icon} />}
            onPress={picker.chooseCurrentPosition}
            style={styles.current}
          />
          {search.found.length > 0 ? (
            search.found.map(({ name, placeId }) => (
              <Touchable
                key={placeId}
                {...generateTestID(`button-${name}`)}
                onPress={() => picker.chooseFound(placeId)}
                style={styles.result}
              >
                <Text style={styles.resultText}>{name}</Text>
              </Touchable>
            ))
          ) : (
            <>
              <CityChips title="Past Locations" cities={picker.pastLocations} onChoose={picker.chooseCity} />
              <CityChips title="Popular cities" cities={picker.popularCities} onChoose={picker.chooseCity} />
            </>
          )}
        </ScrollView>
        <Spinner visible={picker.isBusy} />
      </View>
    </View>
  );
}

/**
 * In the field, minWidth 0 lets the input shrink beside the icons, so that a long text can't push
 * the clear button out of the row. The outline has no width, as the line under the field already
 * marks it. Results have a least height rather than a fixed one, which leaves room for a name that
 * wraps.
 */
const styles = StyleSheet.create({
  // The area below the header: the spinner covers only this, so that the user can still go back.
  fill: { flex: 1 },
  page: { padding: 20 },
  question: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 8,
    borderBottomWidth: 2,
    borderBottomColor: colors.SEARCH_UNDERLINE_COLOR,
  },
  icon: { width: 18, height: 18 },
  input: {
    ...fonts.IBMPlexSansMedium(16),
    flex: 1,
    minWidth: 0,
    height: 44,
    padding: 0,
    color: colors.SHERPA_BLUE,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  current: { gap: 8, marginTop: 20 },
  result: {
    minHeight: 48,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.SEPARATOR_LINE,
  },
  resultText: { ...fonts.IBMPlexSansMedium(15), color: colors.SHERPA_BLUE },
});
