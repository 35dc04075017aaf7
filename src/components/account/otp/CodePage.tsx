/*
 * Shows the page on which the user enters the one-time code, or leads on when no code was
 * requested. The parameters are checked first: only a request with a loginId reaches the form,
 * whose hook verifies the code, counts the tries and sends new codes. The form keeps no state of
 * its own; it draws what the hook returns and hands back filled codes, resend presses and the end
 * of the countdown.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { goTo } from '@/helpers/goTo';
import { useAuth } from '@/providers/Auth';
import { PubSubTypes } from '@/common/pubSubTypes';
import { FirstRoutes } from '@/common/firstRoutes';
import { BackArrow } from '@/components/ui/icons/BackArrow';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { VeloraLogo } from '@/components/ui/VeloraLogo';
import { login } from '@/config/strings/login';
import { generateTestID } from '@/helpers/testId';
import { publish } from '@/platform/bus';
import { CodeBoxes } from '@/components/ui/CodeBoxes';
import { FetchingDetails } from './FetchingDetails';
import { toneOf } from '@/components/ui/oneTimeCode';
import { ScrollView } from '@/components/ui/ScrollView';
import { ResendOptions } from './ResendOptions';
import { useOtpVerification, type CodeRequest } from './useOtpVerification';

type CodePageProps = {
  request: Partial<CodeRequest> | undefined;
  /** Whether the page is in front: only then it takes the back key. */
  isShown: boolean;
};

/** Asks for the one-time code. Shows before the navigator is there, so it opens screens by messages over the bus. */
export const CodePage = ({ request, isShown }: CodePageProps) =>
  isCodeRequest(request) ? <CodeScreen request={request} isShown={isShown} /> : <NoCodeAsked />;

/**
 * A missing or empty loginId counts as no request. Only this field is tested, so the others rest
 * on what the opener of the page passed.
 */
const isCodeRequest = (request: Partial<CodeRequest> | undefined): request is CodeRequest =>
  Boolean(request?.loginId);

/** Leads on from a page that was opened by its address in a browser: no code was asked for. */
function NoCodeAsked() {
  const { authToken } = useAuth();
  // Runs again when authToken changes, so a session that becomes known after the first run still
  // publishes Home.
  useEffect(() => {
    if (authToken) publish(PubSubTypes.Home);
    else goTo({ name: FirstRoutes.Login, isReset: true });
  }, [authToken]);
  return <Spinner />;
}

/**
 * A component of its own, because its hook needs a complete request and hooks may not be called
 * conditionally inside CodePage.
 */
function CodeScreen({ request, isShown }: { request: CodeRequest; isShown: boolean }) {
  const otp = useOtpVerification(request, isShown);
  // The tone is derived from the status text, so there is no separate failure flag to keep in step
  // with it. It picks the colour of the text and marks the boxes as failed.
  const tone = toneOf(otp.status);

  // A new boxes.key makes React mount CodeBoxes afresh, which is how the typed code is cleared.
  // The overlays come after the ScrollView so that they lie above it. As step holds one value at a
  // time, FetchingDetails and the plain Spinner never show together.
  return (
    <LinearGradient colors={[colors.LIGHT_BLUE_TWO, colors.WHITE]} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.top}>
          <Touchable
            {...generateTestID('button-logoOrBAck')}
            accessibilityLabel="Back"
            onPress={otp.openLogin}
            style={styles.back}
          >
            <BackArrow />
          </Touchable>
          <VeloraLogo resizeMode="contain" />
        </View>
        <View style={styles.form}>
          <Text role="heading" aria-level={1} style={styles.title}>
            {login.otp_title}
          </Text>
          <Text style={styles.description}>{login.type_otp_text}</Text>
          <Text role="status" style={[styles.status, tones[tone]]}>
            {otp.status}
          </Text>
          <CodeBoxes
            key={otp.boxes.key}
            takesFocus={otp.boxes.takesFocus}
            failed={tone === 'failure'}
            onFilled={otp.verify}
          />
          {otp.trouble !== '' && (
            <Text role="alert" style={styles.trouble}>
              {otp.trouble}
            </Text>
          )}
          <View style={styles.resend}>
            <ResendOptions
              shown={otp.canResend}
              onReady={otp.offerResend}
              onPressCall={otp.resend.onCall}
              onPressSms={otp.resend.onSms}
            />
          </View>
        </View>
      </ScrollView>
      {otp.step === 'signingIn' && <FetchingDetails />}
      {otp.step === 'verifying' && <Spinner />}
      {otp.offline && <NoInterNetPopup onClickClose={otp.closeOffline} />}
    </LinearGradient>
  );
}

/**
 * The back button is positioned absolutely within top, so it takes no space and the logo stays
 * centred. flexGrow lets short content fill the screen while longer content still scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 16, paddingBottom: 24 },
  top: { alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: 20, top: 0, bottom: 0, justifyContent: 'center' },
  form: { width: '100%', maxWidth: 440, alignSelf: 'center', paddingHorizontal: 24, marginTop: 48 },
  title: { ...fonts.IBMPlexSansSemiBold(24), lineHeight: 32, textAlign: 'center', color: colors.SHERPA_BLUE },
  description: {
    ...fonts.IBMPlexSansRegular(15),
    lineHeight: 22,
    maxWidth: 260,
    marginTop: 8,
    alignSelf: 'center',
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  status: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 20,
    marginTop: 32,
    marginBottom: 16,
    textAlign: 'center',
  },
  trouble: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 20,
    marginTop: 16,
    textAlign: 'center',
    color: colors.APP_RED,
  },
  resend: { marginTop: 32 },
});

const tones = StyleSheet.create({
  information: { color: colors.SKY_BLUE },
  success: { color: colors.COMPLETE_STATUS_TEXT },
  failure: { color: colors.APP_RED },
});
