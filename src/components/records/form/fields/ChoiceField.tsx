/*
 * Shows a value that is picked from a fixed list of keys. The value and the change callback belong
 * to the caller; the only state here is whether the pencil has asked for the menu. Keys are what
 * is stored and reported, while their title-case labels are made for display alone.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { nameFormater } from '@/helpers/text';
import type { ChoiceRow } from '../kinds/kind';
import { FieldLabel } from './FieldLabel';

type ChoiceFieldProps = {
  row: ChoiceRow;
  value: string;
  onChange: (key: string) => void;
  right?: ReactNode;
};

/**
 * The fallback keeps the result a string for the menu and the caption.
 */
const labelOf = (key: string) => nameFormater(key, 'title') ?? '';

export function ChoiceField({ row, value, onChange, right }: ChoiceFieldProps) {
  // Set by the pencil and cleared once the menu is hidden. Without the clearing it would stay
  // true, and a second press on the pencil would change nothing.
  const [isAsked, setIsAsked] = useState(false);
  // An empty value means nothing has been picked: the prompt is shown, in the placeholder colour.
  const text = value ? labelOf(value) : common.select_text;
  return (
    <>
      <FieldLabel
        label={row.label}
        isRequired={row.isRequired}
        onEdit={() => setIsAsked(true)}
        right={right}
      />
      <MaterialMenu
        options={row.options.map((key) => ({ key, value: labelOf(key) }))}
        selectedText={value}
        selectedTextStyle={{ color: colors.APP_GREEN }}
        menuContainerStyle={{ minWidth: 220 }}
        showMenu={isAsked}
        menuHidden={() => setIsAsked(false)}
        onPress={({ key }) => onChange(String(key))}
      >
        <View style={styles.anchor}>
          <Text
            accessibilityLabel={`${row.label}, ${text}`}
            style={[styles.text, !value && { color: colors.placeholderTextColor }]}
          >
            {text}
          </Text>
          <DropdownGreen size="sm" />
        </View>
      </MaterialMenu>
    </>
  );
}

const styles = StyleSheet.create({
  anchor: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderBottomWidth: 1,
    borderColor: colors.INPUT_BORDER_SUCCESS,
  },
  text: { ...fonts.IBMPlexSansMedium(16), flex: 1, color: colors.SHERPA_BLUE },
});
