import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { getDateWithDay } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';

/** Names the day as well as the time above the button that takes them: the calendar may have been scrolled away. */
export const ChosenTime = ({ slot }: { slot: string }) =>
  slot ? (
    <Text {...generateTestID('chosenTime')} style={styles.text}>
      {getDateWithDay(slot)}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  text: {
    ...fonts.IBMPlexSansSemiBold(14),
    marginBottom: 10,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
