/*
 * Draws a full-width button in a bar that sticks to the bottom of a page. While disabled it keeps
 * its place but is dimmed, is announced as disabled and has no press handler.
 */
import { StyleSheet } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { StickyBottomComponent } from './StickyBottomComponent';
import { Text } from './Text';
import { colors, viewStyles } from './theme';
import { Touchable } from './Touchable';

type BottomButtonProps = { buttonText: string; disabled?: boolean; onButtonPress?: () => void };

/**
 * Without onButtonPress the button looks enabled but a press does nothing.
 */
export function BottomButton({ buttonText, disabled = false, onButtonPress }: BottomButtonProps) {
  return (
    <StickyBottomComponent style={styles.bar}>
      <Touchable
        {...generateTestID('button-bottomButton')}
        accessibilityLabel={buttonText}
        opacity={0.7}
        aria-disabled={disabled}
        onPress={disabled ? undefined : onButtonPress}
        style={[styles.button, disabled && viewStyles.disabled]}
      >
        <Text style={styles.label}>{buttonText}</Text>
      </Touchable>
    </StickyBottomComponent>
  );
}

/**
 * The square corners override the radius that the card style may bring, so the spread must come
 * first.
 */
const styles = StyleSheet.create({
  bar: { ...viewStyles.cardViewStyle, borderRadius: 0 },
  button: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.APP_YELLOW_COLOR,
  },
  label: { ...viewStyles.text('B', 14, colors.WHITE, 1, 25, 0.35), textAlign: 'center' },
});
