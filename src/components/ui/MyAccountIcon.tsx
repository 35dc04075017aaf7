/*
 * Draws the person icon as a button labelled "My account" that hands its press to the caller.
 */
import { StyleSheet } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Person } from './icons/Person';
import { Touchable } from './Touchable';

export function MyAccountIcon({ onPress }: { onPress?: () => void }) {
  return (
    <Touchable
      {...generateTestID('button-myAccount')}
      accessibilityLabel="My account"
      opacity={1}
      onPress={onPress}
      style={styles.button}
    >
      <Person />
    </Touchable>
  );
}

/**
 * Both are needed: one moves the button to the end of its parent, the other the icon within it.
 */
const styles = StyleSheet.create({ button: { alignSelf: 'flex-end', alignItems: 'flex-end' } });
