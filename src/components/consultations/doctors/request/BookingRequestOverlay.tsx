/*
 * Lays out the request form in a dialog: patients, mode, preferred date, a note and the submit
 * button. It keeps no state; the hook supplies the values, the setters and the flags, and a press
 * goes to a setter whose new value comes back as the selected option. The text field exists only
 * while "Other" is the chosen date, but its text lives in the hook and so survives a switch to
 * another option and back. The button follows canSubmit, and the spinner follows isBusy until the
 * request has ended.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { DialogLayer } from '@/components/ui/DialogLayer';
import { RadioSelectionItem } from '@/components/ui/RadioSelectionItem';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { dateOptions, modeOptions } from './model';
import { PatientChips } from './PatientChips';
import { useBookingRequest, type BookingRequestOverlayProps } from './useBookingRequest';

/**
 * Shown whichever options are chosen, so the user reads it before sending.
 */
const NOTE =
  'This is not a confirmation of the Booking. Our Executives will reach you regarding Booking Confirmation. It is subjected to availability.';

/** Asks a doctor for an appointment. Draw it last in a view that fills the screen. */
export function BookingRequestOverlay(props: BookingRequestOverlayProps) {
  // The hook gets the same props as the view, and both use setdisplayoverlay: the dialog's close
  // passes false alone, the hook adds a message. Both also fall back to PHYSICAL when consultMode
  // is absent. Keep the two defaults equal, or the form could start with a mode that none of its
  // radio buttons shows. With ONLINE, for example, there is one button and it is selected from the
  // start.
  const form = useBookingRequest(props);
  return (
    <>
      <DialogLayer
        title="Request Appointment"
        onClose={() => props.setdisplayoverlay(false)}
        style={props.mainContainerStyle}
        footer={
          <View style={styles.footer}>
            <Button title="SUBMIT REQUEST" disabled={!form.canSubmit} onPress={form.submit} />
          </View>
        }
      >
        <Text {...generateTestID('SELECT PATIENT')} style={[styles.heading, styles.first]}>
          {'SELECT PATIENT '}
          <Text style={styles.required}>*</Text>
        </Text>
        <PatientChips
          profiles={form.profiles}
          chosenId={form.chosenPatientId}
          onChoose={form.choosePatient}
          onAdd={form.addMember}
        />
        <Text style={styles.heading}>Preferred Mode of Appointment</Text>
        <View role="radiogroup" aria-label="Preferred Mode of Appointment" style={styles.options}>
          {modeOptions(props.consultMode ?? 'PHYSICAL').map(({ value, label }) => (
            <RadioSelectionItem
              key={value}
              title={label}
              isSelected={form.mode === value}
              onPress={() => form.setMode(value)}
              hideSeparator
            />
          ))}
        </View>
        <Text style={styles.heading}>Preferred Date Range for Appointment</Text>
        <View role="radiogroup" aria-label="Preferred Date Range for Appointment" style={styles.options}>
          {dateOptions.map((option) => (
            <RadioSelectionItem
              key={option}
              title={option}
              isSelected={form.dateOption === option}
              onPress={() => form.setDateOption(option)}
              hideSeparator
            />
          ))}
        </View>
        {form.dateOption === 'Other' && (
          <TextInputComponent
            placeholder="Please Specify"
            value={form.otherDate}
            onChangeText={form.setOtherDate}
          />
        )}
        <View style={styles.note}>
          <Text style={styles.noteText}>{NOTE}</Text>
        </View>
      </DialogLayer>
      <Spinner visible={form.isBusy} />
    </>
  );
}

/**
 * The order in a style array matters: "first" stands after "heading", so its margin of 0 replaces
 * the 20 on top.
 */
const styles = StyleSheet.create({
  heading: { ...fonts.IBMPlexSansSemiBold(13), marginTop: 20, marginBottom: 10, color: colors.SHERPA_BLUE },
  first: { marginTop: 0 },
  required: { color: colors.APP_RED },
  options: { gap: 10 },
  note: { marginTop: 20, padding: 12, borderRadius: 8, backgroundColor: colors.LIGHT_BLUE_BGK },
  noteText: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  footer: { padding: 16, borderTopWidth: 1, borderTopColor: colors.SEPARATOR_LINE },
});
