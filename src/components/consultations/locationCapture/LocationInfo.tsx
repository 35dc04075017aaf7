/*
 * Connects the state of `useLocationCapture` with the views and keeps none itself. The button
 * calls `openSearch`, which sets `isSearching` and so mounts `PlaceSearch`. Closing the search or
 * choosing a place there calls back into the same hook, which clears the flag and unmounts it, so
 * each search starts with an empty field.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { CurrentLocation } from './CurrentLocation';
import { PlaceSearch } from './PlaceSearch';
import type { LocationCapture } from './useLocationCapture';

/** The patient's location, with a button to change it. */
export const LocationInfo = ({ capture }: { capture: LocationCapture }) => (
  <View style={styles.card}>
    <Text {...generateTestID('locationInfo')} style={styles.band}>
      {common.locationInfo}
    </Text>
    <CurrentLocation location={capture.location}>
      <TextButton
        title={capture.location ? common.changeLocation : common.addLocation}
        testID="changeLocation"
        onPress={capture.openSearch}
      />
    </CurrentLocation>
    {capture.isSearching && <PlaceSearch onClose={capture.closeSearch} onChoose={capture.choose} />}
  </View>
);

/**
 * `overflow: 'hidden'` clips the band's background to the outline that `viewStyles.frame` gives
 * the card.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.frame, overflow: 'hidden' },
  band: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 17,
    padding: 12,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.APP_OFF_BACKGROUND,
  },
});
