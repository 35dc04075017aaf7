import { useState, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { target } from '@/platform/os';
import { pressing } from './pressing';
import { InsideButton } from './Text';
import { useOwnTaps } from './useOwnTaps';

const SMALLEST_TARGET = 44;

export type TouchableProps = Omit<PressableProps, 'children' | 'style'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** How opaque the control is while it is pressed. */
  opacity?: number;
  /** Whether this is the choice among several controls. */
  isChosen?: boolean;
};

/** A pressable whose touch area is never too small for a finger, however small it is drawn. */
export function Touchable({ children, style, opacity = 0.2, isChosen, ...props }: TouchableProps) {
  const { testID, accessible, accessibilityLabel, role = 'button', onLayout } = props;
  const hasName = accessibilityLabel !== testID || !testID?.startsWith('button-');
  const [slop, setSlop] = useState({ x: 0, y: 0 });
  const { 'aria-checked': isChecked, 'aria-expanded': isExpanded } = props;
  const onPress = useOwnTaps(props.onPress, accessibilityLabel, isChosen, isChecked, isExpanded);

  const measure = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    const { width, height } = event.nativeEvent.layout;
    const x = Math.max(0, (SMALLEST_TARGET - width) / 2);
    const y = Math.max(0, (SMALLEST_TARGET - height) / 2);
    if (x !== slop.x || y !== slop.y) setSlop({ x, y });
  };

  return (
    <Pressable
      role="button"
      hitSlop={{ left: slop.x, right: slop.x, top: slop.y, bottom: slop.y }}
      {...props}
      onLayout={target === 'web' ? onLayout : measure}
      {...pressing({ ...props, onPress })}
      {...toldChoice(role, isChosen)}
      // Without a name of its own a control is named by its content, and not by its test id.
      accessibilityLabel={hasName ? accessibilityLabel : undefined}
      style={({ pressed }) => [style, pressed && { opacity }]}
    >
      {target === 'web' && <View style={styles.webTarget} />}
      <InsideButton value={accessible !== false}>{children}</InsideButton>
    </Pressable>
  );
}

/**
 * Takes the taps on a card or beside a sheet. For screen readers and keyboards it is no control: it would hide those
 * that it holds.
 */
export const TouchArea = (props: TouchableProps) => (
  <Touchable opacity={0.7} {...props} accessible={false} role={undefined} tabIndex={-1} />
);

const rolesWithSelection = ['tab', 'option', 'row', 'gridcell', 'treeitem'];

/** Browsers drop "selected" where the role does not know it. */
function toldChoice(role: string, isChosen?: boolean) {
  if (isChosen === undefined) return undefined;
  if (target !== 'web' || rolesWithSelection.includes(role)) return { 'aria-selected': isChosen };
  return { [role === 'button' ? 'aria-pressed' : 'aria-current']: isChosen };
}

const styles = StyleSheet.create({
  // Browsers know no hit slop: there an empty box behind the content takes the touches around it.
  webTarget: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: SMALLEST_TARGET,
    minHeight: SMALLEST_TARGET,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
