/*
 * Shows one saved address as a radio button, with links to edit and delete it and, when asked for,
 * the question before deleting. It holds no state: which address is selected, belongs to the cart
 * or has its bubble open is decided by the list. Each press goes back to the list through a
 * callback, and the new look arrives as changed props.
 */
import { StyleSheet, View } from 'react-native';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { HomeAddressIcon } from '@/components/ui/icons/HomeAddressIcon';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { OfficeAddressIcon } from '@/components/ui/icons/OfficeAddressIcon';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { formatAddressBookAddress } from '@/helpers/address';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { AddressDeleteConfirmationPopup } from './AddressDeleteConfirmationPopup';

type AddressListItemProps = {
  address: SavedAddress;
  /**
   * May differ from `isOfCart` for a while: a tapped address is marked before the cart has moved
   * there.
   */
  isSelected: boolean;
  /** The cart goes to this address, so it cannot be deleted. */
  isOfCart: boolean;
  /**
   * The list keeps a single id for this, so opening one bubble closes another.
   */
  isBubbleOpen: boolean;
  onChoose: () => void;
  onEdit: () => void;
  /** Opens the question whether to delete the address. */
  onDelete: () => void;
  /**
   * The answer NO. The bubble stays until the list resets `isBubbleOpen`.
   */
  onKeep: () => void;
  /**
   * The answer YES. Closing the bubble is left to this callback too.
   */
  onRemove: () => void;
};

/**
 * The keys must match the address type exactly, capitals included. The `undefined` in the type
 * makes the lookup admit a miss, which then falls back to LocationIcon.
 */
const icons: Record<string, typeof LocationIcon | undefined> = {
  HOME: HomeAddressIcon,
  OFFICE: OfficeAddressIcon,
};

export function AddressListItem(props: AddressListItemProps) {
  const { address, isSelected, isOfCart } = props;
  const Icon = icons[address.addressType ?? ''] ?? LocationIcon;
  const Mark = isSelected ? RadioButtonIcon : RadioButtonUnselectedIcon;
  const text = formatAddressBookAddress({ ...address, landmark: address.landmark ?? '' });
  // Tells the links of different rows apart for a screen reader, where plain "Edit" would repeat.
  // Without a name and with "Flat 4" as the first line, the label is "Edit the address Flat 4".
  const of = `the address ${address.name ? `of ${address.name}, ` : ''}${address.addressLine1 ?? ''}`;
  // The links lie outside the touchable, so pressing Edit or Delete does not also choose the
  // address. The address of the cart keeps a faded Delete that does not respond. An address
  // without a type is labelled as OTHER.
  return (
    <View style={styles.row}>
      <Touchable
        {...generateTestID(`button-address-${address.id}`)}
        role="radio"
        aria-checked={isSelected}
        onPress={props.onChoose}
        style={styles.choice}
      >
        <Icon />
        <View style={styles.texts}>
          {!!address.name && (
            <Text style={styles.name}>
              {`${address.name} (${nameFormater(address.addressType || 'OTHER', 'default')})`}
            </Text>
          )}
          <Text style={styles.text}>{text}</Text>
          {!!address.mobileNumber && <Text style={styles.text}>{`Mobile: ${address.mobileNumber}`}</Text>}
        </View>
        <Mark />
      </Touchable>
      <View style={styles.links}>
        <TextButton
          title="Edit"
          testID={`edit-${address.id}`}
          accessibilityLabel={`Edit ${of}`}
          onPress={props.onEdit}
        />
        <TextButton
          title="Delete"
          testID={`delete-${address.id}`}
          accessibilityLabel={`Delete ${of}`}
          aria-disabled={isOfCart}
          disabled={isOfCart}
          onPress={props.onDelete}
          textStyle={isOfCart && styles.fixed}
        />
      </View>
      {props.isBubbleOpen && <AddressDeleteConfirmationPopup onNo={props.onKeep} onYes={props.onRemove} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 130,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: 0.5,
    borderTopColor: pharmaColors.defaultBorderColor,
  },
  choice: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 2 },
  name: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: pharmaColors.defaultText },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: pharmaColors.defaultText },
  links: { flexDirection: 'row', gap: 28, marginTop: 10, marginLeft: 34 },
  fixed: { opacity: 0.4, color: colors.GRAY },
});
