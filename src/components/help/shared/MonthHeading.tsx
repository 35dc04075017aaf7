import { SectionName } from '@/components/ui/SectionName';
import { StyleSheet } from 'react-native';

/** Above what belongs to a month. */
export const MonthHeading = ({ month }: { month?: string }) =>
  month ? <SectionName leftText={month} isInside style={styles.month} /> : null;

const styles = StyleSheet.create({
  month: { marginTop: 8, marginBottom: 12 },
});
