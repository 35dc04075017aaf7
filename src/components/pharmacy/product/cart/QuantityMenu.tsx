/*
 * Offers the quantities from 1 up to a maximum in a menu that opens from a bordered label. It
 * holds no state: a choice goes to `onChange`, and the label changes only when the parent passes
 * the new quantity back.
 */
import { StyleSheet, View } from 'react-native';
import { DropdownBlueDown } from '@/components/ui/icons/DropdownBlueDown';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type QuantityMenuProps = {
  quantity: number;
  /**
   * The highest quantity offered, itself included. `quantity` is not clamped to it, so a larger
   * one still shows on the label but has no option.
   */
  most: number;
  packForm: string;
  onChange: (quantity: number) => void;
};

export function QuantityMenu({ quantity, most, packForm, onChange }: QuantityMenuProps) {
  // Indexes start at 0, hence the `+ 1`: a maximum of 3 gives the values 1, 2 and 3, and 0 gives
  // an empty menu.
  const options = Array.from({ length: most }, (_, at) => ({ key: String(at + 1), value: at + 1 }));
  return (
    <MaterialMenu
      options={options}
      selectedText={String(quantity)}
      selectedTextStyle={styles.selected}
      onPress={({ value }) => onChange(value)}
    >
      <View style={styles.anchor}>
        <Text style={styles.text}>{`${quantity} ${packForm}`}</Text>
        <DropdownBlueDown style={styles.arrow} />
      </View>
    </MaterialMenu>
  );
}

const styles = StyleSheet.create({
  anchor: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.SHERPA_BLUE,
  },
  text: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  selected: { color: colors.APP_GREEN },
  arrow: { width: 16, height: 16, resizeMode: 'contain' },
});
