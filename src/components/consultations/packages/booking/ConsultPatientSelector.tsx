/*
 * Shows a bottom sheet with the members of the family who have a `uhid`, and a way to add another.
 * A tap on a row only marks it in `chosen`; the owner hears of it through `setPatient` when the
 * user submits. The sheet never hides itself: the owner does that through `visiblity`. While
 * hidden it draws nothing but stays mounted, and so keeps what was marked.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useBackPress } from '@/components/ui/useBackPress';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { consultPackages } from '@/config/strings/consultPackages';
import { general } from '@/config/strings/general';
import { inCompleteRegistrationFlow, multiSignupScreen } from '@/config/strings/signUp';
import { nameOf } from '@/helpers/analytics/people';
import { getAge } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';

/** The button to add a member. The family may hold an entry with this name that is no person. */
const ADD_MEMBER = '+ADD MEMBER';

type ConsultPatientSelectorProps = {
  /** Hides the sheet, which keeps the user's choice. */
  visiblity: boolean;
  /**
   * Called on submit only, never for a mere tap on a row. The owner has to hide the sheet
   * afterwards.
   */
  setPatient: (patient: Patient) => void;
  /**
   * Called for the close icon. The owner decides whether this hides the sheet or leaves the page.
   */
  onCloseClicked: () => void;
  /** Called for the back key. */
  onOutboundClicked: () => void;
  /**
   * Called after the navigation to the profile form. It isn't called where the sign-up form takes
   * the button's place.
   */
  onAddMemberClick?: () => void;
};

/** Lets the user choose for whom a consultation of a package is. Draw it last in a view that fills the screen. */
export function ConsultPatientSelector(props: ConsultPatientSelectorProps) {
  const { visiblity: isShown, setPatient } = props;
  const { allCurrentPatients: family } = useAllCurrentPatients();
  // Starts empty even when the owner already has a patient, so submitting needs a tap first. Rows
  // are compared by id, because the family list may come back with new objects for the same
  // people.
  const [chosen, setChosen] = useState<Patient>();
  const isEnlarged = useIsEnlarged();
  // The back key is asked for only while the sheet is visible on the focused screen; otherwise a
  // hidden sheet would react to it. This and the other hooks must stay above the early return,
  // since React needs the same hooks in the same order at each render.
  useBackPress(useIsFocused() && isShown, props.onOutboundClicked);
  if (!isShown) return null;

  return (
    <BottomPopUp
      title={consultPackages.selectPatient}
      removeTopIcon
      titleStyle={!isEnlarged && styles.title}
      showCloseIcon
      closeIconStyle={styles.close}
      onCloseIconPress={props.onCloseClicked}
    >
      <View style={styles.content}>
        <View style={isEnlarged ? styles.addBelow : styles.add}>
          <AddPatient onPress={props.onAddMemberClick} />
        </View>
        <Text style={styles.guide}>{consultPackages.patientSelectionGuide}</Text>
        <ScrollView style={styles.list}>
          {family
            .filter(({ id, uhid }) => uhid && id !== ADD_MEMBER)
            .map((patient) => (
              <PatientRow
                key={patient.id}
                patient={patient}
                isChosen={patient.id === chosen?.id}
                onPress={() => setChosen(patient)}
              />
            ))}
        </ScrollView>
        <Button
          title={general.submit}
          disabled={!chosen}
          onPress={() => chosen && setPatient(chosen)}
          style={styles.submit}
        />
      </View>
    </BottomPopUp>
  );
}

/** Adds a member. A user without a hospital id completes their own profile first. */
function AddPatient({ onPress }: { onPress?: () => void }) {
  const navigation = useNavigation<Navigation>();
  const { currentPatient } = useAllCurrentPatients();
  // This also covers the case of no current patient at all. Below this point there is one, whose
  // mobile number the new member gets.
  if (!currentPatient?.uhid)
    return (
      <SignUpForm
        title={inCompleteRegistrationFlow.provideDetails}
        navSrc="OneTap patient screen"
        btn={<Text style={viewStyles.yellowTextStyle}>{`+${multiSignupScreen.addProfile}`}</Text>}
      />
    );
  const add = () => {
    navigation.navigate(AppRoutes.EditProfile, {
      isEdit: false,
      screenName: 'Consult',
      mobileNumber: currentPatient.mobileNumber,
    });
    onPress?.();
  };
  // The title doubles as the id of the family entry that the list filters out, so changing the
  // constant for its wording would let that entry through as a person.
  return <TextButton title={ADD_MEMBER} testID="addMember" onPress={add} />;
}

type PatientRowProps = { patient: Patient; isChosen: boolean; onPress: () => void };

/**
 * One row, which acts as a radio button for screen readers. Gender and age are joined without
 * empty parts. The age is made a string before the filter, because the number 0 would be dropped
 * as falsy: a girl of a few months shows as 'Female, 0'.
 */
const PatientRow = ({ patient, isChosen, onPress }: PatientRowProps) => (
  <Touchable
    {...generateTestID(`button-${patient.id}`)}
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.row, isChosen && styles.chosen]}
  >
    <Text style={[styles.name, isChosen && styles.onChosen]}>{nameOf(patient)}</Text>
    <Text style={[styles.facts, isChosen && styles.onChosen]}>
      {[patient.gender, patient.dateOfBirth && String(getAge(patient.dateOfBirth))]
        .filter(Boolean)
        .join(', ')}
    </Text>
  </Touchable>
);

/**
 * The content has a maximum height and the list may shrink but not grow, so a long family scrolls
 * inside the list while the submit button stays in view. The right margin of the title keeps it
 * clear of the add button, which is positioned over the same line. With enlarged text there is no
 * room for that, so both styles are left out and the button takes a line of its own.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginRight: 10 },
  title: { marginRight: 150 },
  content: { flexShrink: 1, gap: 12, maxHeight: 428, marginTop: 8, marginHorizontal: 20 },
  guide: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
  list: { flexGrow: 0, flexShrink: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    marginBottom: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.LIGHT_GRAY_2,
  },
  chosen: { borderColor: colors.APP_GREEN, backgroundColor: colors.APP_GREEN },
  name: { ...fonts.IBMPlexSansSemiBold(15), flexShrink: 1, color: colors.APP_GREEN },
  facts: { ...fonts.IBMPlexSansMedium(13), color: colors.APP_GREEN },
  onChosen: { color: colors.WHITE },
  // Beside the title.
  add: { position: 'absolute', top: -31, right: 0, zIndex: 1 },
  addBelow: { alignItems: 'flex-start' },
  submit: { alignSelf: 'center', width: 100, marginBottom: 4 },
});
