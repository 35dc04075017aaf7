import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** For users whose payment went wrong, and who have no order to pick. */
export const FailureNote = ({ text }: { text: string }) => <Text style={styles.note}>{text}</Text>;

const styles = StyleSheet.create({
  note: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 19,
    marginTop: 12,
    marginBottom: 4,
    color: colors.SHERPA_BLUE,
  },
});
