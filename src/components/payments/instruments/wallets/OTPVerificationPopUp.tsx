/*
 * Shows the panel in which the code sent to the mobile number is entered to link a wallet. What is
 * typed goes from the boxes to useLinkingCode, which supplies the code so far, whether it is wrong
 * and whether linking is under way. The button opens once the code has its full length and gives
 * way to a spinner while linking runs. Resending, closing and the terms are left to the caller.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CodeBoxes } from '@/components/ui/CodeBoxes';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { GreyCrossIcon } from '@/components/ui/icons/GreyCrossIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { payment } from '@/config/strings/payments';
import { hideSectionForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { useLinkingCode } from './useLinkingCode';
import type { Linking } from './useWalletLinking';

/**
 * The caller owns the linking and decides what follows from each event; this panel only reports
 * them.
 */
type OTPVerificationPopUpProps = {
  /**
   * Supplies the length of the code and the mobile number. The text puts +91 before that number,
   * so it has to come without a country code.
   */
  linking: Linking;
  isPharmacy: boolean;
  /**
   * Not called from the markup but handed to useLinkingCode along with the linking.
   */
  onLinked: () => void;
  onPressResendOTP: () => void;
  onPressClosePopUp: () => void;
  /** Only for providers with terms of their own. */
  onPressTermConditions?: () => void;
};

/**
 * A wrong code both marks the boxes and brings up the alert, as the two read the same flag. Resend
 * and close stay available while linking runs, since only the link button is replaced by the
 * spinner. The line with the terms appears only when a handler for it was passed.
 */
export function OTPVerificationPopUp(props: OTPVerificationPopUpProps) {
  const { linking, onPressTermConditions } = props;
  // The bottom inset of the window is added to the panel's own 32, so an inset of 34 gives a
  // padding of 66 and keeps the last control clear of the screen's edge.
  const { bottom } = useWindowEdges();
  // The length also serves as the key of the boxes: if it changes, they are mounted afresh instead
  // of keeping digits from a code of another length. With a length of 6, five digits leave the
  // button disabled and the sixth enables it.
  const { otpLength: length } = linking;
  // Holds the typed code outside the boxes, so the button and the error message work from the same
  // state.
  const code = useLinkingCode(linking, props.isPharmacy, props.onLinked);

  return (
    <FormScrollView
      bounces={false}
      // The button shows above the keyboard, too.
      bottomOffset={325}
      keyboardShouldPersistTaps="always"
      style={styles.backdrop}
      contentContainerStyle={styles.layer}
    >
      <View style={[styles.panel, { paddingBottom: 32 + bottom }]}>
        <View style={styles.header}>
          <Text {...generateTestID('otpVerification')} role="heading" aria-level={1} style={styles.title}>
            OTP Verification
          </Text>
          <Touchable
            {...generateTestID('button-cross')}
            accessibilityLabel="Close"
            onPress={props.onPressClosePopUp}
          >
            <GreyCrossIcon style={styles.cross} />
          </Touchable>
        </View>
        <View ref={hideSectionForUxCam} style={styles.code}>
          <Text {...generateTestID('emterOTP')} style={styles.text}>
            Enter OTP
          </Text>
          <Text {...generateTestID('otpSent')} style={styles.note}>
            {`An OTP has been sent to your mobile number +91${linking.mobileNumber}`}
          </Text>
          <CodeBoxes
            key={length}
            length={length}
            boxId="textInput-createOTP"
            focusAfter={250}
            failed={code.isWrong}
            onChange={code.type}
          />
          {code.isWrong && (
            <Text role="alert" style={styles.wrong}>
              Incorrect OTP
            </Text>
          )}
          <Touchable
            {...generateTestID('button-resend')}
            opacity={0.5}
            onPress={props.onPressResendOTP}
            style={styles.resend}
          >
            <Text style={styles.link}>RESEND OTP</Text>
          </Touchable>
        </View>
        {code.isBusy ? (
          <ActivityIndicator color={colors.APP_GREEN} accessibilityLabel="Linking" style={styles.busy} />
        ) : (
          <Button
            title="LINK WALLET"
            testID="linkWallet"
            titleID="LINK WALLET"
            disabled={code.otp.length < length}
            onPress={code.link}
          />
        )}
        {onPressTermConditions && (
          <Touchable
            {...generateTestID('button-terms')}
            role="link"
            opacity={0.5}
            onPress={onPressTermConditions}
            style={styles.terms}
          >
            <Text style={styles.note}>
              {payment.tAndCMainText}
              <Text style={styles.highlighted}>{payment.tAndCSubText}</Text>
            </Text>
          </Touchable>
        )}
      </View>
    </FormScrollView>
  );
}

/**
 * The layer grows to at least the full height and pushes its content to the end, which keeps the
 * panel at the bottom while a taller one can still scroll. In the panel the padding follows the
 * spread sheet style, so it wins over a padding set there; the bottom value is then replaced by
 * the one computed with the inset.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  layer: { flexGrow: 1, justifyContent: 'flex-end' },
  panel: {
    ...viewStyles.sheet,
    padding: 16,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 24, color: colors.SHERPA_BLUE },
  cross: { width: 20, height: 20 },
  code: { gap: 12, marginTop: 20, marginBottom: 8 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  note: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  wrong: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.FAILURE_STATUS_TEXT },
  resend: { alignSelf: 'flex-start', justifyContent: 'center', height: 32 },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.SKY_BLUE },
  busy: { height: 40 },
  terms: { marginTop: 12 },
  highlighted: { ...fonts.IBMPlexSansMedium(13), color: colors.SKY_BLUE },
});
