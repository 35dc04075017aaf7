/*
 * Renders one fixed paragraph of small text from the shared strings, and takes no props and keeps
 * no state.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';

/** Says who sees what the user uploads here. */
export const PrivacyNote = () => <Text style={styles.note}>{common.doctorConsultPHRText}</Text>;

const styles = StyleSheet.create({
  note: {
    ...fonts.IBMPlexSansRegular(12),
    marginTop: 12,
    marginHorizontal: 20,
    lineHeight: 18,
    color: colors.SHERPA_BLUE,
  },
});
