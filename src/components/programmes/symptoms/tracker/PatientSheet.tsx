/*
 * Asks which member of the family the assessment is for, in a sheet that offers names to tap and a
 * menu with the profiles. A tapped name goes straight to onChoose, and the parent decides what
 * happens to the sheet. A pick from the menu goes to onTake, and the sheet then closes itself
 * after a short wait. Whether the last link opens the menu or leads to adding a member depends on
 * the family.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAddEntry } from '@/components/shared/people/menu/model';
import { ProfileList } from '@/components/shared/people/menu/ProfileList';
import { RemoveIconGrey } from '@/components/ui/icons/RemoveIconGrey';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { symptomChecker } from '@/config/strings/symptomChecker';
import { vaccineBooking } from '@/config/strings/vaccination';
import { generateTestID } from '@/helpers/testId';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { hasOthers, patientsToOffer } from './model';
import { SheetGreeting } from './SheetGreeting';

/** So long the user sees whom they have picked from the menu. */
const UNTIL_CLOSED = 1000;

type PatientSheetProps = {
  patient?: Patient;
  onClose: () => void;
  /**
   * Takes a name tapped in the sheet itself. No timer starts for it, so closing the sheet is up to
   * the parent.
   */
  onChoose: (patient: Patient) => void;
  /** Takes whom the user picks from the menu or adds by it. */
  onTake: (patient: Patient) => void;
  onAdd: () => void;
};

/** Asks for whom of the family the assessment is. */
export function PatientSheet({ patient, onClose, onChoose, onTake, onAdd }: PatientSheetProps) {
  // Two patients play a part here: currentPatient is the application's and appears in the
  // greeting, while the patient passed in decides which name is marked as chosen.
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Set by a pick from the menu and not reset here; it only starts the timer that closes the
  // sheet.
  const [isPicked, setIsPicked] = useState(false);
  // Lets the timer call the newest onClose without making it a dependency. As a dependency, a
  // parent that passes a new function on each render would start the wait again every time.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isPicked) return undefined;
    const timer = setTimeout(() => close(), UNTIL_CLOSED);
    // If the sheet goes away before the second is over, for example by the cross, the timer is
    // dropped and onClose is not called a second time.
    return () => clearTimeout(timer);
  }, [isPicked]);

  function pick(picked: Patient) {
    // The page on which somebody is added would lie behind the sheet.
    if (isAddEntry(picked)) return onClose();
    onTake(picked);
    // A second pick within the wait is still passed to onTake, but the flag is already true, so
    // the effect does not run again. With picks at 0 and 600 ms, the sheet closes at about 1000
    // ms, not 1600.
    return setIsPicked(true);
  }

  // Both cases use the same button, whose test id stays the same while its title and action
  // change.
  const link = hasOthers(family)
    ? { title: 'OTHERS', onPress: () => setIsMenuOpen(true) }
    : { title: diagnostics.addMemberText, onPress: onAdd };

  // The menu is told to save the change of user, and a profile edited there goes to onTake without
  // starting the timer, so the sheet stays open. Names are marked by comparing ids, so the mark
  // does not depend on both being the same object.
  return (
    <Overlay name={vaccineBooking.who_is_the_patient} onClose={onClose} animationType="slide">
      <View style={styles.sheet}>
        <Touchable
          {...generateTestID('button-close')}
          accessibilityLabel="Close"
          onPress={onClose}
          style={styles.close}
        >
          <RemoveIconGrey />
        </Touchable>
        <ProfileList
          saveUserChange
          showList={isMenuOpen}
          menuHidden={() => setIsMenuOpen(false)}
          onProfileChange={pick}
          editProfileCallback={onTake}
          screenName={symptomChecker.symptomTracker}
          childView={<SheetGreeting patient={currentPatient} />}
        />
        <Text role="heading" aria-level={2} style={styles.question}>
          {vaccineBooking.who_is_the_patient}
        </Text>
        <View style={styles.people}>
          {patientsToOffer(family, currentPatient).map((one) => (
            <Touchable
              key={one.id}
              {...generateTestID(`button-patient-${one.firstName}`)}
              accessibilityLabel={one.firstName ?? ''}
              isChosen={one.id === patient?.id}
              onPress={() => onChoose(one)}
              style={[styles.person, one.id === patient?.id && styles.chosen]}
            >
              <Text numberOfLines={1} style={styles.name}>
                {one.firstName}
              </Text>
            </Touchable>
          ))}
          <TextButton title={link.title} testID="otherPatient" onPress={link.onPress} style={styles.link} />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The names wrap onto further rows, and maxWidth keeps a long one within the sheet, where it is
 * cut to one line.
 */
const styles = StyleSheet.create({
  sheet: { ...viewStyles.cardViewStyle, gap: 12, width: '88%', maxWidth: 420, padding: 20 },
  close: { alignSelf: 'flex-end' },
  question: { ...fonts.IBMPlexSansMedium(16), color: colors.SHERPA_BLUE },
  people: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  person: {
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: 40,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.SEPARATOR_LINE,
  },
  chosen: { borderColor: colors.APP_GREEN },
  name: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  link: { justifyContent: 'center', minHeight: 40 },
});
