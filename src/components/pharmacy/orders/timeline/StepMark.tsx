/*
 * Draws the left column of a timeline row: a sign for the state of the step and below it a solid
 * line, a dashed line or none. The caller takes all values from lookOf, so nothing is decided here
 * beyond how each one looks. A step that is done is a filled dot, the others are rings, and the
 * current one has an ellipse inside.
 */
import { StyleSheet, View } from 'react-native';
import { TrackingEllipse } from '@/components/ui/icons/TrackingEllipse';
import { colors } from '@/components/ui/theme';
import type { lookOf } from './model';

type StepMarkProps = Pick<ReturnType<typeof lookOf>, 'marker' | 'line' | 'dashes' | 'isFailure'>;

/** The sign of a step, and the line that leads on to the next. */
export const StepMark = ({ marker, line, dashes, isFailure }: StepMarkProps) => (
  <View style={styles.column}>
    {marker === 'dot' ? (
      <View
        {...told('Done')}
        testID="step-done"
        style={[styles.sign, styles.dot, isFailure && styles.failed]}
      />
    ) : (
      <View
        {...told(marker === 'current' ? 'Now' : 'To come')}
        testID={marker === 'current' ? 'step-current' : 'step-planned'}
        style={[styles.sign, styles.ring]}
      >
        {marker === 'current' && <TrackingEllipse style={styles.ellipse} />}
      </View>
    )}
    {line === 'solid' && <View testID="line-solid" style={styles.solid} />}
    {line === 'dashed' && (
      <View testID="line-dashed">
        {Array.from({ length: dashes }, (_, at) => (
          <View key={at} style={styles.dash} />
        ))}
      </View>
    )}
  </View>
);

/**
 * Gives a sign, which has no text of its own, a label for screen readers.
 */
const told = (state: string) => ({ accessible: true, role: 'img', 'aria-label': state }) as const;

const GREEN = colors.CONSULT_SUCCESS_TEXT;

/**
 * A dash takes 7 + 2 + 2 = 11 points, so 7 dashes are 77 high and 10 are 110. The solid line has
 * no such fixed length: it grows with the height of the row, from 63 upwards.
 */
const styles = StyleSheet.create({
  column: { width: 28, alignItems: 'center' },
  sign: { width: 16, height: 16, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  dot: { backgroundColor: GREEN },
  failed: { backgroundColor: colors.INPUT_FAILURE_TEXT },
  ring: { borderWidth: 1.5, borderColor: GREEN },
  ellipse: { width: 8, height: 8 },
  solid: { flexGrow: 1, width: 2, minHeight: 63, backgroundColor: GREEN },
  dash: { width: 1.4, height: 7, marginVertical: 2, backgroundColor: GREEN },
});
