/*
 * Takes a mobile number of ten characters and hands it on once isValidPhoneNumber accepts it. The
 * field starts with the number of the current patient, and an edit passes through type, which
 * cleans the text and lifts an earlier refusal. A spinner replaces the button while the code is
 * being fetched.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { payment } from '@/config/strings/payments';
import { isValidPhoneNumber } from '@/helpers/phoneNumber';
import { hideSectionForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { useCurrentPatient } from '@/providers/patients';
import { CardField } from '../cards/CardField';

const LENGTH = 10;

type WalletMobileNumberInputProps = {
  onGetOTPClicked: (mobileNumber: string) => void;
  isFetchingOTP: boolean;
};

/** The mobile number that a wallet knows its owner by. */
export function WalletMobileNumberInput({ onGetOTPClicked, isFetchingOTP }: WalletMobileNumberInputProps) {
  const patient = useCurrentPatient();
  // The initializer runs on the first render only, so a patient who changes later does not
  // overwrite what was typed. The prefix has to go because the field holds ten characters:
  // +919616520002 becomes 9616520002.
  const [number, setNumber] = useState(() => patient?.mobileNumber?.replace('+91', '') ?? '');
  const [isRefused, setIsRefused] = useState(false);
  // A number still being typed is not called wrong: 5123 is marked only after a press has refused
  // it. At full length the check runs at once, so 5123456789 is marked without a press.
  const isWrong = isRefused || (number.length === LENGTH && !isValidPhoneNumber(number));
  function type(text: string) {
    // Points and commas are dropped, but a blank stays and uses up one of the ten places, so 91234
    // 5678 has full length and is still wrong.
    setNumber(text.replace(/[.,]/g, ''));
    // The button is disabled while the number is wrong, so a refusal that outlasted the edit would
    // lock it.
    setIsRefused(false);
  }
  return (
    <View ref={hideSectionForUxCam} style={styles.row}>
      <CardField
        testID="textInput-walletNumber"
        placeholder="Mobile number"
        value={number}
        onChangeText={type}
        maxLength={LENGTH}
        keyboardType="numeric"
        autoComplete="tel"
        // oxlint-disable-next-line jsx-a11y/no-autofocus -- it appears because somebody wants to fill it in
        autoFocus
        isWrong={isWrong}
        style={styles.field}
      />
      {isFetchingOTP ? (
        <ActivityIndicator
          color={colors.APP_GREEN}
          accessibilityLabel="Sending the code"
          style={styles.otp}
        />
      ) : (
        <Touchable
          {...generateTestID('button-getOTP')}
          disabled={isWrong}
          opacity={0.5}
          onPress={() => (isValidPhoneNumber(number) ? onGetOTPClicked(number) : setIsRefused(true))}
          style={[styles.otp, isWrong && styles.dimmed]}
        >
          <Text style={styles.otpText}>{payment.getOTP}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingBottom: 12,
  },
  field: { flex: 1, minWidth: 130 },
  otp: { width: 60, height: 48, alignItems: 'flex-end', justifyContent: 'center' },
  dimmed: { opacity: 0.5 },
  otpText: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.SKY_BLUE },
});
