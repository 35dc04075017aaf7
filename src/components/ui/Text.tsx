import type { ComponentProps } from 'react';
import { StyleSheet, Text as ToolkitText, TextInput as ToolkitTextInput } from 'react-native';

/** Text that keeps its size whatever font size the phone is set to: layouts are drawn for it. */
export function Text(props: ComponentProps<typeof ToolkitText>) {
  return <ToolkitText allowFontScaling={false} {...props} />;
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
