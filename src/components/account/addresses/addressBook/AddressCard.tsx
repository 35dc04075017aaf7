/*
 * Draws one saved address as a card with an icon, the name and type, the address text, the phone
 * number and two controls. The card keeps no state: it derives its texts from the address on each
 * render and reports presses through onChange and onDelete. Name and phone lines disappear when
 * their values are empty, and the type disappears together with the name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { DeleteIcon } from '@/components/ui/icons/DeleteIcon';
import { EditAddressIcon } from '@/components/ui/icons/EditAddressIcon';
import { HomeAddressIcon } from '@/components/ui/icons/HomeAddressIcon';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { OfficeAddressIcon } from '@/components/ui/icons/OfficeAddressIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { formatAddressBookAddress } from '@/helpers/address';
import { generateTestID } from '@/helpers/testId';
import { ifKnown, nameFormater } from '@/helpers/text';

/**
 * Looked up by the exact addressType. Other values, null among them, find no entry and get the
 * general location icon.
 */
const icons = new Map<string | null, ReactNode>([
  ['HOME', <HomeAddressIcon key="home" />],
  ['OFFICE', <OfficeAddressIcon key="office" />],
]);

/**
 * Adds the country code only where the number lacks it: '9800090004' becomes 'Mobile: +91
 * 9800090004', while '+919800090004' is shown unchanged.
 */
const mobileLine = (mobileNumber: string) =>
  `Mobile: ${mobileNumber.includes('+91') ? '' : '+91 '}${mobileNumber}`;

type AddressCardProps = { address: SavedAddress; onChange: () => void; onDelete: () => void };

/**
 * A press on the card and one on the pencil both lead to onChange. The bin lies inside the card,
 * but the innermost touchable takes the press, so deleting does not open the address as well.
 */
export function AddressCard({ address, onChange, onDelete }: AddressCardProps) {
  const { name, addressType, addressLine1, mobileNumber } = address;
  // A missing landmark is turned into an empty string before the address is formatted.
  const text = formatAddressBookAddress({ ...address, landmark: address.landmark ?? '' });
  // The brackets belong to the template, so an address without a type shows no empty pair of them.
  const type = ifKnown`(${nameFormater(addressType)})`;

  return (
    // Screen readers use the pencil: as a button of its own the card would hide both controls from them.
    <TouchArea testID="addressCard" opacity={1} onPress={onChange} style={styles.card}>
      {icons.get(addressType) ?? <LocationIcon />}
      <View style={styles.content}>
        {!!name && (
          <Text style={styles.name}>
            <Text>{name}</Text>
            <Text {...generateTestID(type)} style={styles.type}>{` ${type}`}</Text>
          </Text>
        )}
        <Text style={styles.text}>{text}</Text>
        {!!mobileNumber && <Text style={styles.text}>{mobileLine(mobileNumber)}</Text>}
        <View style={styles.actions}>
          <Touchable
            {...generateTestID('button-editAddress')}
            accessibilityLabel={`Change ${addressLine1 ?? 'this address'}`}
            onPress={onChange}
            style={styles.action}
          >
            <EditAddressIcon />
          </Touchable>
          <View style={styles.line} />
          <Touchable
            {...generateTestID('button-deleteAddress')}
            accessibilityLabel={`Delete ${addressLine1 ?? 'this address'}`}
            onPress={onDelete}
            style={styles.action}
          >
            <DeleteIcon style={styles.bin} resizeMode="contain" />
          </Touchable>
        </View>
      </View>
    </TouchArea>
  );
}

/**
 * The content takes the width left beside the icon. Both controls are larger than their icons, 48
 * by 44, which makes them easier to hit.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 20,
    padding: 16,
    paddingBottom: 4,
  },
  content: { flex: 1 },
  name: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 24, marginBottom: 4, color: colors.SHERPA_BLUE },
  type: { ...fonts.IBMPlexSansMedium(13), color: colors.TEXT_LIGHT_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 21, color: colors.SHERPA_BLUE },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  action: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  line: { width: 1, height: 18, backgroundColor: colors.SEPARATOR_LINE },
  bin: { width: 16, height: 18 },
});
