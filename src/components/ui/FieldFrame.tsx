import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { target } from '@/platform/os';
import { Touchable } from './Touchable';

type FieldFrameProps = {
  children: ReactNode;
  editable?: boolean;
  label?: string;
  /** What stands in the field. */
  text?: string;
  testID?: string;
  onPress?: () => void;
};

/** A field that takes no typing is a button: date and option fields open their pickers this way. */
export function FieldFrame({ children, editable = true, label, text, testID, onPress }: FieldFrameProps) {
  // Without an action of its own the field leaves the tap to what it stands in, such as a menu.
  if (editable || !onPress)
    return (
      <View testID={testID} pointerEvents={editable ? 'auto' : 'none'} style={styles.fill}>
        {children}
      </View>
    );
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={[label, text].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.fill}
    >
      <View pointerEvents="none" {...unheard}>
        {children}
      </View>
    </Touchable>
  );
}

// The button's name holds all that the field says: browsers must not offer the field as a second stop.
const unheard = target === 'web' ? { inert: true } : undefined;

const styles = StyleSheet.create({ fill: { flex: 1 } });
