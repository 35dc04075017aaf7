/*
 * Shows a card over the page with a field for the email address. The address from the current
 * patient's profile fills the field at first and decides the wording. Each change of the text is
 * trimmed and checked, and the button hands the address to the caller once the check has passed.
 * The popup does not close itself: the caller has to take it away in both callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GrayEditIcon } from '@/components/ui/icons/GrayEditIcon';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { isSatisfyingEmailRegex } from '@/helpers/validation';
import { useCurrentPatient } from '@/providers/patients';

type NeedHelpEmailPopupProps = {
  /**
   * Gets the address as it stands in the field, either unchanged from the profile or trimmed and
   * found valid.
   */
  onPressSendORConfirm: (email: string) => void;
  /** On the back key and on a tap beside the card. */
  onClose: () => void;
};

/** Asks where the help desk may answer to, or whether the address that it knows is right. */
export function NeedHelpEmailPopup({ onPressSendORConfirm, onClose }: NeedHelpEmailPopupProps) {
  // Prompt and button title follow the profile, not the field: a user with a known address still
  // sees CONFIRM after typing another one.
  const known = useCurrentPatient()?.emailAddress ?? '';
  const [email, setEmail] = useState(known);
  // The address in the profile was checked when it was saved.
  const [isValid, setValid] = useState(known !== '');
  // Matters for the pencil alone, which shows while a known address is not being edited.
  const [isFocused, setFocused] = useState(false);
  const prompt = known ? 'Please confirm your email id ' : 'Please enter your email id (Mandatory)';
  const title = known ? 'CONFIRM' : 'DONE';

  function type(text: string) {
    const typed = text.trim();
    setEmail(typed);
    setValid(isSatisfyingEmailRegex(typed));
  }

  // Without a known address the state starts as invalid, so the button does nothing at first, and
  // no error shows because the field is still empty. An error needs some text that failed the
  // check, such as "asha@b".
  return (
    <Overlay darkness={0.3} name={prompt} onClose={onClose}>
      <KeyboardRoom style={styles.room}>
        <View style={styles.card}>
          <Text role="heading" aria-level={2} style={styles.prompt}>
            {prompt}
          </Text>
          <TextInputComponent
            placeholder="Enter email id"
            value={email}
            onChangeText={type}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            textInputprops={{ accessibilityLabel: 'Email id', autoComplete: 'email' }}
            icon={!isFocused && known !== '' && <GrayEditIcon />}
            inputStyle={styles.address}
          />
          {!isValid && email !== '' && (
            <Text role="alert" style={styles.error}>
              Please enter your valid email address
            </Text>
          )}
          <TextButton
            title={title}
            testID="confirmEmail"
            onPress={() => isValid && onPressSendORConfirm(email)}
            style={styles.button}
          />
        </View>
      </KeyboardRoom>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  room: { width: '95%' },
  card: { padding: 20, borderRadius: 10, backgroundColor: colors.WHITE },
  prompt: { ...fonts.IBMPlexSansMedium(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  // Leaves room for the pencil.
  address: { paddingRight: 32 },
  error: { ...fonts.IBMPlexSansMedium(12), color: colors.DEEP_RED },
  button: { alignSelf: 'flex-end', marginTop: 8, paddingVertical: 6 },
});
