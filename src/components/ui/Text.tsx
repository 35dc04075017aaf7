import type { ComponentProps } from 'react';
import { Text as ToolkitText, TextInput as ToolkitTextInput } from 'react-native';

/** Text that keeps its size whatever font size the phone is set to: layouts are drawn for it. */
export function Text(props: ComponentProps<typeof ToolkitText>) {
  return <ToolkitText allowFontScaling={false} {...props} />;
}

export function TextInput(props: ComponentProps<typeof ToolkitTextInput>) {
  return <ToolkitTextInput allowFontScaling={false} {...props} />;
}
