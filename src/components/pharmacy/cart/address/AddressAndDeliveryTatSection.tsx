/*
 * Chooses between three looks of the address card: a prompt to add an address, a shimmer, or the
 * billing line with the delivery times. The saved addresses come in as a prop, while the place of
 * the cart comes from the store.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { renderSectionLoadingShimmer } from '@/components/ui/shimmer/pharmacy';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import type { AddressListPopupProps } from '../sections';
import { BillToSection } from './BillToSection';
import { DeliveryTatDetails } from './DeliveryTatDetails';

/** Where the order goes, in whose name it is billed, and when it comes. */
export function AddressAndDeliveryTatSection({ addresses }: AddressListPopupProps) {
  const { cartLocationDetails: place } = useSelector(pharmacyCartSelector);
  // The prompt needs all three to be missing; a city or a zipcode alone is enough to pass on. It
  // is checked before loading, so it also shows while addresses load and nothing is known yet.
  if (!addresses.addresses.length && !place?.city && !place?.zipcode)
    return (
      <View style={[styles.card, styles.prompt]}>
        <LocationIcon />
        <Text style={styles.text}>{pharmacyStrings.addAddressText}</Text>
        <TextButton title="+ADD" onPress={addresses.addAndReport} />
      </View>
    );
  if (addresses.isLoading)
    return <View style={styles.card}>{renderSectionLoadingShimmer({ height: 80, width: '100%' })}</View>;
  // Times depend on the zipcode: a place with just a city gets the billing line without them.
  return (
    <View style={styles.card}>
      <BillToSection addresses={addresses} />
      {!!place?.zipcode && <DeliveryTatDetails screen="cart" />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: colors.WHITE },
  prompt: { flexDirection: 'row', alignItems: 'center' },
  text: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 18, color: pharmaColors.defaultText },
});
