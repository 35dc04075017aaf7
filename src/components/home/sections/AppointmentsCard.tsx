/*
 * Shows a home line with the number of appointments in a small box before the title. A count of 0
 * leaves the box out, yet the accessibility label still carries it: the title "Visits" with 0
 * gives "Visits: 0". LinkTile draws the line itself and takes the tap.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, getTextStyle } from '@/components/ui/theme';
import { LinkTile } from './LinkTile';

type AppointmentsCardProps = { title: string; count: number; onPress: () => void };

/** How many appointments the user has before them, and the way there. */
export const AppointmentsCard = ({ title, count, onPress }: AppointmentsCardProps) => (
  <LinkTile title={title} accessibilityLabel={`${title}: ${count}`} onPress={onPress} style={styles.card}>
    {count > 0 && (
      <View style={styles.box}>
        <Text style={styles.count}>{count}</Text>
      </View>
    )}
  </LinkTile>
);

const styles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 8,
    backgroundColor: colors.APP_OFF_BACKGROUND,
  },
  count: getTextStyle('B', 18, colors.LIGHT_BLUE),
});
