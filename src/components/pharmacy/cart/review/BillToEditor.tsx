/*
 * Shows the billing name in one row that is either plain text with an edit icon or a text field
 * with a Save button, and hangs the menu of family names from whichever is showing. The parent
 * owns the editing flag, the hook owns the typed name and the saving, and this component keeps
 * just the state of the menu. Typing changes the draft until Save or the keyboard's submit sends
 * it, while picking a name from the menu sends it at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { AnchoredPopover } from '@/components/ui/AnchoredPopover';
import { EditIcon } from '@/components/ui/icons/EditIcon';
import { MenuOption } from '@/components/ui/MenuOption';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { generateTestID } from '@/helpers/testId';
import { useAllCurrentPatients } from '@/providers/patients';
import { useBillToName } from './useBillToName';

/**
 * Limits the field and feeds the counter beneath it, so both agree: "Asha Rao" reads 8/50.
 */
const LONGEST = 50;

export type BillToEditorProps = {
  address: SavedAddress;
  /**
   * Kept by the parent, because an order has to wait while the name is being edited.
   */
  editName: boolean;
  setEditName: (isEditing: boolean) => void;
};

/** The name on the bill: one of the family's, or any other. */
export function BillToEditor({ address, editName, setEditName }: BillToEditorProps) {
  const { allCurrentPatients } = useAllCurrentPatients();
  // The hook receives the setter because it ends editing itself, once the name is stored or turns
  // out to be unchanged.
  const bill = useBillToName(address, setEditName);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Entries whose id is just their email address are left out. Missing name parts are dropped
  // before joining, so a first name alone gets no trailing space.
  const family = allCurrentPatients
    .filter(({ id, emailAddress }) => id !== emailAddress)
    .map(({ id, firstName, lastName }) => ({
      key: id,
      value: [firstName, lastName].filter(Boolean).join(' '),
    }));

  // Starts from the stored name, not from an abandoned draft, and opens the menu along with the
  // field so that the user may pick or type.
  const edit = () => {
    bill.edit();
    setIsMenuOpen(true);
  };
  // Built ahead of the return because the popover takes it as its anchor. While a save is running,
  // both the field and the button are locked, so the draft cannot drift from the name that was
  // sent.
  const line = editName ? (
    <View style={styles.row}>
      <TextInputComponent
        placeholder="Full Name"
        maxLength={LONGEST}
        editable={!bill.isBusy}
        value={bill.name}
        onChangeText={bill.type}
        onSubmitEditing={bill.save}
        conatinerstyles={styles.field}
      />
      <Touchable
        {...generateTestID('button-saveName')}
        aria-disabled={bill.isBusy}
        disabled={bill.isBusy}
        onPress={bill.save}
        style={bill.isBusy && viewStyles.disabled}
      >
        <Text style={styles.save}>Save</Text>
      </Touchable>
    </View>
  ) : (
    <View style={styles.row}>
      <Touchable
        testID="skuReminderList"
        aria-expanded={isMenuOpen}
        onPress={() => setIsMenuOpen(true)}
        style={styles.shrunk}
      >
        <Text numberOfLines={1} style={styles.name}>
          {address.name}
        </Text>
      </Touchable>
      <Touchable
        {...generateTestID('button-editName')}
        accessibilityLabel="Change the name on the bill"
        hitSlop={10}
        onPress={edit}
      >
        <EditIcon style={styles.icon} />
      </Touchable>
    </View>
  );

  // The menu may be asked for when no family name is left to offer; the length check then keeps
  // the popover shut. The counter depends on editing alone, not on the menu.
  return (
    <View>
      <AnchoredPopover
        anchor={line}
        isOpen={isMenuOpen && family.length > 0}
        onClose={() => setIsMenuOpen(false)}
      >
        <ScrollView role="menu" bounces={false} style={styles.menu} contentContainerStyle={styles.names}>
          {family.map((option) => (
            <MenuOption
              key={option.key}
              option={option}
              selected={false}
              isNew={false}
              containerStyle={undefined}
              textStyle={undefined}
              onPress={() => {
                // Closing comes first and does not depend on the choice being accepted: during a
                // running save the hook ignores the name, but the menu still goes away.
                setIsMenuOpen(false);
                bill.choose(option.value);
              }}
            />
          ))}
        </ScrollView>
      </AnchoredPopover>
      {editName && (
        <View style={styles.row}>
          <Text style={[styles.small, styles.shrunk]}>{pharmacyStrings.orderBillTextForNonRx}</Text>
          <Text style={styles.small}>{`${bill.name.length}/${LONGEST}`}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  field: { flex: 1, marginVertical: 0 },
  shrunk: { flexShrink: 1 },
  name: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 21, color: pharmaColors.defaultText },
  save: { ...fonts.IBMPlexSansBold(14), color: pharmaColors.defaultButtonColor },
  icon: { width: 18, height: 18, resizeMode: 'contain' },
  small: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
  menu: { maxHeight: 200, minWidth: 150 },
  names: { paddingBottom: 25 },
});
