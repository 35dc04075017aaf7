/*
 * Draws the input for a coupon code, its send control and its error line. It keeps no state: text,
 * error and the right to send come from the picker, and typing and sending go back to it. An error
 * turns the border, cursor and selection red and adds a line below with the role of an alert.
 */
import { StyleSheet, View } from 'react-native';
import { SearchSendIcon } from '@/components/ui/icons/SearchSendIcon';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { CouponPicker } from './useCouponPicker';

/**
 * Handed to the input as maxLength, which ends typing at this many characters.
 */
const LONGEST = 20;

type CodeFieldProps = {
  picker: CouponPicker;
  placeholder?: string;
  /** Stands in place of the arrow. */
  sendText?: string;
};

/** Takes a code that is not in the list. */
export function CodeField({ picker, placeholder = 'Enter coupon code', sendText }: CodeFieldProps) {
  // Two separate questions: hasSendButton decides whether the control is there at all, canSend
  // whether it can be pressed. With only the first true it stays in view, disabled.
  const { code, error, hasSendButton, canSend } = picker;
  return (
    <View style={styles.box}>
      <TextInputComponent
        placeholder={placeholder}
        value={code}
        onChangeText={picker.type}
        maxLength={LONGEST}
        autoCapitalize="characters"
        inputStyle={[styles.input, !!sendText && styles.besideText, !!error && styles.wrong]}
        textInputprops={error ? { cursorColor: colors.APP_RED, selectionColor: colors.APP_RED } : undefined}
        icon={
          hasSendButton && (
            <Touchable
              {...generateTestID('button-sendCoupon')}
              accessibilityLabel="Apply the code"
              aria-disabled={!canSend}
              disabled={!canSend}
              hitSlop={10}
              onPress={picker.send}
              style={!canSend && viewStyles.disabled}
            >
              {sendText ? <Text style={styles.send}>{sendText}</Text> : <SearchSendIcon />}
            </Touchable>
          )
        }
      />
      {!!error && (
        <Text {...generateTestID('couponError')} role="alert" style={styles.error}>
          {error}
        </Text>
      )}
    </View>
  );
}

/**
 * The besideText style follows input in the list and so replaces its right padding, 60 for 40: a
 * word needs more room than the arrow, and the code should not run beneath it.
 */
const styles = StyleSheet.create({
  box: { paddingHorizontal: 20, paddingBottom: 12, backgroundColor: colors.WHITE },
  input: { paddingRight: 40 },
  besideText: { paddingRight: 60 },
  wrong: { borderBottomColor: colors.APP_RED },
  send: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.APP_YELLOW },
  error: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.DEEP_RED },
});
