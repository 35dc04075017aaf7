/*
 * Shows the second step of the registration, where the user enters the code, asks for another or
 * submits. The entry, the lock on resending and the actions all come from the work object, so the
 * page keeps no state of its own. While resending is locked, a countdown runs beside it.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CountDownTimer } from '@/components/ui/CountDownTimer';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';
import { pageStyles } from './pageStyles';
import type { RegistrationWork } from './useRegistration';

/**
 * Limits the entry and also opens the submit button: after five characters it is still disabled,
 * the sixth enables it.
 */
const LENGTH = 6;
/**
 * Three minutes. When they are over, the countdown calls unlockResend, which gives the button its
 * handler and takes the countdown off the page.
 */
const RESEND_SECONDS = 180;

/** Takes the code that the registry has sent. */
export function CodePage({ work }: { work: RegistrationWork }) {
  // The text above the entry shows just the last four characters of the phone: '+919830140009'
  // appears as 'XXX XXX 0009'.
  const { form, otp, isResendLocked } = work;
  return (
    <View style={pageStyles.page}>
      <View style={pageStyles.card}>
        <Text style={pageStyles.text}>{`An OTP has been sent to XXX XXX ${form.phone.slice(-4)}`}</Text>
        <TextInputComponent
          label="OTP"
          placeholder="Enter the OTP"
          keyboardType="numeric"
          maxLength={LENGTH}
          value={otp}
          onChangeText={work.setOtp}
        />
        <View style={styles.row}>
          <TextButton
            title="Resend OTP"
            aria-disabled={isResendLocked}
            onPress={isResendLocked ? undefined : work.resend}
            style={isResendLocked && viewStyles.disabled}
          />
          {isResendLocked && (
            <CountDownTimer timer={RESEND_SECONDS} onStopTimer={work.unlockResend} style={styles.time} />
          )}
        </View>
      </View>
      <Text style={pageStyles.text}>
        There might be some delay in receiving the OTP due to heavy traffic.
      </Text>
      <Button title={vaccineBooking.submit_title} disabled={otp.length !== LENGTH} onPress={work.submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  time: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
});
