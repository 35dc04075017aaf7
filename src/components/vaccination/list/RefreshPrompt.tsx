/*
 * Shows a line of text with the role of an alert and a button that calls onRefresh. It has no
 * state: the owner decides when it appears and what is loaded again.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';

/** Says that there may be bookings which are not shown. */
export const RefreshPrompt = ({ onRefresh }: { onRefresh: () => void }) => (
  <View style={styles.row}>
    <Text role="alert" style={styles.text}>
      Unable to see your booking? Try refresh!
    </Text>
    <TextButton title=" REFRESH" testID="REFRESH" onPress={onRefresh} />
  </View>
);

/**
 * The button wraps below the text where both do not fit side by side.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
  },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
