/*
 * Draws a full-screen layer over the appointment list in which the user picks one patient or all
 * of them. A choice stays in local state as a draft while the user taps around, and it reaches the
 * caller only through the apply button, which then closes the layer. Closing with the cross drops
 * the draft. Resetting empties the draft, which is not the same as choosing all patients, and
 * blocks applying until something is chosen again.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { Reload } from '@/components/ui/icons/Reload';
import { ScrollView } from '@/components/ui/ScrollView';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useDialogFocus } from '@/components/ui/useDialogFocus';
import { common } from '@/config/strings/common';
import { nameOf } from '@/helpers/analytics/people';
import { generateTestID } from '@/helpers/testId';
import { useAllCurrentPatients } from '@/providers/patients';
import { idOf, type Selection } from './model';

type AppointmentFilterSceneProps = {
  /**
   * Either 'ALL' or a patient. It is read only when the scene mounts, as the first draft, so a
   * later change of this prop does not move the mark.
   */
  selectedPatient: Selection;
  /**
   * Gets the draft when it is applied, just before the layer is dismissed; mere taps on a choice
   * do not call it.
   */
  selectPatient: (selection: Selection) => void;
  /**
   * Takes the layer away, both for the cross and after applying.
   */
  dismissModal: () => void;
};

/** Lets the user choose whose appointments are listed. It belongs to the list's screen: the back key leaves both. */
export function AppointmentFilterScene(props: AppointmentFilterSceneProps) {
  // The layer is not a route of its own, so this is the navigation of the screen that holds it.
  const navigation = useNavigation<Navigation>();
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const layer = useRef<ComponentRef<typeof View>>(null);
  useDialogFocus(layer);
  // Undefined stands for "nothing chosen" after a reset. Consult mounts the scene only while
  // choosing, so each opening starts from the selection in force and not from an abandoned draft.
  const [choice, setChoice] = useState<Selection | undefined>(props.selectedPatient);
  // Patients are compared by id and not by object, so the mark survives when the family is loaded
  // anew with fresh objects. Without a draft this is undefined.
  const chosenId = choice && idOf(choice);

  // The check narrows the type and repeats what the disabled button already ensures: an empty
  // draft is not passed on.
  function apply() {
    if (choice) props.selectPatient(choice);
    props.dismissModal();
  }
  // Leaves the layer open and the draft untouched. The mobile number is undefined as long as there
  // is no current patient.
  const addPatient = () =>
    navigation.navigate(AppRoutes.EditProfile, {
      isEdit: false,
      screenName: 'Consult',
      mobileNumber: currentPatient?.mobileNumber,
    });

  // The layer can take focus from code through tabIndex -1 without being a tab stop. The family
  // list also carries an entry with the id '+ADD MEMBER', which is no patient; it is filtered out,
  // and the text button below the names does that job.
  return (
    <View ref={layer} role="dialog" aria-modal aria-label="FILTERS" tabIndex={-1} style={styles.layer}>
      <Header
        leftIcon="close"
        title="FILTERS"
        onPressLeftIcon={props.dismissModal}
        rightComponent={
          <Touchable
            {...generateTestID('button-reset')}
            accessibilityLabel="Reset"
            onPress={() => setChoice(undefined)}
          >
            <Reload />
          </Touchable>
        }
      />
      <View style={styles.columns}>
        <View style={styles.menu}>
          <Text style={styles.section}>Patient Name</Text>
        </View>
        <ScrollView style={styles.fill} contentContainerStyle={styles.choices}>
          <Choice title="All Patients" isChosen={choice === 'ALL'} onPress={() => setChoice('ALL')} />
          {family
            .filter(({ id }) => id !== '+ADD MEMBER')
            .map((patient) => (
              <Choice
                key={patient.id}
                title={nameOf(patient) ?? ''}
                isChosen={patient.id === chosenId}
                onPress={() => setChoice(patient)}
              />
            ))}
          <TextButton title={common.addPatient} testID="addPatient" onPress={addPatient} style={styles.add} />
        </ScrollView>
      </View>
      <StickyBottomComponent position={false}>
        <Button title="APPLY FILTERS" disabled={!choice} onPress={apply} style={styles.fill} />
      </StickyBottomComponent>
    </View>
  );
}

type ChoiceProps = { title: string; isChosen: boolean; onPress: () => void };

/**
 * One radio entry. Its test ID is built from the visible title, so the tests press a patient by
 * name, and a changed title changes the ID too.
 */
const Choice = ({ title, isChosen, onPress }: ChoiceProps) => (
  <Touchable
    {...generateTestID(`button-${title}`)}
    accessibilityLabel={title}
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.choice, isChosen && styles.chosen]}
  >
    <Text style={[styles.name, isChosen && styles.chosenName]}>{title}</Text>
  </Touchable>
);

/**
 * Android orders overlapping views by elevation as well as zIndex, so the layer sets both to lie
 * above its siblings. The outline of width 0 hides the focus ring that the web would draw around
 * the focused layer. The "chosen" styles come later in their arrays and so override the colours
 * before them.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 5,
    elevation: 500,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: colors.DEFAULT_BACKGROUND_COLOR,
  },
  fill: { flex: 1 },
  columns: { flex: 1, flexDirection: 'row' },
  menu: { width: '33%', backgroundColor: colors.WHITE },
  section: {
    ...fonts.IBMPlexSansSemiBold(14),
    paddingVertical: 16,
    paddingHorizontal: 12,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.DEFAULT_BACKGROUND_COLOR,
  },
  choices: { gap: 10, padding: 16 },
  choice: { ...viewStyles.cardViewStyle, justifyContent: 'center', minHeight: 44, paddingHorizontal: 12 },
  chosen: { backgroundColor: colors.APP_GREEN },
  name: { ...fonts.IBMPlexSansMedium(15), color: colors.SHERPA_BLUE },
  chosenName: { color: colors.WHITE },
  add: { alignSelf: 'flex-start', paddingVertical: 10 },
});
