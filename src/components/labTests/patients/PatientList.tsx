/*
 * Draws the family as pressable lines, each followed by a note for a child and by the patient's
 * cart items. The rows arrive ready-made, with names, details and flags already worked out, and no
 * state is kept here. Presses go up with the patient, or with the patient and the item row, and
 * the parent answers by passing new rows.
 */
import { StyleSheet, View } from 'react-native';
import type { ItemRow } from '@/helpers/labTests/itemNotices';
import { AddPatientCircleIcon } from '@/components/ui/icons/AddPatientCircleIcon';
import { MinusPatientCircleIcon } from '@/components/ui/icons/MinusPatientCircleIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { generateTestID } from '@/helpers/testId';
import type { Patient } from '@/providers/appCommonValues';
import { ItemLine } from './ItemLine';
import type { PatientRow } from './patientRows';

type PatientListProps = {
  rows: readonly PatientRow[];
  onPressPatient: (patient: Patient) => void;
  /**
   * The patient goes along because the same item can stand below several members, so the item row
   * alone would not tell whose it is.
   */
  onPressItem: (patient: Patient, row: ItemRow) => void;
};

/** The family, and below each who has something in the cart what that is. */
export const PatientList = ({ rows, onPressPatient, onPressItem }: PatientListProps) => (
  <View style={styles.list}>
    {rows.map((row) => (
      <View key={row.patient.id}>
        <PatientLine row={row} onPress={() => onPressPatient(row.patient)} />
        {row.isChild && <Text style={styles.note}>{diagnosticsCartPage.minorAgeTestText}</Text>}
        {row.items.length > 0 && (
          <View role="group" aria-label={row.name} style={styles.items}>
            {row.items.map((item, index) => (
              <ItemLine
                key={String(item.item.id)}
                row={item}
                isFirst={index === 0}
                onPress={() => onPressItem(row.patient, item)}
              />
            ))}
          </View>
        )}
      </View>
    ))}
  </View>
);

/**
 * The line needs nothing of the items, so it can also be drawn from a row without them.
 */
type PatientLineProps = { row: Omit<PatientRow, 'items'>; onPress: () => void };

export function PatientLine({ row, onPress }: PatientLineProps) {
  const { patient, name, details, isChosen, isUnavailable, isChild } = row;
  const Mark = isChosen ? AddPatientCircleIcon : MinusPatientCircleIcon;
  // A chosen patient is shown at full strength, so this is false for them. For a child who is also
  // unavailable both styles are in the list and the later one wins: opacity 0.4, not 0.6.
  const strength = !isChosen && [isChild && styles.faded, isUnavailable && styles.dimmed];
  // Shared by the name and the details, so both fade or turn white together. False entries in a
  // style array are ignored.
  const textStyle = [strength, isChosen && styles.chosenText];
  // The order of the line's styles decides the background. A child who is unavailable gets the
  // unavailable grey, and chosen comes last, so its green wins over both. aria-disabled marks an
  // unavailable patient, but the press handler is passed all the same.
  return (
    <Touchable
      {...generateTestID(`button-patient-${patient.id}`)}
      accessibilityLabel={[name, details].filter(Boolean).join(', ')}
      isChosen={isChosen}
      aria-disabled={isUnavailable}
      onPress={onPress}
      style={[
        styles.line,
        isChild && styles.child,
        isUnavailable && styles.unavailable,
        isChosen && styles.chosen,
      ]}
    >
      <Text style={[styles.name, textStyle]}>{name}</Text>
      <Text style={[styles.details, textStyle]}>{details}</Text>
      <Mark style={[styles.mark, strength, isChosen && styles.chosenMark]} />
    </Touchable>
  );
}

/**
 * The item group and the child's note have the same side margin of 12, which sets both in from the
 * edges of the patient's line.
 */
const styles = StyleSheet.create({
  list: { gap: 10 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.LIGHT_GRAY,
    backgroundColor: colors.WHITE,
  },
  chosen: { borderColor: colors.APP_GREEN, backgroundColor: colors.APP_GREEN },
  unavailable: { backgroundColor: colors.LIGHT_PALE_GREY },
  child: { backgroundColor: colors.BLUE_LIGHT_FLAT },
  name: { ...fonts.IBMPlexSansMedium(15), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  details: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  chosenText: { color: colors.WHITE },
  faded: { opacity: 0.6 },
  dimmed: { opacity: 0.4 },
  mark: { width: 24, height: 24 },
  chosenMark: { tintColor: colors.WHITE },
  note: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 17,
    marginTop: 4,
    marginHorizontal: 12,
    color: colors.TEXT_LIGHT_BLUE,
  },
  items: { marginHorizontal: 12 },
});
