import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CODE_LENGTH, emptyCode, enterDigits, eraseDigit, isComplete, type Digits } from './oneTimeCode';
import { TextInput } from './Text';
import { colors, fonts } from './theme';

type CodeBoxesProps = {
  /** The last code was refused. */
  failed: boolean;
  length?: number;
  /** Names every box for tests; without it they are told apart by their number. */
  boxId?: string;
  /** Whether the first box takes the focus, which opens the keyboard. */
  takesFocus?: boolean;
  /** Milliseconds until it does; a dialog must stand before that. */
  focusAfter?: number;
  /** Called with the digits after every change. */
  onChange?: (digits: string) => void;
  /** Called with the code whenever a change leaves all boxes filled. */
  onFilled?: (code: string) => void;
};

/** A box for each digit of one code. Any of them takes a whole code, pasted or filled in by the phone. */
export function CodeBoxes({
  failed,
  length = CODE_LENGTH,
  boxId,
  takesFocus = true,
  focusAfter = 0,
  onChange,
  onFilled,
}: CodeBoxesProps) {
  const [digits, setDigits] = useState(() => emptyCode(length));
  const [current, setCurrent] = useState(0);
  // The digits as the last key left them: keys may come faster than the screen is drawn.
  const latest = useRef(digits);
  const boxes = useRef<(ComponentRef<typeof TextInput> | null)[]>([]);

  useEffect(() => {
    if (!takesFocus) return undefined;
    const timer = setTimeout(() => boxes.current[0]?.focus(), focusAfter);
    return () => clearTimeout(timer);
  }, [takesFocus, focusAfter]);

  const change = ({ digits: after, next }: { digits: Digits; next: number }) => {
    const isChanged = after !== latest.current;
    latest.current = after;
    setDigits(after);
    boxes.current[next]?.focus();
    if (!isChanged) return;
    onChange?.(after.join(''));
    if (isComplete(after)) onFilled?.(after.join(''));
  };

  return (
    <View testID="OTPVIEW" style={styles.row}>
      {digits.map((digit, index) => (
        <TextInput
          key={index}
          ref={(box) => {
            boxes.current[index] = box;
          }}
          testID={boxId ?? `textInput-otp${index + 1}`}
          accessibilityLabel={`Digit ${index + 1} of ${length}`}
          value={digit ?? ''}
          onChangeText={(text) => change(enterDigits(latest.current, index, text))}
          onKeyPress={({ nativeEvent }) => {
            if (nativeEvent.key === 'Backspace' && !latest.current[index])
              change(eraseDigit(latest.current, index));
          }}
          onFocus={() => setCurrent(index)}
          autoComplete="one-time-code"
          keyboardType="number-pad"
          selectTextOnFocus
          cursorColor={colors.INPUT_CURSOR_COLOR}
          style={[styles.box, current === index && styles.current, failed && styles.failed]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  box: {
    ...fonts.IBMPlexSansSemiBold(24),
    flex: 1,
    minWidth: 0,
    height: 56,
    padding: 0,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.WHITE,
    borderWidth: 1,
    borderRadius: 10,
    // The border shows the current box; browsers would add a frame.
    outlineStyle: 'solid',
    outlineWidth: 0,
    borderColor: colors.PALE_GRAY,
  },
  failed: { borderColor: colors.APP_RED },
  current: { borderWidth: 2, borderColor: colors.APP_GREEN },
});
