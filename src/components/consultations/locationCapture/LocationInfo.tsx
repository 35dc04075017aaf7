import { StyleSheet, View } from 'react-native';
import { LocationOn } from '@/components/ui/icons/LocationOn';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { PlaceSearch } from './PlaceSearch';
import type { LocationCapture } from './useLocationCapture';

/** The patient's location as the doctor sees it, with a button to change it. */
export function LocationInfo({ capture }: { capture: LocationCapture }) {
  const { location } = capture;
  const action = location ? common.changeLocation : common.addLocation;
  const place = location && `${location.city ?? ''}${location.pincode ? ` , ${location.pincode}` : ' '}`;
  return (
    <View style={styles.card}>
      <Text {...generateTestID('locationInfo')} style={styles.band}>
        {common.locationInfo}
      </Text>
      <Text {...generateTestID('currentLocation')} role="heading" aria-level={2} style={styles.title}>
        Your current location
      </Text>
      <View style={styles.row}>
        <LocationOn />
        <Text {...generateTestID('location')} style={styles.place}>
          {place}
        </Text>
        <TextButton title={action} testID="changeLocation" onPress={capture.openSearch} />
      </View>
      {capture.isSearching && <PlaceSearch onClose={capture.closeSearch} onChoose={capture.choose} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.frame, overflow: 'hidden' },
  band: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 17,
    padding: 12,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.APP_OFF_BACKGROUND,
  },
  title: {
    ...fonts.IBMPlexSansSemiBold(14),
    ...viewStyles.lightSeparatorStyle,
    lineHeight: 20,
    marginHorizontal: 12,
    paddingVertical: 10,
    color: colors.SHERPA_BLUE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 12 },
  place: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
});
