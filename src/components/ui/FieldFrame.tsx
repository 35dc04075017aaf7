import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Touchable } from './Touchable';

type FieldFrameProps = {
  children: ReactNode;
  editable?: boolean;
  name?: string;
  onPress?: () => void;
};

/** A field that takes no typing is a button: date and option fields open their pickers this way. */
export function FieldFrame({ children, editable = true, name, onPress }: FieldFrameProps) {
  if (editable) return <View style={styles.fill}>{children}</View>;
  // Without an action of its own the field leaves the tap to what it stands in, such as a menu.
  if (!onPress) {
    return (
      <View pointerEvents="none" style={styles.fill}>
        {children}
      </View>
    );
  }
  return (
    <Touchable
      {...generateTestID('button-textInput')}
      accessibilityLabel={name}
      onPress={onPress}
      style={styles.fill}
    >
      <View pointerEvents="none">{children}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
