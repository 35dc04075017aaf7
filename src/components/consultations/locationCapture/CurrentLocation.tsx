/*
 * Shows a heading and below it a row with an icon, the place and whatever the caller passes as
 * children. It keeps no state, so the caller decides which location is shown and how it can be
 * changed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocationOn } from '@/components/ui/icons/LocationOn';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import type { LocationDetails } from '@/helpers/address';
import { generateTestID } from '@/helpers/testId';

type CurrentLocationProps = {
  location?: LocationDetails | null;
  /** Stands behind the place. */
  children?: ReactNode;
};

/** The patient's location as the doctor sees it. */
export function CurrentLocation({ location, children }: CurrentLocationProps) {
  // `Mumbai` with the pincode `400001` reads `Mumbai , 400001`; without a pincode the city is
  // followed by one space. Without a location the value is null or undefined, which renders as an
  // empty text while the row keeps its height.
  const place = location && `${location.city ?? ''}${location.pincode ? ` , ${location.pincode}` : ' '}`;
  return (
    <>
      <Text {...generateTestID('currentLocation')} role="heading" aria-level={2} style={styles.title}>
        Your current location
      </Text>
      <View style={styles.row}>
        <LocationOn />
        <Text {...generateTestID('location')} style={styles.place}>
          {place}
        </Text>
        {children}
      </View>
    </>
  );
}

/**
 * `flex: 1` lets the place take the free width, which pushes the children to the row's end.
 */
const styles = StyleSheet.create({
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
