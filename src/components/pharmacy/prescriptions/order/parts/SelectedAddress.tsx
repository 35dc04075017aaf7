/*
 * Shows the delivery address of the cart in a card, with the name on the bill, the full address
 * and the mobile number. The address comes from a hook and not from the props, so the card follows
 * the cart by itself. Correcting the name is left to the nested component, and choosing another
 * address to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { formatSelectedAddress } from '@/helpers/address';
import { useCartAddress } from '../../../cart/shared/useCartAddress';
import { SelectedAddressUserNameWithEdit } from './SelectedAddressUserNameWithEdit';

/**
 * The two are independent: the link appears by the flag alone, and a handler without the flag has
 * no effect.
 */
type SelectedAddressProps = { showChangeAddress?: boolean; onPressChange?: () => void };

/** Where an order by prescription goes, and in whose name it is billed. */
export function SelectedAddress({ showChangeAddress, onPressChange }: SelectedAddressProps) {
  // May be missing. The card then keeps its header, leaves out the name row and shows the address
  // and number blank. The name row is keyed by the address id, so another address mounts it anew
  // and a half-typed name is not carried over.
  const address = useCartAddress();
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <LocationIcon />
        <View style={styles.titles}>
          <Text role="heading" aria-level={2} style={styles.title}>
            Delivery Address
          </Text>
          <Text style={styles.subtitle}>We will deliver your order to this address</Text>
        </View>
        {showChangeAddress && (
          <TextButton
            title={pharmacyStrings.change}
            testID="changeAddress"
            accessibilityLabel="CHANGE the delivery address"
            onPress={onPressChange}
          />
        )}
      </View>
      {address && <SelectedAddressUserNameWithEdit key={address.id} address={address} />}
      <Text style={styles.text}>{address ? formatSelectedAddress(address) : ''}</Text>
      <Text style={styles.text}>
        Mobile - <Text style={styles.number}>{address?.mobileNumber}</Text>
      </Text>
    </View>
  );
}

/**
 * The number sets only its font, as a nested Text takes its colour and line height from the Text
 * around it.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 6, padding: 16 },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10, marginBottom: 6 },
  titles: { flex: 1, minWidth: 100 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: pharmaColors.defaultText },
  subtitle: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: pharmaColors.defaultText },
  number: fonts.IBMPlexSansMedium(13),
});
