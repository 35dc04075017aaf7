/*
 * Puts a short message below the cash row, and draws nothing when the text is undefined. The text
 * is also the test ID unless the caller gives another.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type CashMessageProps = { text?: string; testID?: string };

export const CashMessage = ({ text, testID = text }: CashMessageProps) =>
  text && (
    <Text {...generateTestID(testID)} style={styles.text}>
      {text}
    </Text>
  );

const styles = StyleSheet.create({
  text: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 17,
    paddingHorizontal: 12,
    paddingBottom: 12,
    color: colors.SHERPA_BLUE,
  },
});
