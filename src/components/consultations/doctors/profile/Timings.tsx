/*
 * Shows the doctor's hours in two groups, video and hospital visits, with the rows prepared by
 * `timingRows`. A group without rows disappears along with its title, so a doctor who offers one
 * way to consult shows one group.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { timingRows, type TimingRow } from './model';
import { CardHeading } from './Section';

export const Timings = ({ doctor }: { doctor: DoctorRecord }) => (
  <View style={styles.section}>
    <CardHeading text="Timings" />
    <Week title="Video Consult:" rows={timingRows(doctor, 'ONLINE')} />
    <Week title="Hospital Visit:" rows={timingRows(doctor, 'PHYSICAL')} />
  </View>
);

function Week({ title, rows }: { title: string; rows: TimingRow[] }) {
  if (!rows.length) return null;
  // A day with several time spans has its name on the first row. On later rows the name is made
  // transparent rather than removed: it still takes up its space, and `space-between` keeps the
  // time on the right. Without it the time would move to the left edge.
  return (
    <View style={styles.week}>
      <Text role="heading" aria-level={3} style={styles.title}>
        {title}
      </Text>
      {rows.map(({ day, isSameDay, time }, index) => (
        <View key={index} style={styles.row}>
          <Text style={[styles.text, isSameDay && styles.hidden]}>{day}</Text>
          <Text style={styles.text}>{time}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  week: { gap: 6 },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  hidden: { opacity: 0 },
});
