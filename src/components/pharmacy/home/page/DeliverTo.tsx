/*
 * Reduces three possible sources of an address to one line of text and chooses between two buttons
 * by whether that line is empty. Both buttons call the same onPress, so the user can pick a place
 * in either state. Nothing is fetched here: a change in the store or in the patient renders it
 * anew.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { LocationOff } from '@/components/ui/icons/LocationOff';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { useCartAddress } from '../../cart/shared/useCartAddress';
import { locationLabel, shortName } from './model';

/** Says where medicines go, or that nobody knows; a tap changes it. */
export function DeliverTo({ onPress }: { onPress: () => void }) {
  // A first name over 30 characters is cut to 30 and gets three dots; a missing one becomes an
  // empty string.
  const name = shortName(useCurrentPatient()?.firstName);
  const { cartLocationDetails } = useSelector(pharmacyCartSelector);
  const { addresses } = useSelector(pharmacyHomepageSelector);
  const usual = addresses?.find((address) => address?.defaultAddress);
  // The order is the precedence: the cart's address, then the cart's location, then the default
  // address, and one without a pin code is passed over. City Pune with 411001 gives "Pune 411001";
  // without a city the state takes its place.
  const label = locationLabel(useCartAddress(), cartLocationDetails, usual);

  // Empty when none of the three has a pin code. The button is then a bare icon, so it needs a
  // spoken label.
  if (!label)
    return (
      <Touchable
        {...generateTestID('locationOff')}
        accessibilityLabel="Select delivery location"
        onPress={onPress}
        style={styles.unknown}
      >
        <LocationOff tintColor={colors.WHITE} />
      </Touchable>
    );
  return (
    <Touchable {...generateTestID('button-locationCTA')} onPress={onPress}>
      <Text testID="ETA" numberOfLines={1} style={styles.name}>
        Deliver to {name}
      </Text>
      <View style={styles.row}>
        <Text testID="location" numberOfLines={2} style={styles.place}>
          {label}
        </Text>
        <DropdownGreen tintColor={colors.WHITE} style={styles.arrow} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  unknown: { alignSelf: 'flex-start' },
  name: { ...fonts.IBMPlexSansRegular(12), lineHeight: 16, color: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  place: { ...fonts.IBMPlexSansSemiBold(14), flexShrink: 1, lineHeight: 19, color: colors.WHITE },
  arrow: { width: 16, height: 16 },
});
