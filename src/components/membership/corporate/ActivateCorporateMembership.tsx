/*
 * Shows the form that proves a work address with a one-time code. It keeps no state of its own:
 * `useCorporateActivation` gives the values and handlers, and `isCodeSent` chooses the step. At
 * first the address is open and VERIFY asks for a code; afterwards the address is locked, the code
 * field and SUBMIT appear, and an edit icon leads back.
 */
import { StyleSheet, View } from 'react-native';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Header } from '@/components/ui/Header';
import { GrayEditIcon } from '@/components/ui/icons/GrayEditIcon';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { HEADER_TITLE, INPUT } from './texts';
import { useCorporateActivation } from './useCorporateActivation';

/** Claims the benefits that an employer pays for. */
export function ActivateCorporateMembership() {
  // Holds the typed code as well, so the code survives while its field is unmounted during a
  // change of address.
  const page = useCorporateActivation();
  // The address is locked once a code is sent, because SUBMIT sends both together and an edited
  // address would no longer match the code. The keyboard's submit key runs the same handler as the
  // button of that step.
  return (
    <View style={viewStyles.container}>
      <Header title={HEADER_TITLE} leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      <FormScrollView contentContainerStyle={styles.form}>
        <TextInputComponent
          label={INPUT.EMAIL_LABEL}
          placeholder={INPUT.EMAIL_PLACEHOLDER}
          value={page.email}
          onChangeText={page.setEmail}
          onSubmitEditing={page.verify}
          keyboardType="email-address"
          autoCapitalize="none"
          editable={!page.isCodeSent}
          inputStyle={page.isCodeSent && styles.besideIcon}
          icon={
            page.isCodeSent && (
              <Touchable
                {...generateTestID('button-editEmail')}
                accessibilityLabel="Change the email id"
                onPress={page.changeEmail}
              >
                <GrayEditIcon />
              </Touchable>
            )
          }
        />
        <Text style={styles.hint}>{INPUT.OTP_SENT_HELPER_TEXT}</Text>
        {page.isCodeSent ? (
          <>
            <TextInputComponent
              label="OTP"
              placeholder={INPUT.OTP_PLACEHOLDER}
              value={page.otp}
              onChangeText={page.setOtp}
              onSubmitEditing={page.submit}
              keyboardType="numeric"
              maxLength={6}
            />
            <TextButton title="SUBMIT" onPress={page.submit} style={styles.button} />
          </>
        ) : (
          <TextButton title="VERIFY" onPress={page.verify} style={styles.button} />
        )}
      </FormScrollView>
      {page.isBusy && <Spinner />}
    </View>
  );
}

/**
 * `besideIcon` keeps a long address from running under the edit icon.
 */
const styles = StyleSheet.create({
  form: { padding: 20 },
  besideIcon: { paddingRight: 36 },
  hint: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHADE_CYAN_BLUE },
  button: { alignSelf: 'flex-end', marginTop: 24 },
});
