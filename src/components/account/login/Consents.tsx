/*
 * Draws the checkbox rows of the login: one about tips on WhatsApp, one for agreeing to the terms
 * and the privacy policy. The agreement belongs to the caller, who passes its value in and is told
 * of each press. The terms and the policy are links within the sentence, with callbacks of their
 * own, so reading them does not toggle the box.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WhatsAppIcon } from '@/components/ui/icons/WhatsAppIcon';
import { InputCheckBox } from '@/components/ui/InputCheckBox';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { login } from '@/config/strings/login';
import { generateTestID } from '@/helpers/testId';
import { loginTexts } from './texts';

/**
 * The box for the agreement shows `consent` as given, so it changes only when the caller answers
 * `onToggleConsent` with a new value.
 */
type ConsentsProps = {
  consent: boolean;
  onToggleConsent: () => void;
  onPressTerms: () => void;
  onPressPrivacy: () => void;
};

/**
 * The words stand beside the boxes, not in them, so each box repeats them in its label for screen
 * readers. The sentence is a wrapping row of separate pieces, which lets each link be pressed by
 * itself.
 */
export function Consents({ consent, onToggleConsent, onPressTerms, onPressPrivacy }: ConsentsProps) {
  const [whatsApp, setWhatsApp] = useState(true);
  return (
    <View style={styles.rows}>
      <View style={styles.row}>
        <InputCheckBox
          checked={whatsApp}
          onClick={() => setWhatsApp(!whatsApp)}
          accessibilityLabel={`${loginTexts.whatsAppTips} WhatsApp`}
        />
        <Words text={loginTexts.whatsAppTips} />
        <WhatsAppIcon style={styles.whatsApp} />
      </View>
      <View style={styles.row}>
        <InputCheckBox
          checked={consent}
          onClick={onToggleConsent}
          accessibilityLabel={`${login.bySigningUp} ${login.termsAndCondition} ${login.and} ${login.privacyPolicy}`}
        />
        <View style={styles.sentence}>
          <Words text={login.bySigningUp} />
          <Link text={login.termsAndCondition} onPress={onPressTerms} />
          <Words text={login.and} />
          <Link text={login.privacyPolicy} onPress={onPressPrivacy} />
          <Words text={login.ofVelorahub} />
        </View>
      </View>
    </View>
  );
}

const Words = ({ text }: { text: string }) => <Text style={styles.words}>{text}</Text>;

/**
 * The test id is made from the text, so new wording changes it too.
 */
const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable {...generateTestID(`button-${text}`)} role="link" accessibilityLabel={text} onPress={onPress}>
    <Text style={[styles.words, styles.link]}>{text}</Text>
  </Touchable>
);

/**
 * `columnGap` stands in for the spaces between the pieces of the sentence. `link` is applied after
 * `words`, so its font wins over the regular one.
 */
const styles = StyleSheet.create({
  rows: { gap: 4, marginTop: 20 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 36, columnGap: 4 },
  sentence: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  words: { ...fonts.IBMPlexSansRegular(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansMedium(13), textDecorationLine: 'underline' },
  whatsApp: { width: 18, height: 18 },
});
