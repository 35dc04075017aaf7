/*
 * Reads the delivery place from context and draws one of two buttons. Without a place it is an
 * icon whose press first checks the connection; with one it is the shortened name, whose press
 * calls the parent at once. Choosing the place is left to the parent, and the new one comes back
 * through the context.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { failures } from '@/config/strings/failures';
import { getNetStatus } from '@/helpers/netStatus';
import { CommonBugFender } from '@/platform/logging';
import { generateTestID } from '@/helpers/testId';
import { DeliveryPlaceContext } from '@/providers/kitContexts';
import { LocationOff } from './icons/LocationOff';
import { LocationOn } from './icons/LocationOn';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';
import { useUIElements } from './UIElementsContext';

const LONGEST_NAME = 15;

/** Where deliveries go; a press asks for another place. */
export function LocationSearchHeader({ onLocationProcess }: { onLocationProcess: () => void }) {
  const place = use(DeliveryPlaceContext);
  const { showVelAlert } = useUIElements();

  // Offline, the user gets an alert and the parent is not called. A failed check is only logged,
  // and since the error ends here, the press handler can drop the promise without an unhandled
  // rejection.
  const askWhenOnline = async () => {
    try {
      if (await getNetStatus()) onLocationProcess();
      else showVelAlert({ title: 'Oops!', description: failures.noInternet });
    } catch (error) {
      void CommonBugFender('LocationSearchView_getNetStatus', error);
    }
  };

  if (!place) {
    return (
      <Touchable
        {...generateTestID('button-locationSearchHeader')}
        accessibilityLabel="Choose a delivery location"
        onPress={() => void askWhenOnline()}
      >
        <LocationOff />
      </Touchable>
    );
  }
  // A place without a name still counts as chosen: it shows the pin alone and keeps the second
  // button.
  const name = place.displayName ?? '';
  // Exactly 15 characters are shown whole. "Jubilee Hills Extension" has 23 and becomes "JUBILEE
  // HILLS E...", while screen readers get the full name.
  const shown = name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name;
  return (
    <Touchable
      {...generateTestID('button-locationDetails')}
      accessibilityLabel={`Delivery location ${name}`}
      onPress={onLocationProcess}
      style={styles.place}
    >
      <Text numberOfLines={1} style={styles.name}>
        {shown.toUpperCase()}
      </Text>
      <LocationOn />
    </Touchable>
  );
}

/**
 * Both the button and the name may shrink, so in a narrow header the name is cut further and the
 * icon keeps its room.
 */
const styles = StyleSheet.create({
  place: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 },
  name: { flexShrink: 1, ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
});
