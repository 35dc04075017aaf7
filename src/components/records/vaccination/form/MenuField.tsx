/*
 * Shows a label and the current value, or a placeholder, inside a MaterialMenu that offers the
 * options. It keeps no state: a choice goes out through onChoose, and the field changes when the
 * parent passes a new value.
 */
import { StyleSheet, View } from 'react-native';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import type { MaterialMenuOption } from '@/components/ui/menuRow';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/**
 * An option has a key, which is reported, and a value, which is shown. The current option is found
 * by its value, so values must be distinct. A value that matches no option still shows as text,
 * but selectedText is then undefined.
 */
type MenuFieldProps = {
  label: string;
  placeholder: string;
  options: readonly MaterialMenuOption[];
  /** What the field shows; nothing before a choice. */
  value: string;
  /**
   * Gets the option's key, not its value, turned into a string whatever type the key has.
   */
  onChoose: (key: string) => void;
};

/** A field that is filled from a menu. */
export const MenuField = ({ label, placeholder, options, value, onChoose }: MenuFieldProps) => (
  <View>
    <Text style={styles.label}>{label}</Text>
    <MaterialMenu
      options={[...options]}
      selectedText={options.find((option) => option.value === value)?.key}
      selectedTextStyle={{ color: colors.APP_GREEN }}
      menuContainerStyle={{ minWidth: 220 }}
      onPress={({ key }) => onChoose(String(key))}
    >
      <View style={styles.field}>
        <Text
          accessibilityLabel={`${label}, ${value || placeholder}`}
          style={[styles.text, !value && { color: colors.placeholderTextColor }]}
        >
          {value || placeholder}
        </Text>
        <DropdownGreen size="sm" />
      </View>
    </MaterialMenu>
  </View>
);

const styles = StyleSheet.create({
  label: { ...fonts.IBMPlexSansMedium(14), marginTop: 10, color: colors.INPUT_TEXT },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginBottom: 10,
    borderBottomWidth: 2,
    borderColor: colors.INPUT_BORDER_SUCCESS,
  },
  text: { ...fonts.IBMPlexSansMedium(18), flex: 1, color: colors.SHERPA_BLUE },
});
