import { createContext, use, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, Text as ToolkitText, TextInput as ToolkitTextInput } from 'react-native';
import { NewsText } from './News';
import { pressByKey } from './pressing';
import { useIsEnlarged } from './useIsEnlarged';
import { useOwnTaps } from './useOwnTaps';

/** Whether the text is part of a button, which screen readers read as a whole. */
export const InsideButton = createContext(false);

/**
 * Keeps "07:30 AM" and the "500 mg" of a medicine on one line, also where they come from the back end, and double blanks,
 * of which browsers draw only one in a text of one line.
 */
function withWholeAmounts(children: ReactNode): ReactNode {
  if (Array.isArray(children)) return children.map(withWholeAmounts);
  if (typeof children !== 'string') return children;
  return children.replace(/ (?= )/g, '\u00a0').replace(/(\d) (?=(?:[ap]m|mc?g|g|ml|IU)\b)/gi, '$1\u00a0');
}

function wordsIn(children: ReactNode): string {
  if (Array.isArray(children)) return children.map(wordsIn).join('');
  return typeof children === 'string' || typeof children === 'number' ? String(children) : '';
}

/** Text that keeps its size whatever font size the phone is set to: layouts are drawn for it. Tests find it by its words. */
export function Text(props: ComponentProps<typeof ToolkitText>) {
  const { testID = wordsIn(props.children) || undefined, accessibilityLabel, onPress, role } = props;
  const isPartOfButton = use(InsideButton) && !onPress;
  const told = {
    allowFontScaling: false,
    ...props,
    testID,
    children: withWholeAmounts(props.children),
    // Screen readers read the text itself, not what tests call it.
    accessibilityLabel: accessibilityLabel === testID ? undefined : accessibilityLabel,
    accessible: isPartOfButton ? false : props.accessible,
    ...(onPress && { onKeyDown: pressByKey }),
  };
  if (onPress) return <PressedText {...told} />;
  if (role === 'alert' || role === 'status') return <NewsText {...told} role={role} />;
  return props.numberOfLines ? <ShortText {...told} /> : <ToolkitText {...told} />;
}

const PressedText = ({ onPress, ...props }: ComponentProps<typeof ToolkitText>) => (
  <ToolkitText {...props} onPress={useOwnTaps(onPress)} />
);

/** A text of so many lines, and of as many as it needs for who has enlarged the page. */
function ShortText(props: ComponentProps<typeof ToolkitText>) {
  const isEnlarged = useIsEnlarged();
  return <ToolkitText {...props} numberOfLines={isEnlarged ? undefined : props.numberOfLines} />;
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
