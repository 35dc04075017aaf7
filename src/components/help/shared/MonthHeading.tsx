/*
 * Renders a month as a second-level heading, or nothing when there is none, as withMonths leaves
 * it for a record that shares the month before it.
 */
import { StyleSheet } from 'react-native';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';

/** Above what belongs to a month. */
export const MonthHeading = ({ month }: { month?: string }) =>
  month ? (
    <Text role="heading" aria-level={2} style={styles.month}>
      {month}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  month: { ...fonts.IBMPlexSansSemiBold(13), marginTop: 8, marginBottom: 10, color: readable.faded },
});
