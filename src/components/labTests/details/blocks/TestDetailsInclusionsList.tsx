/*
 * Lists tests, each with a head and the observations below it. The presence of `onPressInclusion`
 * selects the mode: with it the tests fold, have arrows and are parted by lines; without it they
 * are all open under plain headings. No state is kept here, so a press only reports the position
 * and the caller passes the new open positions back. The helpers from `./model` read the
 * observations and group them into parents with children.
 */
import { StyleSheet, View } from 'react-native';
import { Down } from '@/components/ui/icons/Down';
import { Up } from '@/components/ui/icons/Up';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { calculateObservationCount } from '@/helpers/labTests/inclusions';
import { generateTestID } from '@/helpers/testId';
import { countText } from '../../cards/model';
import { groupObservations, isConditional, observationsOf, type Inclusion } from './model';

type TestDetailsInclusionsListProps = {
  inclusions: readonly Inclusion[];
  /** The positions of the tests that show what they measure. */
  parameterExpandedArray?: readonly number[];
  /** Opens and closes a test; without it all tests are open. */
  onPressInclusion?: (position: number) => void;
};

/** The tests of an item, each with what it measures. */
export function TestDetailsInclusionsList(props: TestDetailsInclusionsListProps) {
  const { inclusions, parameterExpandedArray = [], onPressInclusion } = props;
  return inclusions.map((inclusion, at) => {
    // Without a handler the array is not consulted at all, as nothing could close a test again.
    const isOpen = !onPressInclusion || parameterExpandedArray.includes(at);
    // The index serves as key, as the open positions are indexes as well. The handler is wrapped
    // only if there is one, because `Head` reads a missing `onPress` as the plain mode. Separators
    // stand between tests: three tests get two.
    return (
      <View key={at} style={styles.inclusion}>
        <Head
          inclusion={inclusion}
          isOpen={isOpen}
          onPress={onPressInclusion && (() => onPressInclusion(at))}
        />
        {isOpen && <Observations inclusion={inclusion} />}
        {onPressInclusion && at < inclusions.length - 1 && <Separator style={styles.separator} />}
      </View>
    );
  });
}

type HeadProps = { inclusion: Inclusion; isOpen: boolean; onPress?: () => void };

function Head({ inclusion, isOpen, onPress }: HeadProps) {
  const count = calculateObservationCount(inclusion.TestObservation);
  // A count of 0 makes this `false`, which renders as nothing, so the line can be placed below
  // without another check.
  const countLine = count > 0 && (
    <Text {...generateTestID('testCount')} style={styles.count}>
      {countText(count)}
    </Text>
  );
  const name = inclusion.inclusionName ?? '';
  // Plain mode: a heading with a dot, and nothing to press.
  if (!onPress)
    return (
      <View>
        <View style={styles.headLine}>
          <Text style={styles.dot}>⬤</Text>
          <Text style={styles.headName}>{name}</Text>
        </View>
        {countLine}
      </View>
    );
  const texts = (
    <View style={styles.texts}>
      <Text style={styles.name}>{name}</Text>
      {countLine}
    </View>
  );
  // A test without observations has nothing to unfold, so it gets no button and no arrow, even in
  // the mode that folds.
  if (!observationsOf(inclusion).length) return texts;
  // The capital letter is needed: JSX takes a lower-case tag for a built-in element, not for a
  // variable.
  const Arrow = isOpen ? Up : Down;
  return (
    <Touchable aria-expanded={isOpen} onPress={onPress} style={styles.row}>
      {texts}
      <Arrow style={styles.arrow} />
    </Touchable>
  );
}

/**
 * Puts each parent in front of its children in one array, so position 0 is the parent and later
 * positions get the deeper indent and the smaller bullet. The star marks an observation measured
 * on a condition and refers to the note that the callers show below the list.
 */
const Observations = ({ inclusion }: { inclusion: Inclusion }) =>
  groupObservations(observationsOf(inclusion)).map(({ observation, children }, at) => (
    <View key={at}>
      {[observation, ...children].map((one, position) => (
        <View key={position} style={[styles.line, position > 0 && styles.child]}>
          <Text style={[styles.bullet, position > 0 && styles.smallBullet]}>⬤</Text>
          <Text {...generateTestID(one.observationName)} style={styles.value}>
            {one.observationName}
            {isConditional(one) && '*'}
          </Text>
        </View>
      ))}
    </View>
  ));

/**
 * `child` comes after `line` in the style array, so its indent of 24 replaces the 8 and is not
 * added to it.
 */
const styles = StyleSheet.create({
  inclusion: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
  name: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  headLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  headName: { ...fonts.IBMPlexSansSemiBold(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  dot: { fontSize: 6, color: colors.TURQUOISE_BLUE },
  count: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
  arrow: { width: 16, height: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 8 },
  child: { paddingLeft: 24 },
  bullet: { fontSize: 5, color: colors.SHERPA_BLUE },
  smallBullet: { fontSize: 3 },
  value: { ...fonts.IBMPlexSansRegular(12), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  separator: { marginTop: 8, marginBottom: 4 },
});
