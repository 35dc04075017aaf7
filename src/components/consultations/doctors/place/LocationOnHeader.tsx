/*
 * Shows the place in which doctors are looked for and lets a press change it. The name comes from
 * the shared app data, so the title and the spoken label follow a new place without being told.
 * LocationTitle can also stand alone, without the press, as in the header of the picker.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import type { LocationDetails } from '@/helpers/address';
import { generateTestID } from '@/helpers/testId';
import { usePlacePicker } from './usePlaceFirst';

type LocationOnHeaderProps = {
  isOnlineConsultMode: boolean;
  goBack?: boolean;
  /** Called before the picker opens. */
  postSelectLocation?: () => void;
  onLocationChange?: (place: LocationDetails) => void;
  postEventClickSelectLocation?: (name: string) => void;
};

/** The place in which the user looks for doctors; a press asks for another one. */
export function LocationOnHeader(props: LocationOnHeaderProps) {
  const pick = usePlacePicker(props.isOnlineConsultMode);
  const press = () => {
    props.postSelectLocation?.();
    pick({
      goBack: props.goBack,
      // The caller may leave out onLocationChange; the chosen place is then simply not reported
      // here.
      goBackCallback: (place) => props.onLocationChange?.(place),
      postEventClickSelectLocation: props.postEventClickSelectLocation,
    });
  };
  // The label calls a hook while rendering, so it must not be moved into a condition or a handler.
  return (
    <Touchable
      {...generateTestID('button-locationOnHeader')}
      accessibilityLabel={`${usePlaceName(props.isOnlineConsultMode)}, change the location`}
      onPress={press}
      style={styles.chip}
    >
      <LocationTitle isOnlineConsultMode={props.isOnlineConsultMode} />
    </Touchable>
  );
}

function usePlaceName(isOnlineConsultMode?: boolean) {
  const { locationDetails: place } = useAppCommonData();
  // Without a mode the user is asked to select a location, as for visits in person.
  const nowhere = isOnlineConsultMode ? 'ALL CITIES' : 'SELECT LOCATION';
  // Empty strings are passed over as well: an empty displayName with the city 'Chennai' gives
  // 'CHENNAI'.
  return (place?.displayName || place?.city || place?.state || nowhere).toUpperCase();
}

export function LocationTitle({ isOnlineConsultMode }: { isOnlineConsultMode?: boolean }) {
  // The name gets at most half the window, 200 of 400 points for instance, and is cut to one line
  // beyond that.
  const { width } = useWindowDimensions();
  const name = usePlaceName(isOnlineConsultMode);
  return (
    <View style={styles.row}>
      <LocationIcon resizeMode="contain" style={styles.icon} />
      <Text numberOfLines={1} style={[styles.name, { maxWidth: width / 2 }]}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // On narrow phones the icons beside it leave less than half the screen.
  chip: { maxWidth: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  icon: { width: 18, height: 18 },
  name: { ...fonts.IBMPlexSansSemiBold(13), flexShrink: 1, letterSpacing: 0.5, color: colors.SHERPA_BLUE },
});
