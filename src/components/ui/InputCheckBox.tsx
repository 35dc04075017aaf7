/*
 * Draws a box with an optional label, both inside one press area. It keeps no state: a press only
 * calls the caller, and the tick appears once the caller passes a new value down.
 */
import { StyleSheet, View } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Picture } from './Picture';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';

type InputCheckBoxProps = {
  checked: boolean;
  /**
   * Gets no new value, so the caller has to flip its own.
   */
  onClick: () => void;
  /** Stands to the right of the box. */
  label?: string;
  /** Names the box for screen readers when its text stands elsewhere. */
  accessibilityLabel?: string;
};

/**
 * Screen readers get accessibilityLabel first, then the visible label, and the test id's text only
 * when neither is given.
 */
export function InputCheckBox({ checked, onClick, label, accessibilityLabel }: InputCheckBoxProps) {
  return (
    <Touchable
      {...generateTestID('button-inputCheckBox')}
      role="checkbox"
      aria-checked={checked}
      accessibilityLabel={accessibilityLabel ?? label ?? 'button-inputCheckBox'}
      onPress={onClick}
      style={styles.row}
    >
      <View style={[styles.box, checked && styles.checked]}>
        {checked && (
          <Picture source={require('@/images/signUp/whats_app_check_tick.webp')} style={styles.tick} />
        )}
      </View>
      {label ? <Text style={styles.label}>{label}</Text> : null}
    </Touchable>
  );
}

/**
 * The 15-wide box loses 2 to the border on each side, which leaves 11 for a tick of 9 in the
 * middle. The border stays in both states, so ticking the box moves nothing around it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  box: {
    width: 15,
    height: 15,
    marginRight: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 4,
    borderColor: colors.SHERPA_BLUE,
  },
  checked: { backgroundColor: colors.SHERPA_BLUE },
  tick: { width: 9, height: 9 },
  label: { ...fonts.IBMPlexSansRegular(12), flexShrink: 1, color: colors.SHERPA_BLUE },
});
