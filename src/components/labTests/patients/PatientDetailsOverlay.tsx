/*
 * Shows a sheet for completing a patient's date of birth and gender. Both start from the patient's
 * stored values and live in local state until DONE, which hands them to onPressDone together with
 * the untouched patient. Nothing is saved here; the caller does that. The date comes from a picker
 * that opens over the sheet, and the notice at the top follows what is still empty.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { pickerDate, shownDate } from '@/components/shared/people/form/model';
import { Button } from '@/components/ui/Button';
import { ChoiceButton } from '@/components/ui/ChoiceButton';
import { DatePicker } from '@/components/ui/DatePicker';
import { CalenderBlueIcon } from '@/components/ui/icons/CalenderBlueIcon';
import { TestInfoIcon } from '@/components/ui/icons/TestInfoIcon';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { common } from '@/config/strings/common';
import { Gender } from '@/graphql/enums/patients';
import { dayOf, storedDay } from '@/helpers/days';
import type { Patient } from '@/providers/appCommonValues';

const choices = [
  { title: 'Male', value: Gender.MALE },
  { title: 'Female', value: Gender.FEMALE },
];

/**
 * Names the empty fields: with no day and no gender the text is "Date of Birth and Gender is
 * Missing", with a day alone it is "Gender is Missing". When both are filled the list is empty and
 * the result is undefined, so the notice has no content.
 */
function missingText(day: string, gender: string) {
  const missing = [!day && 'Date of Birth', !gender && 'Gender'].filter(Boolean);
  return missing.length ? `${missing.join(' and ')} is Missing` : undefined;
}

type PatientDetailsOverlayProps = {
  selectedPatient: Patient;
  /**
   * Leaves without reporting anything; whatever was chosen in the sheet is dropped with its state.
   */
  onPressClose: () => void;
  /** The date as "YYYY-MM-DD". */
  onPressDone: (dateOfBirth: string, gender: string, patient: Patient) => void;
};

/** Asks for what the laboratory must know of a patient. Draw it anew for each. */
export function PatientDetailsOverlay(props: PatientDetailsOverlayProps) {
  const { selectedPatient: patient, onPressClose, onPressDone } = props;
  const { bottom } = useWindowEdges();
  // useState reads its starting value at the first render alone. If the same instance were given
  // another patient, the day and gender of the former one would stay, and DONE would send them
  // with the new patient.
  const [day, setDay] = useState(storedDay(patient.dateOfBirth));
  // An empty string stands for no gender, which keeps DONE disabled and the notice showing.
  const [gender, setGender] = useState<string>(patient.gender ?? '');
  const [isPicking, setIsPicking] = useState(false);
  // Falls back to the last name when the first is missing or empty, and to nothing when both are.
  const title = `Details for ${patient.firstName || patient.lastName || ''}`;

  // The keyboard is put away first, so that it does not stay up beside the picker.
  const openPicker = () => {
    Keyboard.dismiss();
    setIsPicking(true);
  };
  // Serves both ways out of the picker, a picked date and a cancel. A cancel leaves the day as it
  // was.
  const stopPicking = () => {
    setIsPicking(false);
    Keyboard.dismiss();
  };

  // The name is read-only, and the date opens the picker just when the patient came without one: a
  // stored date of birth cannot be changed here. Gender stays open to change in either case. DONE
  // needs both values, so onPressDone is not called from it with an empty one.
  return (
    <Overlay name={title} onClose={onPressClose} style={styles.layer}>
      <View style={[styles.sheet, { paddingBottom: 20 + bottom }]}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        <InfoMessage
          content={missingText(day, gender)}
          isCard={false}
          icon={<TestInfoIcon style={styles.info} />}
          containerStyle={styles.notice}
          textStyle={styles.noticeText}
        />
        <TextInputComponent
          label="Full Name"
          placeholder="First Last Name"
          value={`${patient.firstName ?? ''} ${patient.lastName ?? ''}`}
          editable={false}
          inputStyle={styles.fixed}
        />
        <TextInputComponent
          label={common.dateOfBirthPlaceholder}
          placeholder="dd/mm/yyyy"
          value={shownDate(day)}
          editable={false}
          onPressNonEditableTextInput={patient.dateOfBirth ? undefined : openPicker}
          placeholderTextColor={colors.SHADE_GREY}
          icon={<CalenderBlueIcon style={styles.calendar} />}
        />
        <Text style={styles.label}>Gender</Text>
        <View role="radiogroup" aria-label="Gender" style={styles.genders}>
          {choices.map(({ title: name, value }) => (
            <ChoiceButton
              key={value}
              title={name}
              isChosen={gender === value}
              onPress={() => setGender(value)}
              style={styles.gender}
            />
          ))}
        </View>
        <Button title="DONE" disabled={!day || !gender} onPress={() => onPressDone(day, gender, patient)} />
      </View>
      <DatePicker
        isDateTimePickerVisible={isPicking}
        date={pickerDate(day)}
        handleDatePicked={(date) => {
          // The picker gives a Date, while the state holds a day as text, the form that
          // onPressDone passes on.
          setDay(dayOf(date));
          stopPicking();
        }}
        hideDateTimePicker={stopPicking}
      />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: {
    ...viewStyles.sheet,
    padding: 20,
  },
  title: { ...fonts.IBMPlexSansSemiBold(17), lineHeight: 24, color: colors.SHERPA_BLUE },
  notice: { marginTop: 10, borderRadius: 6 },
  noticeText: { fontSize: 12, opacity: 1 },
  info: { width: 18, height: 18 },
  fixed: { color: colors.SHADE_GREY },
  calendar: { width: 22, height: 22 },
  label: { ...fonts.IBMPlexSansMedium(14), marginTop: 10, color: colors.INPUT_TEXT },
  genders: { flexDirection: 'row', gap: 12, marginTop: 8, marginBottom: 24 },
  gender: { flex: 1 },
});
