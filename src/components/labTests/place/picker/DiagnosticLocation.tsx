/*
 * Lets the user pick a collection place in three ways: a saved address, a place found by its name,
 * or the device's own position. usePlaceSearch and usePosition hold the changing state, and this
 * screen turns it into a list, a message, a banner and a spinner. Each way ends in a callback from
 * the props. Saved addresses and the search share the scroll area, and focusing the field hides
 * the former.
 */
import { StyleSheet, View } from 'react-native';
import { AddressCard } from '@/components/shared/addresses/chooser/AddressCard';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { SuggestionRow } from '@/components/shared/addresses/search/SuggestionRow';
import { Header } from '@/components/ui/Header';
import { SectionName } from '@/components/ui/SectionName';
import { GpsIcon } from '@/components/ui/icons/GpsIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { SearchInput } from '@/components/ui/SearchInput';
import { Separator } from '@/components/ui/Separator';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { failures } from '@/config/strings/failures';
import { diagnostics, diagnosticsLocation as texts } from '@/config/strings/labTests';
import { addressSelection } from '@/config/strings/location';
import type { LocationDetails } from '@/helpers/address';
import { offerSettings } from '@/helpers/location';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { PermissionBanner } from './PermissionBanner';
import { addressesToChoose } from './savedAddresses';
import { usePlaceSearch } from './usePlaceSearch';
import { usePosition } from './usePosition';

/**
 * The result travels by a different callback for each way: a saved address by
 * onPressSelectAddress, a searched place by onPressSearchLocation, and the device's position by
 * goBack.
 */
type DiagnosticLocationProps = {
  addressList: readonly SavedAddress[];
  /** The id of the address in use; empty for none. */
  selectedAddressId: string;
  onPressSelectAddress: (address: SavedAddress) => void;
  onPressSearchLocation: (place: LocationDetails) => void;
  /** Called with the chosen place, or without one if the user has changed nothing. */
  goBack: (place?: LocationDetails) => void;
};

/**
 * Keyed by the status of the search. An empty text means that no message is drawn, so typing and
 * loading show none.
 */
const messages = {
  none: '',
  load: '',
  success: texts.noResults,
  offline: failures.noInternet,
  fail: failures.genericError,
};

/** Lets the user say where samples are collected. It keeps nothing: who shows it takes the choice. */
export function DiagnosticLocation(props: DiagnosticLocationProps) {
  const search = usePlaceSearch(props.onPressSearchLocation);
  const position = usePosition(props.goBack);
  // While the obstacle is 'denied' or 'restricted', the row for the current location is hidden and
  // the banner's button takes over. With 'notFound' the row stays, since that banner has no button
  // and the row is the way to try again.
  const { obstacle } = position;
  const hasSuggestions = search.suggestions.length > 0;
  // The text for 'success' says that nothing was found, so it is dropped once there are
  // suggestions. A failure is told even then: after a failed lookup of a tapped place, the error
  // stands above the suggestions that are still there.
  const message = hasSuggestions && search.status === 'success' ? '' : messages[search.status];

  // Used by the row and, after 'denied', by the banner. Dropping the focus first brings the saved
  // addresses back, while the typed text and its suggestions stay, because blur does not clear
  // them as leave does.
  function locate() {
    search.blur();
    position.locate();
  }

  // The back arrow calls goBack through a wrapper without arguments, so nothing that Header might
  // pass can be taken for a chosen place. For 'restricted' the banner's button hands
  // forgetObstacle to offerSettings, which makes it possible to bring the row back. One spinner
  // serves the loading of suggestions, the lookup of a tapped place and the wait for the position.
  return (
    <View style={styles.page}>
      <Header
        leftIcon="backArrow"
        title="SAMPLE COLLECTION LOCATION"
        onPressLeftIcon={() => props.goBack()}
      />
      <View style={styles.search}>
        <SearchInput
          placeholder={diagnostics.diagnosticSearchLocation}
          value={search.query}
          onChangeText={search.type}
          onFocus={search.focus}
          onBlur={search.leave}
          _isSearchFocused={search.isFocused}
          _rigthIconView={<View style={styles.noIcon} />}
          _rightIconStyle={styles.searchIcon}
          style={[styles.field, search.isFocused && styles.focused]}
        />
      </View>
      {(!obstacle || obstacle === 'notFound') && (
        <Touchable {...generateTestID('button-currentLocation')} onPress={locate} style={styles.locate}>
          <GpsIcon />
          <Text {...generateTestID('useCurrentLocationText')} style={styles.link}>
            {nameFormater(addressSelection.USE_CURRENT_LOCATION_TEXT, 'title')}
          </Text>
        </Touchable>
      )}
      {obstacle && (
        <PermissionBanner
          obstacle={obstacle}
          onPress={() => (obstacle === 'denied' ? locate() : offerSettings(position.forgetObstacle))}
        />
      )}
      <View style={styles.band} />
      <ScrollView keyboardDismissMode="on-drag" contentContainerStyle={styles.list}>
        {!search.isFocused && <SavedAddresses {...props} />}
        {message !== '' && (
          <Text role="status" style={styles.message}>
            {message}
          </Text>
        )}
        {search.suggestions.map((suggestion, index) => (
          <View key={suggestion.placeId}>
            {index > 0 && <Separator />}
            <SuggestionRow
              suggestion={suggestion}
              secondLineID="address2"
              onPress={() => search.choose(suggestion.placeId)}
            />
          </View>
        ))}
      </ScrollView>
      <Spinner visible={search.isBusy || position.isLocating} />
    </View>
  );
}

/**
 * Receives all the props of the screen but reads three of them. The cards come in the order of
 * addressesToChoose, which also leaves out addresses without a valid point. The heading is drawn
 * even if no address remains.
 */
const SavedAddresses = ({
  addressList,
  selectedAddressId,
  onPressSelectAddress,
}: DiagnosticLocationProps) => (
  <>
    <SectionName leftText={texts.savedAddressText.toUpperCase()} isInside style={styles.heading} />
    <View style={styles.grid}>
      {addressesToChoose(addressList).map((address) => (
        <AddressCard
          key={address.id}
          item={address}
          source="Diagnostics"
          selectedCartAddress={selectedAddressId}
          onPressSelectAddress={onPressSelectAddress}
          style={styles.card}
        />
      ))}
    </View>
  </>
);

/**
 * Two cards of 48.5% fill 97% of a row, and space-between turns the other 3% into the gap. A third
 * card would need 145.5%, so it wraps to the next row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.WHITE },
  search: { paddingTop: 16, paddingHorizontal: 20 },
  field: {
    ...fonts.IBMPlexSansMedium(15),
    borderBottomWidth: 1,
    borderColor: colors.SEARCH_UNDERLINE_COLOR,
    textAlign: 'left',
  },
  focused: { borderBottomWidth: 2 },
  noIcon: { width: 20 },
  searchIcon: { tintColor: colors.SHERPA_BLUE },
  locate: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 20, marginBottom: 16 },
  link: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SKY_BLUE },
  band: { height: 8, marginTop: 12, backgroundColor: colors.CARD_BG },
  list: { padding: 20 },
  message: { ...fonts.IBMPlexSansMedium(14), lineHeight: 21, textAlign: 'center', color: colors.SHERPA_BLUE },
  heading: { marginBottom: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  card: { width: '48.5%' },
});
