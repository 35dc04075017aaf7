/*
 * Shows the page for typing in the one-time code, with a masked phone number and a way to ask for
 * another code. The number and the request's id come from the previous page as route parameters;
 * useCode keeps the typed code, the countdown and the requests. This component decides what is
 * drawn and how the page is left.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useBackPress } from '@/components/ui/useBackPress';
import { generateTestID } from '@/helpers/testId';
import { isValidText } from '@/helpers/validation';
import type { CodeParams } from './registry';
import { RegistryPage } from './RegistryPage';
import { useCode } from './useCode';

/**
 * Covers as many characters as it is long, here 8. For +911234567890 the slice drops "+9112345",
 * and the page shows XXXXXXXX67890.
 */
const MASK = 'XXXXXXXX';

/** Takes the code that the government's registry has sent. */
export function CowinCertificateGetOTP() {
  const navigation = useNavigation();
  // The default keeps the page from throwing when it is opened without parameters; the number is
  // then empty and the mask stands alone.
  const { params = {} } = useRoute<RouteProp<{ Code: CodeParams | undefined }>>();
  const { phoneNo = '', onPressBack } = params;
  const code = useCode(params);
  // Shown while seconds remain. At 0 the condition below turns false and the resend link takes its
  // place.
  const wait = `Resend OTP in 0:${code.secondsLeft}`;

  // Runs the opener's callback, if there is one, before the page goes. The header and the device's
  // back button share it, so both leave in the same way.
  function goBack() {
    onPressBack?.();
    navigation.goBack();
  }
  // Tied to focus because a stack keeps covered pages mounted, and this one must not answer a back
  // press meant for a page above it.
  useBackPress(useIsFocused(), goBack);

  // The field is controlled, so text that isValidText rejects leaves the old value in place.
  return (
    <RegistryPage
      title="CoWin OTP VERIFICATION"
      lead={`An OTP has been sent to ${MASK}${phoneNo.slice(MASK.length)}`}
      canSubmit={code.otp !== ''}
      isBusy={code.isBusy}
      onSubmit={code.submit}
      onBack={goBack}
    >
      <TextInputComponent
        label="OTP"
        placeholder="Enter the OTP"
        keyboardType="numeric"
        maxLength={6}
        value={code.otp}
        onChangeText={(text) => isValidText(text) && code.setOtp(text)}
        onSubmitEditing={code.submit}
        textInputprops={{ autoComplete: 'one-time-code', textContentType: 'oneTimeCode' }}
      />
      <View style={styles.resend}>
        {code.secondsLeft ? (
          <Text style={styles.wait}>{wait}</Text>
        ) : (
          <Touchable {...generateTestID('RESEND OTP')} onPress={code.resend}>
            <Text style={styles.link}>RESEND OTP</Text>
          </Touchable>
        )}
      </View>
    </RegistryPage>
  );
}

const styles = StyleSheet.create({
  resend: { alignItems: 'flex-end' },
  wait: { ...fonts.IBMPlexSansRegular(14), color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SKY_BLUE },
});
