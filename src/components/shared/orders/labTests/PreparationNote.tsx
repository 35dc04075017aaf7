/*
 * Draws one piece of advice beside an information icon; the caller may restyle the row but not the
 * icon or text.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { InfoIconRed } from '@/components/ui/icons/InfoIconRed';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type PreparationNoteProps = { advice: string; style?: StyleProp<ViewStyle> };

/** How to prepare for a test. */
export const PreparationNote = ({ advice, style }: PreparationNoteProps) => (
  <View style={[styles.row, style]}>
    <InfoIconRed style={styles.icon} />
    <Text style={styles.text}>{advice}</Text>
  </View>
);

/**
 * `flex: 1` keeps long advice wrapping beside the icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  icon: { width: 18, height: 18 },
  text: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
});
