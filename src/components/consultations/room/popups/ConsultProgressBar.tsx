/*
 * Draws a consultation as a row of four marks joined by lines, ticked up to and including
 * `currentPosition`. Each step draws its mark between two half lines, and neighbouring halves meet
 * to form one line. With enlarged text, the names under the marks give way to a single name below
 * the row. Screen readers get the whole as one progress bar whose value is read as the name of the
 * current step.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { OrderPlacedCheckedIcon } from '@/components/ui/icons/OrderPlacedCheckedIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';

/**
 * The index in this list is the position, so the order matters, and a new step also needs a wider
 * type for `currentPosition`. The names serve as React keys and must differ from each other.
 */
const steps = ['Medical Details', 'Consult in Progress', 'Completed', 'Prescription'] as const;

type ConsultProgressBarProps = {
  currentPosition: 0 | 1 | 2 | 3;
  style?: StyleProp<ViewStyle>;
};

/** How far a consultation has come. */
export function ConsultProgressBar({ currentPosition, style }: ConsultProgressBarProps) {
  // There is room for one name only.
  const isEnlarged = useIsEnlarged();
  // The left half of a step is coloured when `place <= currentPosition`, the right half when
  // `place < currentPosition`, so both halves of a line agree. At position 1, steps 0 and 1 are
  // ticked; the right half of step 0 and the left half of step 1 are coloured, while the line from
  // step 1 to step 2 stays pale. The outermost halves are made transparent rather than left out,
  // because they still take up the width that centres the first and last mark.
  return (
    <View
      accessible
      role="progressbar"
      aria-label="Consultation"
      aria-valuemin={0}
      aria-valuemax={steps.length - 1}
      aria-valuenow={currentPosition}
      aria-valuetext={steps[currentPosition]}
      style={[styles.bar, style]}
    >
      <View style={styles.steps}>
        {steps.map((label, place) => (
          <View key={label} style={styles.step}>
            <View style={styles.marks}>
              <Separator isFinished={place <= currentPosition} isHidden={place === 0} />
              <View style={styles.mark}>
                {place <= currentPosition ? (
                  <OrderPlacedCheckedIcon testID="reachedStep" style={styles.tick} />
                ) : (
                  <View style={styles.bullet} />
                )}
              </View>
              <Separator isFinished={place < currentPosition} isHidden={place === steps.length - 1} />
            </View>
            {!isEnlarged && (
              <Text style={[styles.label, place <= currentPosition && styles.reached]}>{label}</Text>
            )}
          </View>
        ))}
      </View>
      {isEnlarged && (
        <Text style={[styles.label, styles.reached, styles.only]}>{steps[currentPosition]}</Text>
      )}
    </View>
  );
}

/** One half of the line between two steps. */
const Separator = ({ isFinished, isHidden }: { isFinished: boolean; isHidden: boolean }) => (
  <View style={[styles.separator, isFinished && styles.finished, isHidden && styles.hidden]} />
);

/**
 * Shared by the border of open steps and the finished lines, so that the two keep one colour.
 */
const underline = colors.SEARCH_UNDERLINE_COLOR;

const styles = StyleSheet.create({
  bar: { padding: 8, backgroundColor: colors.WHITE },
  steps: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  marks: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  mark: { alignItems: 'center', justifyContent: 'center', width: 16, height: 16 },
  tick: { width: 16, height: 16 },
  bullet: {
    width: 12,
    height: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: underline,
    backgroundColor: colors.WHITE,
  },
  separator: { flex: 1, height: 1, backgroundColor: 'rgba(0, 179, 142, 0.2)' },
  finished: { backgroundColor: underline },
  hidden: { opacity: 0 },
  label: {
    ...fonts.IBMPlexSansMedium(11),
    lineHeight: 14,
    color: colors.TEXT_LIGHT_BLUE,
    textAlign: 'center',
  },
  only: { marginTop: 6 },
  reached: { color: colors.SHERPA_BLUE },
});
