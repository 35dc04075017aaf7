/*
 * Lists the four steps of an assessment under a heading, each with its number in a ring and a
 * short line between neighbours. The content is fixed and takes no props.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { symptomChecker } from '@/config/strings/symptomChecker';

/**
 * The order gives the numbers, counted from 1. Each text is also the key of its row, so no two may
 * be the same.
 */
const steps = [
  'Tell us your symptoms',
  'Your answers will be carefully analyzed',
  'Review possible causes',
  'Book doctor consult/Book lab tests',
];

/** How the tracker works. */
export const Steps = () => (
  <View>
    <Text role="heading" aria-level={2} style={styles.heading}>
      {symptomChecker.howItWorks}
    </Text>
    {steps.map((step, at) => (
      <View key={step}>
        {at > 0 && <View testID="joiningLine" style={styles.line} />}
        <View style={styles.row}>
          <View style={styles.ring}>
            <Text style={styles.number}>{at + 1}</Text>
          </View>
          <Text style={styles.text}>{step}</Text>
        </View>
      </View>
    ))}
  </View>
);

/**
 * Diameter of the ring, from which two other sizes follow. Half of it, 9, rounds the square into a
 * circle and also indents the joining line to the middle of the ring; changing it here keeps all
 * three in step.
 */
const RING = 18;

const styles = StyleSheet.create({
  heading: { ...fonts.IBMPlexSansSemiBold(17), marginBottom: 16, color: colors.SHERPA_BLUE },
  line: { width: 1, height: 10, marginLeft: RING / 2, backgroundColor: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RING,
    height: RING,
    borderWidth: 1,
    borderRadius: RING / 2,
    borderColor: colors.SHERPA_BLUE,
  },
  number: { ...fonts.IBMPlexSansMedium(10), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
});
