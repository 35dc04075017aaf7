import { createContext, use, type ComponentProps } from 'react';
import { StyleSheet, Text as ToolkitText, TextInput as ToolkitTextInput } from 'react-native';
import { NewsText } from './News';
import { pressByKey } from './pressing';

/** Whether the text is part of a button, which screen readers read as a whole. */
export const InsideButton = createContext(false);

/** Text that keeps its size whatever font size the phone is set to: layouts are drawn for it. */
export function Text(props: ComponentProps<typeof ToolkitText>) {
  const { testID, accessibilityLabel, onPress, role } = props;
  const isPartOfButton = use(InsideButton) && !onPress;
  const told = {
    allowFontScaling: false,
    ...props,
    // Screen readers read the text itself, not what tests call it.
    accessibilityLabel: accessibilityLabel === testID ? undefined : accessibilityLabel,
    accessible: isPartOfButton ? false : props.accessible,
    ...(onPress && { onKeyDown: pressByKey }),
  };
  return role === 'alert' || role === 'status' ? (
    <NewsText {...told} role={role} />
  ) : (
    <ToolkitText {...told} />
  );
}

export function TextInput(props: ComponentProps<typeof ToolkitTextInput>) {
  const { editable = true, style } = props;
  return (
    <ToolkitTextInput allowFontScaling={false} {...props} style={[editable && styles.withoutFrame, style]} />
  );
}

const styles = StyleSheet.create({
  // The field's own line and the cursor show the focus; browsers would add a black frame.
  withoutFrame: { outlineStyle: 'solid', outlineWidth: 0 },
});
