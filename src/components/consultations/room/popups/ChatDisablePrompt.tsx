/*
 * Renders a fixed notice with the given limit put into it. It neither counts messages nor decides
 * when to appear; both are up to whoever renders it. A limit of 3 gives "You can send 3 more text
 * messages after the doctor replies".
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** Why the patient cannot write now. It stands above the message field. */
export const ChatDisablePrompt = ({ followChatLimit }: { followChatLimit: number }) => (
  <Text testID="chatDisablePrompt" role="status" style={styles.banner}>
    {`We request you to wait for the doctor’s response to your previous queries, this may take a few hours. You can send ${followChatLimit} more text messages after the doctor replies. If you are required to share medical reports, please use the upload option.`}
  </Text>
);

const styles = StyleSheet.create({
  banner: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 17,
    paddingHorizontal: 20,
    paddingVertical: 10,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.LIGHT_YELLOW,
  },
});
