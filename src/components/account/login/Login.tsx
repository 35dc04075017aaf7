/*
 * Draws the sign-in page: a logo, a carousel, the mobile number field, a button, a place for a
 * referral code, and the consents. The number, the consent, the error and the progress of the
 * request live in useLogin, whose values and handlers are handed down to the parts; what is kept
 * here only concerns layout. The carousel, the referral code and the offline popup are lazy
 * components, each inside its own Suspense, so waiting for one of them leaves the rest of the page
 * usable. FirstSlide is imported directly and fills the carousel's place until its code is there.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { lazy, Suspense, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { firstScreenStands } from '@/common/firstScreen';
import { patiently } from '@/common/patiently';
import type { SignInParams } from '../signIn/useSignIn';
import { Button } from '@/components/ui/Button';
import { FloatingLabelInputComponent } from '@/components/ui/FloatingLabelInputComponent';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { BlueTick } from '@/components/ui/icons/BlueTick';
import { Picture } from '@/components/ui/Picture';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useKeyboardShown } from '@/components/ui/useKeyboardShown';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { login as words } from '@/config/strings/login';
import { centred } from './centredField';
import { Consents } from './Consents';
import { numberFocused } from './events';
import { animateGap, gapStyle } from './gapMotion';
import { NUMBER_LENGTH } from './model';
import { FirstSlide } from './LoginSlide';
import { loginTexts } from './texts';
import { useLogin } from './useLogin';

/**
 * The import stands inside a function, so the script is fetched at the first call and not together
 * with login.
 */
const later = () => import('./later');

const NoInterNetPopup = lazy(async () => {
  // lazy expects a module with a default export, but the popup is a named one, so it is wrapped as
  // the default. useLogin fetches the same script before it sets offline, so there is normally
  // nothing left to wait for when the popup is rendered.
  const { NoInterNetPopup: popup } = await (await later()).noInternet();
  return { default: popup };
});
// Without a connection login shows without these two, which follow once there is one.
const ReferralCode = lazy(async () => {
  await firstScreenStands;
  return patiently(async () => (await later()).referralCode());
});
// On phones its code is there at once: running it may not hold up the first picture of login.
const LoginCarousel = lazy(async () => {
  // requestAnimationFrame gets the promise's resolve as its callback, so this waits for the next
  // frame. The Suspense around the carousel shows FirstSlide meanwhile.
  await new Promise(requestAnimationFrame);
  return patiently(async () => (await later()).carousel());
});

/**
 * The gap stands both above and below the title, so focusing the field wins (30 - 5) * 2 = 50
 * points of height for the form.
 */
const RESTING_GAP = 30;
const FOCUSED_GAP = 5;
/**
 * Added to 16, these two make the scroll view's bottomOffset: 40 + 24 + 16 = 80. BUTTON_GAP is
 * also the button's top margin, while BUTTON_HEIGHT sizes nothing itself and has to follow the
 * height of the button.
 */
const BUTTON_HEIGHT = 40;
const BUTTON_GAP = 24;

export function Login(params: Partial<SignInParams>) {
  const login = useLogin(params);
  // The banners get at least 40% of this, so 320 in a window 800 high. That room is kept while the
  // slides load and also when there are none, so the form below does not jump.
  const { height } = useWindowDimensions();
  const keyboardShown = useKeyboardShown();
  const edges = useWindowEdges();
  const [gap, setGap] = useState(RESTING_GAP);
  const changeGap = (next: number) => {
    // Has to come before setGap, because configureNext animates the layout change that follows it.
    // In browsers this call does nothing and the transition in gapStyle does the work.
    animateGap();
    setGap(next);
  };

  return (
    <LinearGradient colors={[colors.LIGHT_BLUE_TWO, colors.WHITE]} style={styles.screen}>
      <FormScrollView
        // Keeps the button above the keyboard, together with the field.
        bottomOffset={BUTTON_HEIGHT + BUTTON_GAP + 16}
        contentContainerStyle={[
          styles.content,
          { paddingTop: 16 + edges.top, paddingBottom: 24 + edges.bottom },
          keyboardShown && styles.lifted,
        ]}
      >
        <Picture source={require('@/images/velora_logo.webp')} style={styles.logo} resizeMode="contain" />
        <View style={[styles.banners, { minHeight: height * 0.4 }]}>
          <Suspense fallback={<FirstSlide />}>
            <LoginCarousel />
          </Suspense>
        </View>
        <View style={styles.form}>
          <View style={[gapStyle, { height: gap }]} />
          <View style={[gapStyle, { marginBottom: gap }]}>
            <Text role="heading" aria-level={1} style={styles.title}>
              {words.signin_signup}
            </Text>
          </View>
          {login.error !== '' && (
            <Text role="alert" style={styles.error}>
              {login.error}
            </Text>
          )}
          <FloatingLabelInputComponent
            label={words.mobile_placeholder}
            value={login.number}
            onChangeText={login.type}
            onSubmitEditing={login.submit}
            onFocusEventTrigger={() => {
              numberFocused();
              // The onBlur handler below is the counterpart that brings the resting gap back.
              changeGap(FOCUSED_GAP);
            }}
            keyboardType="numeric"
            maxLength={NUMBER_LENGTH}
            editable
            conatinerstyles={styles.field}
            labelStyle={centred.label}
            inputStyle={[centred.text, styles.number]}
            icon={login.number.length === NUMBER_LENGTH && <BlueTick style={styles.tick} />}
            textInputprops={{ autoComplete: 'tel-national', onBlur: () => changeGap(RESTING_GAP) }}
          />
          <Button title={loginTexts.continue} onPress={login.submit} style={styles.button} />
          <View style={styles.referral}>
            <Suspense fallback={null}>
              <ReferralCode />
            </Suspense>
          </View>
          <Consents
            consent={login.consent}
            onToggleConsent={login.toggleConsent}
            onPressTerms={login.openTerms}
            onPressPrivacy={login.openPrivacy}
          />
        </View>
      </FormScrollView>
      {login.requesting && <Spinner />}
      {login.offline && (
        <Suspense>
          <NoInterNetPopup onClickClose={login.closeOffline} />
        </Suspense>
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1 },
  lifted: { marginTop: -35 },
  logo: { width: 77, height: 57, alignSelf: 'center' },
  // Below the slides stand the bars that count them.
  banners: { justifyContent: 'center', paddingBottom: 20 },
  form: { width: '100%', maxWidth: 440, alignSelf: 'center', paddingHorizontal: 24 },
  title: { ...fonts.IBMPlexSansSemiBold(20), lineHeight: 28, textAlign: 'center', color: colors.SHERPA_BLUE },
  error: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 18,
    marginBottom: 8,
    textAlign: 'center',
    color: colors.APP_RED,
  },
  field: { marginTop: 6 },
  number: { letterSpacing: 1 },
  tick: { width: 20, height: 20 },
  button: { marginTop: BUTTON_GAP },
  // Keeps room for the referral code, which may show late: nothing must move under the user's finger.
  referral: { minHeight: 67 },
});
