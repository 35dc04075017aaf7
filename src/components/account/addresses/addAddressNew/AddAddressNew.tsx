/*
 * Shows a map under a fixed pin, the address found there, and buttons to search for another place
 * or confirm this one. State and actions come from `useAddAddressNew`, which receives the
 * parameters of the route; a move of the map goes to it through `onMoved`, and the new `pin` comes
 * back to be drawn. `pin.isNotFound` rules the lower panel: it swaps the text, turns the change
 * button into a search and blocks confirming.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { AddAddressParams } from '@/components/shared/addresses/map/model';
import { PinnedMap } from '@/components/shared/addresses/map/PinnedMap';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { addressSelection } from '@/config/strings/location';
import { isAndroid } from '@/platform/logging';
import { useAddAddressNew } from './useAddAddressNew';

/** The map leaves room for what stands below it. */
function mapHeight(screenHeight: number) {
  // The limits are tried from the tallest down and are exclusive: a height of 800 gives about 516,
  // while exactly 750 falls to the next line and gives about 493.
  if (screenHeight > 750) return screenHeight / 1.55;
  if (screenHeight > 700) return screenHeight / 1.52;
  // Android gets a slightly lower map here: at a height of 700 it is about 412 instead of 432.
  if (screenHeight > 650) return screenHeight / (isAndroid() ? 1.7 : 1.62);
  return screenHeight / 1.8;
}

/** Finds the place of a new or changed address: the user moves the map until it lies under the pin. */
export function AddAddressNew() {
  // The screen may be opened without parameters; the empty object lets the hook and the heading
  // read from it all the same.
  const { params = {} } = useRoute<RouteProp<{ AddAddressNew: AddAddressParams | undefined }>>();
  // `pin` holds what is shown, `picker` keeps the actions that the map and the buttons call.
  const { pin, ...picker } = useAddAddressNew(params);
  const { height } = useWindowDimensions();
  const heading =
    params.source === 'Diagnostics Cart'
      ? addressSelection.HELP_US_LOCATE_TEXT_DIAG
      : addressSelection.HELP_US_LOCATE_TEXT;
  // The message takes precedence over `pin.text`, whatever that still holds.
  const text = pin.isNotFound ? 'Location not found' : pin.text;

  // Everything scrolls together, because a low window cannot hold it: at a height of 600 the map
  // takes about 333 and the panel at least 300, with the header still to come.
  return (
    <View style={viewStyles.container}>
      <ScrollView bounces={false}>
        <Header leftIcon="backArrow" onPressLeftIcon={picker.goBack} title="SET LOCATION" />
        <PinnedMap
          region={pin.region}
          hasNoMap={pin.hasNoMap}
          onMoved={picker.moved}
          onPressLocate={picker.locate}
          height={mapHeight(height)}
        />
        <View style={styles.panel}>
          <View style={styles.row}>
            <LocationIcon />
            <Text role="heading" aria-level={2} style={styles.heading}>
              {heading}
            </Text>
          </View>
          <View style={[styles.row, styles.place]}>
            <Text role="status" numberOfLines={3} style={[styles.text, !pin.isNotFound && styles.address]}>
              {text}
            </Text>
            <Button
              title={pin.isNotFound ? 'SEARCH LOCATION' : 'CHANGE'}
              onPress={picker.search}
              style={pin.isNotFound ? styles.search : styles.change}
            />
          </View>
          <Button
            title={addressSelection.CONFIRM_LOCATION_AND_PROCEED}
            disabled={pin.isNotFound}
            onPress={picker.confirm}
          />
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * In the row of the place only one side stretches: a found address takes the free width beside a
 * narrow button, while after a failed lookup the search button takes it. The row's minimum of 66
 * holds three lines of 21 each, so at the usual text size a longer address does not push down the
 * button below.
 */
const styles = StyleSheet.create({
  panel: { minHeight: 300, padding: 20, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  heading: { ...fonts.IBMPlexSansSemiBold(15), flex: 1, color: colors.SHERPA_BLUE },
  place: { gap: 16, minHeight: 66, marginVertical: 12 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 21, color: colors.SHERPA_BLUE },
  address: { flex: 1 },
  search: { flex: 1, width: 'auto' },
  change: { width: 'auto', paddingHorizontal: 12 },
});
