import { SectionHeader } from '@/components/ui/SectionHeader';
import { StyleSheet } from 'react-native';

/** Above what belongs to a month. */
export const MonthHeading = ({ month }: { month?: string }) =>
  month ? <SectionHeader leftText={month} isInside style={styles.month} /> : null;

const styles = StyleSheet.create({
  month: { marginTop: 8, marginBottom: 12 },
});
