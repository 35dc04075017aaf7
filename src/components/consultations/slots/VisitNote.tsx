/*
 * Shows one fixed sentence about paying at the reception; it takes no props and holds no state.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

const NOTE = 'Note: Pay at Reception is available.';

export const VisitNote = () => <Text style={styles.note}>{NOTE}</Text>;

const styles = StyleSheet.create({
  note: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
});
