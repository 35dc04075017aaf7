/*
 * Draws one text field of the address form, taking its label, limit and keyboard from the list of
 * fields. The caller holds the value and receives each change as typed: the field's `accepts` rule
 * is not applied here, so the caller has to do it.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { fieldOf, type Field, type FieldName } from './fields';

type AddressFieldProps = {
  name: FieldName;
  value: string;
  onChange: (text: string) => void;
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
} & Partial<Pick<Field, 'label' | 'placeholder' | 'limit' | 'hasCounter'>>;

/** A field of an address. Properties that are given here override those of the list of fields. */
export function AddressField({ name, value, onChange, editable = true, style, ...own }: AddressFieldProps) {
  // The later spread wins. That holds for a property passed as undefined too, which blanks the one
  // from the list.
  const { label, placeholder, limit, hasCounter, keyboardType } = { ...fieldOf(name), ...own };
  // Asked again on each render, because the limit can change. Fields without one are never too
  // long.
  const longest = limit?.();
  // With a limit of 60, a text of 72 is marked and `maxLength` becomes 72. Cut to 65, it becomes
  // 65: the text can shrink but not grow until it fits.
  const isTooLong = longest !== undefined && value.length > longest;
  // A counter needs a limit, or it would read "5/undefined".
  const count = `${value.length}/${longest}`;
  return (
    <>
      <TextInputComponent
        label={label}
        placeholder={placeholder}
        value={value}
        onChangeText={onChange}
        editable={editable}
        // A text from the map may be longer: phones would cut it off unseen.
        maxLength={longest && Math.max(longest, value.length)}
        keyboardType={keyboardType}
        autoCapitalize="sentences"
        textInputprops={{ accessibilityLabel: label ?? placeholder }}
        conatinerstyles={[styles.field, style]}
        inputStyle={[styles.text, !editable && styles.fixed, isTooLong && styles.tooLong]}
      />
      {hasCounter && (
        <Text
          accessibilityLabel={`${value.length} of ${longest} characters`}
          style={[styles.counter, isTooLong && styles.tooLongCounter]}
        >
          {count}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 12, marginBottom: 0 },
  text: { ...fonts.IBMPlexSansMedium(16) },
  fixed: { color: colors.TEXT_LIGHT_BLUE, borderColor: colors.LIGHT_BORDER_COLOR },
  tooLong: { borderColor: colors.INPUT_BORDER_FAILURE },
  counter: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 18,
    marginTop: 4,
    textAlign: 'right',
    color: colors.TEXT_LIGHT_BLUE,
  },
  tooLongCounter: { color: pharmaColors.errorMessage },
});
