import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, getTextStyle } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { tileStyles } from '../widgets/tileStyles';

type AppointmentsCardProps = { title: string; count: number; onPress: () => void };

/** How many appointments the user has before them, and the way there. */
export const AppointmentsCard = ({ title, count, onPress }: AppointmentsCardProps) => (
  <Touchable
    {...generateTestID(`button-${title}`)}
    accessibilityLabel={`${title}: ${count}`}
    opacity={0.7}
    onPress={onPress}
    style={[tileStyles.tile, tileStyles.row, styles.card]}
  >
    {count > 0 && (
      <View style={styles.box}>
        <Text style={styles.count}>{count}</Text>
      </View>
    )}
    <Text {...generateTestID(title)} style={styles.title}>
      {title}
    </Text>
    <ArrowRight style={tileStyles.arrow} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: { minHeight: 58, marginTop: 16, marginHorizontal: 16, paddingHorizontal: 10, paddingVertical: 8 },
  title: { ...getTextStyle('SB', 15, colors.LIGHT_BLUE, 1, 20), flex: 1 },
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
