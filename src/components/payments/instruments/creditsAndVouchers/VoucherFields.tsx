/*
 * Shows the two inputs for a voucher's number and PIN, each with a line for its fault below. The
 * values and their checks live in the typed object from useVoucher; what is kept here is which
 * field was focused last. Each change goes straight to typed, and a complete number also moves the
 * focus on to the PIN. Both inputs sit in a View whose ref is hideSectionForUxCam, and a further
 * input for voucher data would need the same.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { Keyboard, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { News } from '@/components/ui/News';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { TouchArea } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import { vouchers } from '@/config/strings/vouchers';
import { hideSectionForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import type { TypedVoucher } from './useVoucher';
import { isWholeNumber, LONGEST, writtenVoucher } from './voucher';

type Field = 'number' | 'pin';

/** Browsers also report the taps on the fields, which must not lose the focus by them. */
const dismiss = ({ target }: GestureResponderEvent) => {
  // The tag name is compared because a browser's event target is a DOM element. On a phone the
  // target is no INPUT element, so a tap that arrives here closes the keyboard.
  if ((target as { tagName?: string }).tagName !== 'INPUT') Keyboard.dismiss();
};

export function VoucherFields({ typed }: { typed: TypedVoucher }) {
  const pinField = useRef<ComponentRef<typeof TextInput>>(null);
  const [focused, setFocused] = useState<Field>();
  const { state, fault } = typed;
  // The PIN has its own message, while the number's line shows typed.fault, which also covers a
  // failed request. The number's red border follows isNumberValid alone, so a text can stand there
  // without it.
  const pinFault = state.isPinValid ? '' : vouchers.incorrectPin;

  // Builds the props that both inputs share; what is specific to one is added after the spread. In
  // the style list the fault comes last, so a focused field with a fault keeps the thicker border
  // but takes the failure colour.
  const field = (name: Field, label: string, hasFault: boolean) => ({
    ...generateTestID(`textInput-${label}`),
    accessibilityLabel: label,
    placeholder: label,
    placeholderTextColor: colors.placeholderTextColor,
    keyboardType: 'numeric' as const,
    autoCorrect: false,
    onFocus: () => setFocused(name),
    style: [styles.field, focused === name && styles.focused, hasFault && styles.wrong],
  });

  return (
    <TouchArea opacity={1} onPress={dismiss} style={styles.fields}>
      <View ref={hideSectionForUxCam}>
        <TextInput
          {...field('number', vouchers.cardNumber, !state.isNumberValid)}
          value={typed.written}
          onChangeText={(text) => {
            // First, since verifying closes the keyboard.
            if (isWholeNumber(writtenVoucher(text))) pinField.current?.focus();
            typed.typeNumber(text);
          }}
          maxLength={LONGEST}
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- it appears because somebody wants to fill it in
          autoFocus
        />
      </View>
      <Fault text={fault} />
      <View ref={hideSectionForUxCam}>
        <TextInput
          {...field('pin', vouchers.enterPin, !!pinFault)}
          ref={pinField}
          value={typed.pin}
          onChangeText={typed.typePin}
          maxLength={AppConfig.Configuration.VOUCHER_CVV_LENGTH}
          secureTextEntry
        />
      </View>
      <Fault text={pinFault} />
    </TouchArea>
  );
}

/**
 * The status element stays mounted while its text is empty, so that a message appears inside a
 * region that assistive technology already knows. Its minimum height of 24 has room for one line
 * of 16, which keeps the fields from jumping.
 */
const Fault = ({ text }: { text: string }) => (
  <News role="status" style={styles.message}>
    {!!text && <Text style={styles.fault}>{text}</Text>}
  </News>
);

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 12 },
  field: {
    ...fonts.IBMPlexSansMedium(16),
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.D4_GRAY,
    color: colors.SHERPA_BLUE,
  },
  focused: { borderWidth: 2, borderColor: colors.INPUT_BORDER_SUCCESS },
  wrong: { borderColor: colors.INPUT_BORDER_FAILURE },
  message: { minHeight: 24, justifyContent: 'center' },
  fault: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, color: colors.INPUT_FAILURE_TEXT },
});
