/*
 * Shows the delivery address of the cart with its billing name, mobile number and a button for
 * changing it. The address is read from the cart, while opening the list and the state of name
 * editing belong to the parent. The editing props are passed through untouched to the name block.
 */
import { StyleSheet, View } from 'react-native';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { formatSelectedAddress } from '@/helpers/address';
import { ifKnown } from '@/helpers/text';
import { useCartAddress } from '../shared/useCartAddress';
import { SelectedAddressUserNameWithEdit } from './SelectedAddressUserNameWithEdit';

type SelectedAddressProps = {
  onPressChangeAddress: () => void;
  /** The user is changing the name on the bill. */
  editName: boolean;
  /**
   * Lifted out of this block because the bottom bar of the page depends on the same state.
   */
  setEditName: (isEditing: boolean) => void;
};

/** Where the order goes, and to whom. */
export function SelectedAddress({ onPressChangeAddress, ...naming }: SelectedAddressProps) {
  // There may be no address yet. The name block is then absent and the address text is empty, but
  // the change button stays, so one can still be picked.
  const address = useCartAddress();
  // The name block is keyed by the address id: another address mounts a new one, and a half-typed
  // name or an open menu does not carry over.
  return (
    <View>
      <SectionHeader leftText={pharmacyStrings.deliveryDetails} style={styles.header} />
      <View style={styles.row}>
        <LocationIcon />
        <View style={styles.details}>
          {address && <SelectedAddressUserNameWithEdit key={address.id} address={address} {...naming} />}
          <Text style={styles.text}>{address ? formatSelectedAddress(address) : ''}</Text>
          <Text style={styles.text}>{ifKnown`Mobile - ${address?.mobileNumber}`}</Text>
          <TextButton
            title={pharmacyStrings.changeAddress}
            testID="changeAddress"
            onPress={onPressChangeAddress}
            style={styles.change}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginHorizontal: 16 },
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 12 },
  details: { flex: 1, gap: 4 },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: pharmaColors.defaultText },
  change: { alignSelf: 'flex-start', marginTop: 4 },
});
