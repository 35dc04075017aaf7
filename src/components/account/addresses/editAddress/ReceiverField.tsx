/*
 * Shows the receiver's name or number as plain text with a pencil, and swaps it for an input with
 * a save button while its editor is open. Both the value and the open editor live in the form
 * state, so the parent's state decides what is drawn, and only the focus is tracked here. Opening
 * the editor moves the focus into the new input.
 */
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { fieldOf } from '@/components/shared/addresses/form/fields';
import { shownName, type Receiver } from '@/components/shared/addresses/form/model';
import { EditIconNewOrange } from '@/components/ui/icons/EditIconNewOrange';
import { Text, TextInput } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { EditAddressState } from './useEditAddress';

/**
 * The name doubles as the key into receiver, editors and the field settings, so one component
 * serves both details.
 */
type ReceiverFieldProps = { state: EditAddressState; name: keyof Receiver; label: string; note?: string };

/** A line that turns into a field when the user wants another name or number. */
export function ReceiverField({ state, name, label, note }: ReceiverFieldProps) {
  // Only the name uses this: shownName gets the focus along with the value, while a number is
  // shown as it is.
  const [isFocused, setIsFocused] = useState(false);
  const isEditing = state.editors[name];
  // Null while the plain text is drawn, because the input exists only during editing.
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const value = state.receiver[name];
  // The limit is an optional function, called on each render; without one the input has no maximum
  // length.
  const { placeholder, limit, keyboardType } = fieldOf(name);
  // Runs after the input has been mounted, so the reference is set by then. When the editor closes
  // the effect runs again and does nothing.
  useEffect(() => {
    if (isEditing) field.current?.focus();
  }, [isEditing]);

  return (
    <View style={styles.block}>
      <Text style={[styles.label, isEditing && styles.editingLabel]}>{label}</Text>
      <View style={styles.row}>
        {isEditing ? (
          <TextInput
            {...generateTestID(`textInput-${placeholder}`)}
            accessibilityLabel={label}
            ref={field}
            value={name === 'name' ? shownName(value, isFocused) : value}
            placeholder={placeholder}
            placeholderTextColor={colors.placeholderTextColor}
            maxLength={limit?.()}
            keyboardType={keyboardType}
            onChangeText={(text) => state.typeReceiver(name, text)}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            style={[styles.value, styles.field]}
          />
        ) : (
          <Text numberOfLines={1} style={styles.value}>
            {value}
          </Text>
        )}
        {isEditing ? (
          <TextButton title="Save" testID={`save ${name}`} onPress={() => state.saveEditor(name)} />
        ) : (
          <Touchable
            {...generateTestID(`button-edit ${name}`)}
            accessibilityLabel={`Change ${placeholder}`}
            onPress={() => state.openEditor(name)}
          >
            <EditIconNewOrange />
          </Touchable>
        )}
      </View>
      {note && <Text style={styles.note}>{note}</Text>}
    </View>
  );
}

/**
 * The row's minimum height equals that of the input, so switching between text and input does not
 * make the row jump. A minimum width of 0 lets a long value shrink instead of pushing the control
 * out of the row.
 */
const styles = StyleSheet.create({
  block: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginTop: 16, padding: 16 },
  label: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  editingLabel: { color: colors.TEXT_LIGHT_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 40 },
  value: { ...fonts.IBMPlexSansMedium(16), flex: 1, minWidth: 0, color: colors.SHERPA_BLUE },
  field: {
    minHeight: 40,
    paddingVertical: 4,
    paddingHorizontal: 0,
    borderBottomWidth: 2,
    borderColor: colors.INPUT_BORDER_SUCCESS,
    // The underline shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  note: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
});
