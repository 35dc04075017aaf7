/*
 * Takes the security code of a saved card and passes it to onPay when the button is pressed. The
 * code lives only in this component's state, and the input's view is handed to
 * hideSectionForUxCam, which concerns session recording.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { TextInput } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { exactRupees } from '@/helpers/money';
import { hideSectionForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { digitsOf } from './cardNumber';

/**
 * The button counts digits against these bounds: "12" keeps it disabled, "123" and "1234" enable
 * it. The upper bound is enforced by the input's maxLength.
 */
const SHORTEST = 3;
const LONGEST = 4;

type CvvAndPayProps = { amount: number; onPay: (cvv: string) => void };

/** Stands only in the open row: closing that forgets the code. */
export function CvvAndPay({ amount, onPay }: CvvAndPayProps) {
  // Kept as text, since a number would lose leading zeros: "012" must stay three characters. What
  // is typed goes through digitsOf first, because a numeric keyboard does not stop other
  // characters from being pasted.
  const [cvv, setCvv] = useState('');
  return (
    <View style={styles.row}>
      <View ref={hideSectionForUxCam} style={styles.frame}>
        <TextInput
          {...generateTestID('textInput-CVV')}
          accessibilityLabel="CVV"
          value={cvv}
          onChangeText={(text) => setCvv(digitsOf(text))}
          placeholder="CVV"
          placeholderTextColor={colors.placeholderTextColor}
          maxLength={LONGEST}
          keyboardType="numeric"
          autoComplete="cc-csc"
          secureTextEntry
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- it appears because somebody wants to fill it in
          autoFocus
          style={styles.field}
        />
      </View>
      <Button
        title={`PAY  ${exactRupees(amount)}`}
        disabled={cvv.length < SHORTEST}
        onPress={() => onPay(cvv)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12, paddingBottom: 12 },
  frame: { ...viewStyles.frame, width: 92 },
  field: { ...fonts.IBMPlexSansMedium(16), height: 44, paddingHorizontal: 12, color: colors.SHERPA_BLUE },
  button: { flex: 1 },
});
