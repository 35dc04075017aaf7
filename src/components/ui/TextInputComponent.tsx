/*
 * Stacks a label, an input row and an icon laid over the lower right corner. `FieldFrame`
 * surrounds the input and gets the handler for presses on a field that cannot be edited, while
 * `fieldProps` turns the shared field properties into those of the input. With `noInput` only the
 * label and the icon remain.
 */
import { StyleSheet, View, type TextInputProps } from 'react-native';
import { FieldFrame } from './FieldFrame';
import { fieldProps, type InputFieldProps } from './inputField';
import { Text, TextInput } from './Text';
import { colors, fonts } from './theme';

export type TextInputComponentProps = InputFieldProps & Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/** A labelled text field. */
export function TextInputComponent(props: TextInputComponentProps) {
  // `onFocus` and `onBlur` are handed to the input separately, since this type adds them to the
  // shared field properties.
  const { label, onFocus, onBlur } = props;
  // An empty label draws nothing. The frame's text is the value or, when that is empty, the
  // placeholder. On the input, `style` follows the `fieldProps` spread and would replace a style
  // from there, so the one in `textInputprops` is listed again, last, where it wins.
  return (
    <View style={[styles.column, props.conatinerstyles]}>
      {!!label && <Text style={[styles.label, props.labelStyle]}>{label}</Text>}
      {!props.noInput && (
        <View style={styles.row}>
          {props.showDrPrefix && <Text style={styles.prefix}>Dr.</Text>}
          <FieldFrame
            editable={props.editable}
            label={label}
            text={props.value || props.placeholder}
            testID={props.editable ? undefined : 'button-textInput'}
            onPress={props.onPressNonEditableTextInput}
          >
            <TextInput
              {...{ onFocus, onBlur }}
              {...fieldProps(props)}
              style={[styles.field, props.inputStyle, props.textInputprops?.style]}
            />
          </FieldFrame>
        </View>
      )}
      {props.icon && (
        // A tap on the picture in a field that opens a picker is one on the field.
        <View pointerEvents={props.onPressNonEditableTextInput ? 'none' : 'box-none'} style={styles.icon}>
          {props.icon}
        </View>
      )}
    </View>
  );
}

/**
 * The prefix has the same font and bottom padding as the field, and the row aligns both at the
 * bottom, so "Dr." sits level with the typed name. The icon is positioned absolutely and takes no
 * width from the field, so long text can run beneath it.
 */
const styles = StyleSheet.create({
  column: { marginVertical: 10 },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  label: { ...fonts.IBMPlexSansMedium(14), color: colors.INPUT_TEXT },
  prefix: {
    ...fonts.IBMPlexSansMedium(18),
    color: colors.SHERPA_BLUE,
    paddingRight: 6,
    paddingBottom: 8,
  },
  field: {
    ...fonts.IBMPlexSansMedium(18),
    width: '100%',
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 0,
    color: colors.SHERPA_BLUE,
    borderBottomWidth: 2,
    borderColor: colors.INPUT_BORDER_SUCCESS,
  },
  icon: { position: 'absolute', right: 0, bottom: 8 },
});
