import { Image, StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { addressSelection } from '@/config/strings/location';
import { generateTestID } from '@/helpers/testId';
import { hasMap, Map } from '@/platform/map';
import type { Region } from '@/platform/map/region';

type PinnedMapProps = {
  region: Region;
  hasNoMap: boolean;
  onMoved: (region: Region) => void;
  onPressLocate: () => void;
  /** Without it the map takes the room that the rest of the page leaves. */
  height?: number;
};

const { MARKER_TEXT, USE_CURRENT_LOCATION_TEXT } = addressSelection;

/** A map that moves under a pin. Without a place to show there is only the way to the device's own. */
export function PinnedMap({ region, hasNoMap, onMoved, onPressLocate, height }: PinnedMapProps) {
  return (
    <View style={[styles.area, height ? { height } : styles.rest]}>
      {!hasNoMap && hasMap() && (
        <>
          <Map region={region} onMoved={onMoved} />
          <View pointerEvents="none" style={styles.middle}>
            <View style={styles.marker}>
              <Text style={styles.label}>{MARKER_TEXT}</Text>
              <Image source={require('@/images/address/map_pin.webp')} style={styles.pin} />
            </View>
          </View>
        </>
      )}
      <Touchable
        {...generateTestID('button-location')}
        accessibilityLabel={USE_CURRENT_LOCATION_TEXT}
        onPress={onPressLocate}
        style={styles.locate}
      >
        <Image source={require('@/images/address/current_location.webp')} style={styles.gps} />
      </Touchable>
    </View>
  );
}

const PIN_HEIGHT = 52;
/** How much of the picture lies below the tip of the pin. */
const BELOW_TIP = 4;

const styles = StyleSheet.create({
  area: { backgroundColor: colors.LIGHT_GRAY },
  rest: { flex: 1, minHeight: 240 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  // Stands on the middle of the map with the tip of the pin.
  marker: { position: 'absolute', bottom: '50%', marginBottom: -BELOW_TIP, alignItems: 'center' },
  label: {
    ...fonts.IBMPlexSansSemiBold(11),
    lineHeight: 16,
    marginBottom: 6,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 6,
    overflow: 'hidden',
    color: colors.WHITE,
    backgroundColor: colors.SHERPA_BLUE,
  },
  pin: { width: 40, height: PIN_HEIGHT },
  locate: {
    ...viewStyles.cardViewStyle,
    position: 'absolute',
    right: 20,
    bottom: 20,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
  },
  gps: { width: 24, height: 24 },
});
