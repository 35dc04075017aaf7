/*
 * Lays the entered details over the screen as read-only rows, with one button that goes back to
 * the form and one that confirms. It holds no state and changes nothing in the form: whatever is
 * typed stays with the parent, so EDIT returns to the same values. Closing the overlay counts as
 * EDIT, never as CONFIRM.
 */
import { StyleSheet, View } from 'react-native';
import { shownDate } from '@/components/shared/people/form/model';
import { Button } from '@/components/ui/Button';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { GenderChoice } from './GenderChoice';
import type { MemberForm } from './model';

type ConfirmMemberProps = { form: MemberForm; onEdit: () => void; onConfirm: () => void };

const title = 'New Member Details';
/**
 * The line breaks are part of the text and fix where it wraps on the card.
 */
const question =
  'You cannot edit these details once you \nhave saved them. They will appear on all \nyour medical documents. Do you wish to \nconfirm?';

/** Shows a new member once more before the details are fixed. */
export function ConfirmMember({ form, onEdit, onConfirm }: ConfirmMemberProps) {
  // Only the display falls back to 'OTHER'; `form.gender` itself stays unset. The value serves as
  // both the chosen and the single offered gender, and no `onChoose` is passed, so the button
  // looks selected and a press on it does nothing.
  const gender = form.gender ?? 'OTHER';
  return (
    <Overlay name={title} onClose={onEdit} ignoresBackKey>
      <View style={styles.card}>
        <ScrollView bounces={false}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {title}
          </Text>
          <Detail label="Full Name" value={`${form.firstName.trim()} ${form.lastName.trim()}`} />
          <Detail label={common.dateOfBirthPlaceholder} value={shownDate(form.dateOfBirth)} />
          <Text style={styles.label}>Gender</Text>
          <GenderChoice chosen={gender} offered={[gender]} />
          <Detail label={common.relationPlaceholder} value={form.relation?.key ?? ''} />
          {form.email !== '' && <Detail label="Email Address (Optional)" value={form.email.trim()} />}
          <View style={styles.divider} />
          <Text style={styles.question}>{question}</Text>
        </ScrollView>
        <View style={styles.buttons}>
          <Button title="EDIT" onPress={onEdit} style={styles.button} />
          <Button title="CONFIRM" onPress={onConfirm} style={styles.button} />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * Returns a fragment, so label and value become direct children of the scroll view and take their
 * spacing from the label's top margin alone.
 */
const Detail = ({ label, value }: { label: string; value: string }) => (
  <>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </>
);

/**
 * `flexShrink` lets the card give way on a low screen, so that the scroll view shrinks while the
 * buttons, which stand outside it, stay in view.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexShrink: 1,
    width: '88%',
    maxWidth: 400,
    marginVertical: 40,
    padding: 20,
  },
  title: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 26, color: colors.SHERPA_BLUE },
  label: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, marginTop: 12, color: colors.TEXT_LIGHT_BLUE },
  value: { ...fonts.IBMPlexSansMedium(16), lineHeight: 23, color: colors.SHERPA_BLUE },
  divider: { ...viewStyles.separator, marginVertical: 16 },
  question: { ...fonts.IBMPlexSansMedium(14), lineHeight: 21, color: colors.SKY_BLUE },
  buttons: { flexDirection: 'row', gap: 16, marginTop: 16 },
  button: { flex: 1 },
});
