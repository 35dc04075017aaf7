/*
 * Asks for an email address in a popup before an enquiry goes on. The address, its validity and
 * the sending state belong to the form, so this component keeps no state: typing goes to setEmail,
 * the button to submitEmail and the cross to closePopup. TicketLayers mounts it while the form's
 * popup is 'contact'. What was typed does not depend on the popup staying mounted.
 */
import { StyleSheet, View } from 'react-native';
import { OrangeCross } from '@/components/ui/icons/OrangeCross';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { general } from '@/config/strings/general';
import { needHelpQueryDetails } from '@/config/strings/help';
import { generateTestID } from '@/helpers/testId';
import { GrowIn } from './GrowIn';
import type { TicketFormState } from './useTicketForm';

/**
 * Two of these texts serve twice, which keeps what is seen and what is read out the same:
 * contact_details is the heading and the name of the overlay, mandatory_email the visible label
 * and the accessible name of the field.
 */
const { contact_details, contact_info, mandatory_email, valid_email_msg } = needHelpQueryDetails;

/** Asks where the answer may be sent to. */
export function ContactPopup({ form }: { form: TicketFormState }) {
  // An empty field is not valid either, but gets no error message, so the user is not faulted
  // before typing. With '' the button is merely dimmed; with text that is not valid the alert
  // appears as well.
  const { email, isEmailValid } = form;
  // Marks and dims the button both for an address that is not valid and while a request is under
  // way, so a valid address alone does not make it look ready.
  const isReady = isEmailValid && !form.isSending;
  return (
    <Overlay name={contact_details}>
      <KeyboardRoom style={styles.room}>
        <GrowIn style={styles.card}>
          <View style={styles.header}>
            <Text role="heading" aria-level={2} style={styles.title}>
              {contact_details}
            </Text>
            <Touchable
              {...generateTestID('button-closeContact')}
              accessibilityLabel="Close"
              onPress={form.closePopup}
            >
              <OrangeCross style={styles.cross} />
            </Touchable>
          </View>
          <Text style={styles.text}>{contact_info}</Text>
          <Text style={styles.label}>{mandatory_email}</Text>
          <TextInputComponent
            placeholder="Enter email id"
            value={email}
            onChangeText={form.setEmail}
            keyboardType="email-address"
            autoCapitalize="none"
            textInputprops={{ accessibilityLabel: mandatory_email, autoComplete: 'email' }}
            conatinerstyles={styles.field}
          />
          {!isEmailValid && email !== '' && (
            <Text role="alert" style={styles.error}>
              {valid_email_msg}
            </Text>
          )}
          <TextButton
            title={general.submit.toUpperCase()}
            testID="submitEmail"
            aria-disabled={!isReady}
            onPress={form.submitEmail}
            style={[styles.button, !isReady && viewStyles.disabled]}
          />
        </GrowIn>
      </KeyboardRoom>
    </Overlay>
  );
}

/**
 * The width is set on the room around the card and not on the card, which fills it. The percentage
 * thus refers to the overlay, and the card grows inside an area of fixed width.
 */
const styles = StyleSheet.create({
  room: { width: '91%' },
  card: { padding: 16, borderRadius: 10, backgroundColor: colors.WHITE },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  cross: { width: 20, height: 20 },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, marginTop: 12, color: colors.SHERPA_BLUE },
  label: { ...fonts.IBMPlexSansMedium(13), marginTop: 16, color: colors.SHERPA_BLUE },
  field: { marginVertical: 0 },
  error: { ...fonts.IBMPlexSansMedium(12), marginTop: 6, color: colors.DEEP_RED },
  button: { alignSelf: 'flex-end', marginTop: 16, paddingVertical: 6 },
});
