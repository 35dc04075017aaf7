/*
 * Draws the search screen: a text field, a button for the position of the device, the suggestions
 * or one message, and a spinner. State and actions come from `useLocationSearch`, so the component
 * only decides what to show. Typing leads to suggestions, a tap on one looks the place up, and the
 * hook then closes the screen and passes the place to `goBackCallback`. The route name decides
 * whether a chosen suggestion is reported and whether the search icon stays while the field has
 * the focus.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Header } from '@/components/ui/Header';
import { SearchIcon } from '@/components/ui/icons/SearchIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Spinner } from '@/components/ui/Spinner';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { failures } from '@/config/strings/failures';
import { addressSelection } from '@/config/strings/location';
import type { LocationDetails } from '@/helpers/address';
import { generateTestID } from '@/helpers/testId';
import { SuggestionRow } from './SuggestionRow';
import { useLocationSearch } from './useLocationSearch';

/**
 * The callback may be left out, and so may the params as a whole: a found place then closes the
 * screen and is handed to nobody.
 */
export type LocationSearchParams = { goBackCallback?: (place: LocationDetails) => void };

const { USE_CURRENT_LOCATION_TEXT, USE_GPS_TEXT, NO_RESULTS_FOUND } = addressSelection;
/**
 * Serves as the hint, the spoken label and the end of the test ID, so a new wording also changes
 * what tests have to look for.
 */
const PLACEHOLDER = 'Search street, area';

/**
 * One text for each search status, read only while there are no suggestions. That is why `success`
 * says that nothing was found. An empty text draws no message at all.
 */
const messages = {
  none: '',
  load: '',
  success: NO_RESULTS_FOUND,
  offline: failures.noInternet,
  fail: failures.genericError,
};

/** Finds a place by its name or by the position of the device, and hands it to the screen before. */
export function LocationSearch() {
  const { name, params } = useRoute<RouteProp<Record<string, LocationSearchParams | undefined>>>();
  const isForMedicines = name === AppRoutes.LocationSearchPharmacy;
  // The second argument turns reporting on. On the pharmacy route it is false, and a chosen
  // suggestion sends no event.
  const search = useLocationSearch(params?.goBackCallback, !isForMedicines);
  const message = search.suggestions.length ? '' : messages[search.status];

  // `submitBehavior` keeps the focus when the user presses return; a blur would run
  // `search.leave`, which can clear the text. Suggestions are keyed by their place ID, and the
  // first one gets no separator above it.
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={search.goBack} title="SET DELIVERY LOCATION" />
      <View style={styles.card}>
        <View style={styles.searchRow}>
          {(isForMedicines || !search.isFocused) && <SearchIcon />}
          <TextInput
            {...generateTestID(`textInput-${PLACEHOLDER}`)}
            accessibilityLabel={PLACEHOLDER}
            value={search.text}
            placeholder={PLACEHOLDER}
            placeholderTextColor={colors.placeholderTextColor}
            autoCapitalize="none"
            autoCorrect={false}
            spellCheck={false}
            submitBehavior="submit"
            onChangeText={search.type}
            onFocus={search.focus}
            onBlur={search.leave}
            style={styles.field}
          />
        </View>
        <Touchable
          {...generateTestID('button-currentLocation')}
          accessibilityLabel={`${USE_CURRENT_LOCATION_TEXT}, ${USE_GPS_TEXT}`}
          disabled={search.hasNoPosition}
          onPress={search.locate}
          style={[styles.locate, search.hasNoPosition && styles.unavailable]}
        >
          <Image source={require('@/images/address/current_location.webp')} style={styles.gps} />
          <View>
            <Text style={styles.locateTitle}>{USE_CURRENT_LOCATION_TEXT}</Text>
            <Text style={styles.locateNote}>{USE_GPS_TEXT}</Text>
          </View>
        </Touchable>
        {search.suggestions.length > 0 && (
          <>
            <View style={styles.line} />
            <ScrollView keyboardDismissMode="on-drag" style={styles.list}>
              {search.suggestions.map((suggestion, index) => (
                <View key={suggestion.placeId}>
                  {index > 0 && <Separator />}
                  <SuggestionRow suggestion={suggestion} onPress={() => search.choose(suggestion.placeId)} />
                </View>
              ))}
            </ScrollView>
          </>
        )}
        {message !== '' && (
          <Text role="status" style={styles.message}>
            {message}
          </Text>
        )}
      </View>
      <Spinner visible={search.isBusy} />
    </View>
  );
}

/**
 * Both the card and the list may shrink, so a long list scrolls inside the card instead of pushing
 * it past the bottom of the screen.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flexShrink: 1, margin: 20, padding: 16 },
  searchRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 2,
    borderColor: colors.INPUT_BORDER_SUCCESS,
  },
  field: {
    ...fonts.IBMPlexSansMedium(16),
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingHorizontal: 0,
    color: colors.SHERPA_BLUE,
    // The underline shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  locate: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16 },
  unavailable: { opacity: 0.4 },
  gps: { width: 24, height: 24 },
  locateTitle: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 22, color: colors.SKY_BLUE },
  locateNote: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  line: { height: 1, marginTop: 16, backgroundColor: colors.SEPARATOR_LINE },
  list: { flexShrink: 1 },
  message: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 21,
    marginTop: 20,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
