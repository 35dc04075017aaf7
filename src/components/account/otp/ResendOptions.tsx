/*
 * Shows a countdown until another code may be asked for, then two buttons that request it by call
 * or by SMS. The parent owns the switch between the two: the end of the countdown calls onReady,
 * upon which the parent sets shown, and a started resend clears it again.
 */
import { StyleSheet, View } from 'react-native';
import { CountDownTimer } from '@/components/ui/CountDownTimer';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { login } from '@/config/strings/login';
import { generateTestID } from '@/helpers/testId';

const WAIT_SECONDS = 30;

type ResendOptionsProps = {
  shown: boolean;
  /** The countdown has ended. */
  onReady: () => void;
  onPressCall: () => void;
  onPressSms: () => void;
};

export function ResendOptions({ shown, onReady, onPressCall, onPressSms }: ResendOptionsProps) {
  // The countdown exists only in this branch, so each return to it mounts a new timer that starts
  // from 30 seconds again.
  if (!shown)
    return (
      <View style={styles.wait}>
        <Text style={styles.text}>{login.resend_otp_text}</Text>
        <CountDownTimer timer={WAIT_SECONDS} showSeconds onStopTimer={onReady} style={styles.time} />
      </View>
    );
  return (
    <View>
      <Text style={styles.text}>{login.otp_not_received}</Text>
      <View style={styles.buttons}>
        <Option name="otpCall" title={login.resend_on_call} onPress={onPressCall} />
        <Option name="sendOnSms" title={login.resend_on_sms} onPress={onPressSms} />
      </View>
    </View>
  );
}

/**
 * The name serves only the test ID, where 'otpCall' becomes 'button-otpCall'; the title is both
 * the visible text and the accessibility label.
 */
const Option = ({ name, title, onPress }: { name: string; title: string; onPress: () => void }) => (
  <Touchable
    {...generateTestID(`button-${name}`)}
    accessibilityLabel={title}
    onPress={onPress}
    style={styles.button}
  >
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  wait: { flexDirection: 'row', justifyContent: 'center' },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
  time: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 16 },
  button: {
    flex: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.SKY_BLUE,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SKY_BLUE },
});
