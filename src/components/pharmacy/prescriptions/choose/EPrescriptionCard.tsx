/*
 * Draws a prescription from a consultation as a card: the name with a control beside it, then the
 * date and patient, then the medicines. Lower parts without data are left out together with their
 * dividers. The control depends on the props alone, and both removing and selecting are reported
 * to the parent, which owns the state.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Maybe } from '@/common/maybe';
import { CheckedIcon } from '@/components/ui/icons/CheckedIcon';
import { CrossYellow } from '@/components/ui/icons/CrossYellow';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { PrescriptionIcon } from '@/components/ui/icons/PrescriptionIcon';
import { UnCheck } from '@/components/ui/icons/UnCheck';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

type EPrescriptionCardProps = {
  doctorName?: Maybe<string>;
  date?: Maybe<string>;
  forPatient?: Maybe<string>;
  /**
   * Either a finished text, shown as it is, or a list whose empty entries are dropped.
   */
  medicines?: Maybe<string | readonly Maybe<string>[]>;
  /**
   * Left out, it has the same effect as 'selection'.
   */
  actionType?: 'removal' | 'selection';
  onRemove?: () => void;
  /** Called with whether the prescription is to be selected. */
  onSelect?: (isSelected: boolean) => void;
  isSelected?: boolean;
  isDisabled?: boolean;
  /**
   * Takes precedence over `isDisabled` and `actionType`: the card then has a plain tick that
   * cannot be pressed.
   */
  showTick?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What a doctor prescribed in a consultation. */
export function EPrescriptionCard(props: EPrescriptionCardProps) {
  const { date, forPatient, medicines } = props;
  // The list ['A', null, 'B'] becomes "A, B". An empty list gives an empty text, which hides the
  // medicines and their divider.
  const names = typeof medicines === 'string' ? medicines : medicines?.filter(Boolean).join(', ');
  // The `!!` before each text matters: an empty string would otherwise be left as a child of a
  // View, and React Native wants strings inside a Text.
  return (
    <View style={[styles.card, props.isDisabled && styles.disabled, props.style]}>
      <View style={styles.row}>
        <PrescriptionIcon />
        <Text style={styles.name}>{nameOf(props)}</Text>
        <Control {...props} />
      </View>
      {!!(date || forPatient) && (
        <View style={[styles.row, styles.indented]}>
          {!!date && (
            <Text numberOfLines={1} style={styles.text}>
              {date}
            </Text>
          )}
          {!!date && !!forPatient && <View style={styles.line} />}
          {!!forPatient && <Text style={styles.text}>{forPatient}</Text>}
        </View>
      )}
      {!!names && (
        <>
          <View style={styles.divider} />
          <Text style={styles.text}>{names}</Text>
        </>
      )}
    </View>
  );
}

/**
 * Uses `||`, so an empty name gets the fallback as well as a missing one. The card and the
 * accessibility labels share it and thus say the same.
 */
const nameOf = ({ doctorName }: EPrescriptionCardProps) => doctorName || common.patient_uploaded_text;

/**
 * The order of the checks is the rule here: tick, then disabled, then cross, then checkbox. A
 * disabled card with `showTick` therefore still has its tick.
 */
function Control(props: EPrescriptionCardProps) {
  const { isSelected = false, actionType } = props;
  const name = nameOf(props);
  if (props.showTick) return <GreenTickIcon style={styles.mark} />;
  if (props.isDisabled) return null;
  if (actionType === 'removal')
    return (
      <Touchable
        {...generateTestID('button-removePrescription')}
        accessibilityLabel={`Remove ${name}`}
        onPress={props.onRemove}
      >
        <CrossYellow style={styles.mark} />
      </Touchable>
    );
  // Reports the opposite of the current state, so a press on a selected card calls `onSelect` with
  // false. The box changes when the parent passes the new `isSelected`.
  const Box = isSelected ? CheckedIcon : UnCheck;
  return (
    <Touchable
      {...generateTestID('button-selectPrescription')}
      role="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={name}
      onPress={() => props.onSelect?.(!isSelected)}
    >
      <Box style={styles.mark} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 12 },
  disabled: { backgroundColor: '#F0F1EC' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  /** As far as the icon before the name is wide. */
  indented: { paddingLeft: 34 },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), flexShrink: 1, lineHeight: 17, color: colors.SHERPA_BLUE },
  line: { width: 1, height: 12, backgroundColor: 'rgba(2, 71, 91, 0.3)' },
  divider: { height: 1, backgroundColor: 'rgba(2, 71, 91, 0.2)' },
  mark: { width: 22, height: 22, resizeMode: 'contain' },
});
