/*
 * Draws a bottom sheet on which one or more patients are picked for a single item. choiceRows
 * works out a row for each patient and the notices that explain refusals, while the sheet itself
 * holds just the list of picked patients. A tap on a row passes through a guard to turn, which
 * adds or removes that patient, and the button hands the picked ones to onPressDone. Nothing
 * reaches the cart from here: the caller gets the list and acts on it.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import type { DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { generateTestID } from '@/helpers/testId';
import type { Patient } from '@/providers/appCommonValues';
import type { TestItem } from '../../cards/types';
import { PatientLine } from '../../patients/PatientList';
import { choiceRows } from './choiceRows';

type MultiSelectPatientListOverlayProps = {
  itemSelected: TestItem;
  /** For whom the item is: "MALE", "FEMALE" or "ALL". */
  gender?: string;
  title: string;
  /** The price of the item. */
  rightTitle: string | number;
  subTitle: string;
  listToShow: readonly Patient[];
  /**
   * Read to find, for each listed patient, an item of theirs that rules this one out.
   */
  patientCartItems: readonly DiagnosticsPatientCartItem[];
  /** Without one a tap beside the sheet changes nothing. */
  patientSelected?: Patient;
  onPressClose: () => void;
  /** The back key, where no patient is selected. */
  onPressAndroidBack: () => void;
  /**
   * Gets the picked patients in the order in which they were tapped. The button is disabled while
   * none is picked, so the list holds at least one.
   */
  onPressDone: (patients: Patient[]) => void;
};

const { patientHeading } = diagnosticsCartPage;

/** Asks for whom of the family an item is. */
export function MultiSelectPatientListOverlay(props: MultiSelectPatientListOverlayProps) {
  const { title, rightTitle, subTitle, onPressClose } = props;
  // Decides how the sheet can be left. With a selected patient, the overlay closes through
  // onPressClose and accepts taps beside the sheet; without one it ignores such taps and its close
  // goes to onPressAndroidBack. The cross calls onPressClose in both cases.
  const mayLeave = Boolean(props.patientSelected?.id);
  // Starts empty even where patientSelected is given: that patient only affects how the sheet
  // closes and is not ticked beforehand.
  const [chosen, setChosen] = useState<readonly Patient[]>([]);
  const { height } = useWindowDimensions();
  const { bottom } = useWindowEdges();
  // Worked out anew at each render and kept apart from the picks, so the tick is merged into a row
  // only when it is drawn.
  const { rows, notices } = choiceRows(props.listToShow, {
    item: props.itemSelected,
    gender: props.gender,
    carts: props.patientCartItems,
  });
  // Compares ids, not objects, so a pick still matches if the list arrives with new patient
  // objects.
  const isChosen = ({ id }: Patient) => chosen.some((one) => one.id === id);
  // With Asha and Rohan picked, a tap on Asha leaves Rohan; another tap puts Asha back, now after
  // Rohan.
  const turn = (patient: Patient) =>
    setChosen(isChosen(patient) ? chosen.filter(({ id }) => id !== patient.id) : [...chosen, patient]);

  return (
    <Overlay
      darkness={0.6}
      name={title}
      onClose={mayLeave ? onPressClose : props.onPressAndroidBack}
      ignoresTaps={!mayLeave}
      style={styles.layer}
    >
      <Touchable
        {...generateTestID('button-cross')}
        accessibilityLabel="Close"
        onPress={onPressClose}
        style={styles.cross}
      >
        <CrossPopup style={styles.crossIcon} />
      </Touchable>
      <View style={[styles.sheet, { maxHeight: height * 0.85, paddingBottom: 16 + bottom }]}>
        <View style={styles.row}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {title}
          </Text>
          <Text style={styles.title}>{rightTitle}</Text>
        </View>
        {!!subTitle && <Text style={styles.text}>{subTitle}</Text>}
        {notices.map((notice) => (
          <InfoMessage key={notice} isCard={false} content={notice} textStyle={styles.notice} />
        ))}
        <Text role="heading" aria-level={3} style={styles.heading}>
          {patientHeading}
        </Text>
        <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
          {rows.map((row) => (
            <PatientLine
              key={row.patient.id}
              row={{ ...row, isChosen: isChosen(row.patient) }}
              onPress={() => !row.isUnavailable && !row.isChild && turn(row.patient)}
            />
          ))}
        </ScrollView>
        <Button title="DONE" disabled={!chosen.length} onPress={() => props.onPressDone([...chosen])} />
      </View>
    </Overlay>
  );
}

/**
 * The sheet may take 85% of the window, 680 of 800 for example. The list asks for a height of 180
 * but may shrink, so on a low window the rows give way and scroll inside a smaller area.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  cross: { alignSelf: 'flex-end', margin: 16 },
  crossIcon: { width: 28, height: 28 },
  sheet: {
    ...viewStyles.sheet,
    gap: 10,
    padding: 16,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { ...fonts.IBMPlexSansSemiBold(16), flexShrink: 1, lineHeight: 22, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  notice: { fontSize: 12, lineHeight: 18, opacity: 1 },
  heading: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  list: { flexGrow: 0, flexShrink: 1, height: 180 },
  rows: { gap: 10 },
});
