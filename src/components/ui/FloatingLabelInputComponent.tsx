/*
 * Draws a text field with a line under it, a label that moves, and room for an error text and an
 * icon. Focus is the one state kept here; with `value` and `inputError` it settles where the label
 * stands and which colour label and line share. `fieldProps` turns the props into settings for the
 * input, and the handlers, hint colour and style set after them take their place.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FieldFrame } from './FieldFrame';
import { FloatingLabel } from './FloatingLabel';
import { fieldProps, type InputFieldProps } from './inputField';
import { Text, TextInput } from './Text';
import { colors, fonts } from './theme';

type FloatingLabelInputComponentProps = Omit<InputFieldProps, 'selectTextOnFocus'> & {
  onFocusEventTrigger?: () => void;
  /**
   * Colours label and line by itself. The message appears only if `errorMsg` is not empty as well.
   */
  inputError?: boolean;
  errorMsg?: string;
};

/** A text field whose label lies in the empty field and moves above it when there is something to read. */
export function FloatingLabelInputComponent(props: FloatingLabelInputComponentProps) {
  const { label, value, inputError, errorMsg } = props;
  const [focused, setFocused] = useState(false);
  const { fontScale } = useWindowDimensions();

  // The label lies in the field in one case only: the value is '' and the focus is elsewhere. With
  // "abc" in the field it stays above, with or without focus.
  const raised = focused || value !== '';
  // An error goes before the focus. A focused field with an error has a red line that is still 2
  // thick, because the thickness depends on the focus alone.
  const activeColor = focused ? colors.APP_GREEN : colors.LIGHT_BLUE;
  const color = inputError ? colors.REMOVE_RED : activeColor;
  const settings = fieldProps(props);

  return (
    <View style={props.conatinerstyles}>
      {!props.noInput && (
        <View style={styles.row}>
          {props.showDrPrefix && <Text style={styles.prefix}>Dr.</Text>}
          <FieldFrame
            editable={props.editable}
            label={label}
            text={value || props.placeholder}
            onPress={props.onPressNonEditableTextInput}
          >
            <TextInput
              {...settings}
              // While the label lies in the field the hint would be drawn over it.
              placeholderTextColor={label && !raised ? colors.CLEAR : settings.placeholderTextColor}
              onFocus={(event) => {
                // This handler replaces any that the settings bring along, so the one in
                // `textInputprops` has to be called by hand or it would be lost. The same holds
                // for `onBlur`.
                props.onFocusEventTrigger?.();
                setFocused(true);
                props.textInputprops?.onFocus?.(event);
              }}
              onBlur={(event) => {
                // After this an empty field takes its label back in, and the line returns to a
                // thickness of 1.
                setFocused(false);
                props.textInputprops?.onBlur?.(event);
              }}
              style={[
                styles.field,
                { fontSize: 16 * fontScale, borderColor: color, borderBottomWidth: focused ? 2 : 1 },
                props.inputStyle,
                props.textInputprops?.style,
              ]}
            />
          </FieldFrame>
        </View>
      )}
      {!!label && <FloatingLabel label={label} raised={raised} color={color} style={props.labelStyle} />}
      {inputError && !!errorMsg && (
        <Text role="alert" style={[styles.error, { fontSize: 10 * fontScale }]}>
          {errorMsg}
        </Text>
      )}
      {props.icon && (
        <View pointerEvents="box-none" style={styles.icon}>
          {props.icon}
        </View>
      )}
    </View>
  );
}

/**
 * The font sizes of `field` and `error` are set in the component, where `fontScale` is known: at a
 * scale of 1.5 they are 24 and 15 instead of 16 and 10.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  prefix: {
    ...fonts.IBMPlexSansMedium(18),
    color: colors.SHERPA_BLUE,
    paddingVertical: 8,
    paddingRight: 6,
    borderBottomWidth: 2,
    borderColor: colors.INPUT_BORDER_SUCCESS,
  },
  field: {
    ...fonts.IBMPlexSansMedium(),
    width: '100%',
    minHeight: 51,
    // The field reaches up behind its label, where fingers land too.
    paddingTop: 19,
    paddingBottom: 4,
    paddingLeft: 11,
    color: colors.SHERPA_BLUE,
  },
  error: { ...fonts.IBMPlexSansRegular(), marginTop: 4, marginLeft: 11, color: colors.REMOVE_RED },
  icon: { position: 'absolute', right: 0, top: 15, minHeight: 36, justifyContent: 'center' },
});
