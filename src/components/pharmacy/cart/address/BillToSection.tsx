/*
 * Shows in whose name the cart is billed and where it goes, with one button whose caption and
 * action depend on what is known. A saved address comes first, then the bare city and zipcode of
 * the cart, then nothing. The name is worked out by billTo from the cart, the address and the
 * patient.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { formatAddress } from '@/helpers/address';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import type { AddressListPopupProps } from '../sections';
import { billTo } from '../shared/billTo';

export function BillToSection({ addresses }: AddressListPopupProps) {
  const patient = useCurrentPatient();
  const cart = useSelector(pharmacyCartSelector);
  const { address, openList, addAndReport } = addresses;
  const { city, zipcode } = cart.cartLocationDetails ?? {};
  // Leaves out a missing part together with its space: a city alone gives just the city, and
  // neither gives an empty string, which the checks below take as no place.
  const place = [city, zipcode].filter(Boolean).join(' ');

  // With an address the button offers a change; with a mere place it offers to add the address, or
  // the details when there is no patient; with neither it asks to select one.
  let caption: string = pharmacyStrings.selectAddress;
  if (address) caption = pharmacyStrings.change;
  else if (place) caption = patient ? pharmacyStrings.addAddress : pharmacyStrings.addDetails;
  // Goes with the captions above: the two that speak of adding open the form, the other two open
  // the list.
  const isAddition = !address && place !== '';

  return (
    <View style={styles.row}>
      <LocationIcon />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {pharmacyStrings.billToText + billTo(cart, address, patient)}
        </Text>
        {address ? (
          <View style={styles.address}>
            <Text numberOfLines={1} style={[styles.place, styles.cut]}>
              {formatAddress(address).replace('\n', ' ')}
            </Text>
            <Text style={styles.place}>{` ${address.zipcode ?? ''}`}</Text>
          </View>
        ) : (
          place !== '' && <Text style={styles.place}>{place}</Text>
        )}
      </View>
      <TextButton title={caption} onPress={isAddition ? addAndReport : openList} />
    </View>
  );
}

/**
 * `cut` comes after `place` in the style list and so lets the address shrink, while the zipcode
 * beside it keeps its full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  texts: { flex: 1, minWidth: 110, gap: 2 },
  name: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: pharmaColors.defaultText },
  address: { flexDirection: 'row' },
  place: { ...fonts.IBMPlexSansRegular(12), flexShrink: 0, lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
  cut: { flexShrink: 1, maxWidth: '80%' },
});
