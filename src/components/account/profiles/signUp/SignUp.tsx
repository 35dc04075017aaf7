/*
 * Draws the sign-up form and leaves its behaviour to `useSignUp`, which supplies the form state,
 * the referral code, the consent and the handlers. The header, headings and offers stay in place
 * at the top and the SAVE button at the bottom, while the fields scroll between them. Presses and
 * edits go to the hook, and its new state comes back as the next drawing; the component keeps no
 * state of its own.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { isReadyToSave } from '@/components/shared/people/form/model';
import { ProfileFields } from '@/components/shared/people/form/ProfileFields';
import { Button } from '@/components/ui/Button';
import { FloatingLabelInputComponent } from '@/components/ui/FloatingLabelInputComponent';
import { BackArrow } from '@/components/ui/icons/BackArrow';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { WhatsAppIcon } from '@/components/ui/icons/WhatsAppIcon';
import { InputCheckBox } from '@/components/ui/InputCheckBox';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { VeloraLogo } from '@/components/ui/VeloraLogo';
import { registerationScreenData as texts } from '@/config/strings/signUp';
import { generateTestID } from '@/helpers/testId';
import { OfferCarousel } from './OfferCarousel';
import { useSignUp, type SignUpParams } from './useSignUp';

/** Collects a person's details for the profile of a signed-in mobile number. */
export function SignUp() {
  // The route may be opened without params. The default {} then lets `useSignUp` take `patient`
  // out of its argument, where undefined would throw.
  const { params = {} } = useRoute<RouteProp<{ SignUp: SignUpParams | undefined }>>();
  // `referral.isAskedFor` is false until the device check has answered, so the code field can
  // appear after the rest of the form. Its tick shows for any code that is not empty, and says
  // nothing about whether the code is valid. SAVE stays disabled until `isReadyToSave` accepts the
  // form. The spinner follows `state.isBusy`, and while that is true `goBack` does nothing.
  const { state, referral, whatsappOptIn, toggleWhatsapp, goBack, submit } = useSignUp(params);

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <Touchable
          {...generateTestID('button-logoOrBAck')}
          accessibilityLabel="Back"
          hitSlop={20}
          onPress={goBack}
        >
          <BackArrow />
        </Touchable>
        <VeloraLogo resizeMode="contain" style={styles.logo} />
      </View>
      <View style={styles.headings}>
        <Text role="heading" aria-level={1} style={styles.heading}>
          {texts.headerOneHeading}
        </Text>
        <Text style={styles.subHeading}>{texts.headerTwoHeading}</Text>
      </View>
      <OfferCarousel />
      <KeyboardRoom style={styles.fill}>
        <ScrollView bounces={false} style={styles.fill}>
          <ProfileFields state={state} genderTestId={(gender) => `button-${gender}`}>
            {referral.isAskedFor && (
              <FloatingLabelInputComponent
                label={texts.referralLabel}
                value={referral.code}
                onChangeText={referral.setCode}
                maxLength={25}
                conatinerstyles={styles.referral}
                icon={referral.code !== '' && <GreenTickIcon />}
              />
            )}
            <View style={styles.consent}>
              <InputCheckBox
                checked={whatsappOptIn}
                onClick={toggleWhatsapp}
                label={texts.personalisedWhatsAppTips}
              />
              <WhatsAppIcon style={styles.whatsApp} />
            </View>
          </ProfileFields>
        </ScrollView>
      </KeyboardRoom>
      <StickyBottomComponent position={false}>
        <Button title="SAVE" disabled={!isReadyToSave(state.form)} onPress={submit} />
      </StickyBottomComponent>
      <Spinner visible={state.isBusy} />
    </View>
  );
}

/**
 * `fill` is needed on both the keyboard container and the scroll view: each takes the height that
 * is left, which keeps SAVE at the bottom and makes long content scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  fill: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 20, paddingTop: 12 },
  logo: { width: 62, height: 46 },
  headings: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 8 },
  heading: { ...fonts.IBMPlexSansSemiBold(20), lineHeight: 28, color: colors.SHERPA_BLUE },
  subHeading: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  referral: { marginTop: 12 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 24 },
  whatsApp: { width: 20, height: 20 },
});
