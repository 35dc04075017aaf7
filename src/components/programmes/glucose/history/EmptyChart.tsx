/*
 * Draws the chart's frame for the given days with an icon and a line of text in the middle instead
 * of a curve. Without readings there are no values to take a scale from, so the axis gets fixed
 * ends, 70 and 210. The child function takes no arguments, because flex alone centres the message.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyGraphIcon } from '@/components/ui/icons/EmptyGraphIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { ChartFrame } from './ChartFrame';
import type { Days } from './model';

/** Says that there are no readings on the days that show. */
export const EmptyChart = ({ days }: { days: Days }) => (
  <ChartFrame days={days} low={70} high={210}>
    {() => (
      <View style={styles.message}>
        <EmptyGraphIcon style={styles.icon} />
        <Text style={styles.text}>{texts.emptyRecordingText}</Text>
      </View>
    )}
  </ChartFrame>
);

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  icon: { width: 100, height: 100 },
  text: {
    ...fonts.IBMPlexSansRegular(14),
    fontStyle: 'italic',
    lineHeight: 20,
    textAlign: 'center',
    color: colors.Grey2,
  },
});
