/*
 * Switches between a row that shows the name on the bill and a field that edits it. Whether the
 * field is open is held here, while the typed name, the saving and the busy flag come from
 * useBillToName. The pencil calls the hook's edit, typing feeds its type, and both the Save link
 * and the keyboard's submit key call its save.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { EditIconNewOrange } from '@/components/ui/icons/EditIconNewOrange';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { useBillToName } from '../../../cart/review/useBillToName';

/** In whose name an order by prescription is billed: the one that stands with its address, to be corrected here. */
export function SelectedAddressUserNameWithEdit({ address }: { address: SavedAddress }) {
  // The setter is handed to the hook and not called in this component, so opening and closing the
  // field is up to the hook.
  const [isEditing, setIsEditing] = useState(false);
  // The address's default flag goes along with the name, as a corrected address has to stay the
  // usual one if it was.
  const bill = useBillToName(address, setIsEditing, { defaultAddress: address.defaultAddress });

  // This row reads the name from the address and not from the typed text, so a correction shows
  // here only once the address passed in carries it.
  if (!isEditing)
    return (
      <View style={styles.row}>
        <Text style={styles.label}>Bill To*:</Text>
        <Text numberOfLines={1} style={styles.name}>
          {address.name}
        </Text>
        <Touchable
          {...generateTestID('button-editName')}
          accessibilityLabel="Change the name on the bill"
          hitSlop={10}
          onPress={bill.edit}
        >
          <EditIconNewOrange style={styles.icon} />
        </Touchable>
      </View>
    );

  // While a save is running the field is locked and a spinner stands in place of Save, so the link
  // cannot start a second one. After a failed save the field is still open with the typed name,
  // ready for another try.
  return (
    <View>
      <View style={[styles.row, styles.underlined]}>
        <Text style={[styles.label, styles.highlighted]}>Bill To*:</Text>
        <TextInput
          {...generateTestID('textInput-Full Name')}
          accessibilityLabel="Full Name"
          placeholder="Full Name"
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- it is opened to type the name
          autoFocus
          editable={!bill.isBusy}
          value={bill.name}
          onChangeText={bill.type}
          onSubmitEditing={bill.save}
          style={[styles.name, styles.field]}
        />
        {bill.isBusy ? (
          <ActivityIndicator accessibilityLabel="Loading" color={pharmaColors.defaultButtonColor} />
        ) : (
          <Touchable {...generateTestID('button-saveName')} onPress={bill.save}>
            <Text style={styles.save}>Save</Text>
          </Touchable>
        )}
      </View>
      <Text style={styles.note}>This bill will be prepared against this name.</Text>
    </View>
  );
}

/**
 * The name may shrink, so that a long one is cut to its single line and leaves room for the
 * pencil. In the editor `field` comes after `name` in the style list, and its `flex: 1` makes the
 * input fill the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  underlined: { borderBottomWidth: 1, borderBottomColor: pharmaColors.green },
  label: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: pharmaColors.defaultText },
  highlighted: { color: colors.APP_GREEN },
  name: { ...fonts.IBMPlexSansSemiBold(14), flexShrink: 1, lineHeight: 20, color: pharmaColors.defaultText },
  field: { flex: 1, minWidth: 0, paddingVertical: 4 },
  icon: { width: 18, height: 18, resizeMode: 'contain' },
  save: { ...fonts.IBMPlexSansBold(14), color: pharmaColors.defaultButtonColor },
  note: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, marginTop: 4, color: colors.TEXT_LIGHT_BLUE },
});
