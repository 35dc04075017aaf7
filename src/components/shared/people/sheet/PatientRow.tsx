/*
 * Draws one person of the list as a touchable row, with the name on the left and the details and
 * an optional check mark on the right. The row holds no state: whether it is selected comes from
 * outside, and a tap only reports the patient. Being selected takes precedence over being disabled
 * in the way it looks.
 */
import { StyleSheet, View } from 'react-native';
import { CircleCheckIcon } from '@/components/ui/icons/CircleCheckIcon';
import { CircleUncheckIcon } from '@/components/ui/icons/CircleUncheckIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Patient } from '@/providers/appCommonValues';
import type { PatientRowRecord } from './patientRows';

type PatientRowProps = {
  row: PatientRowRecord;
  /**
   * Governs the icon alone; without it a selected row is still told by its colours.
   */
  hasMark: boolean;
  isSelected: boolean;
  /**
   * Is called with the whole patient, and not at all for a disabled row.
   */
  onSelect: (patient: Patient) => void;
};

export function PatientRow({ row, hasMark, isSelected, onSelect }: PatientRowProps) {
  const { patient, name, details, isDisabled } = row;
  const Mark = isSelected ? CircleCheckIcon : CircleUncheckIcon;
  // A selected row gets white text even if it is disabled, because faded text would be hard to
  // read on the green. When neither applies this is false, which a style list ignores.
  const textStyle = isSelected ? styles.chosenText : isDisabled && styles.faded;
  // The handler checks `isDisabled` itself, as `aria-disabled` only describes the state. In the
  // label empty parts are dropped, so a row without details is read as the name alone, with no
  // comma after it. In the style list `chosen` comes last, so its background replaces the grey
  // one.
  return (
    <Touchable
      {...generateTestID('button-addMember')}
      accessibilityLabel={[name, details].filter(Boolean).join(', ')}
      isChosen={isSelected}
      aria-disabled={isDisabled}
      onPress={() => !isDisabled && onSelect(patient)}
      style={[styles.row, isDisabled && styles.disabled, isSelected && styles.chosen]}
    >
      <Text style={[styles.name, textStyle]}>{name}</Text>
      <View style={styles.details}>
        <Text style={[styles.detail, textStyle]}>{details}</Text>
        {hasMark && <Mark style={styles.mark} />}
      </View>
    </Touchable>
  );
}

/**
 * The height is a minimum and the name may shrink, so a long name wraps and makes the row taller
 * and does not push the details out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  chosen: { backgroundColor: colors.APP_GREEN },
  disabled: { backgroundColor: colors.LIGHT_PALE_GREY },
  name: { ...fonts.IBMPlexSansMedium(15), flexShrink: 1, color: colors.SHERPA_BLUE },
  details: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  detail: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  chosenText: { color: colors.WHITE },
  faded: { opacity: 0.4 },
  mark: { width: 20, height: 20 },
});
