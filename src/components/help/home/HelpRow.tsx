/*
 * Draws one tappable line with an optional icon, a title and an arrow. The title also feeds
 * generateTestID, so changing the wording changes what the row is found by.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type HelpRowProps = { icon?: ReactNode; title: string; onPress: () => void; style?: StyleProp<ViewStyle> };

/**
 * The caller's style comes last in the array, so it wins over the row's own. The title takes the
 * free width, which keeps the arrow at the far edge.
 */
export const HelpRow = ({ icon, title, onPress, style }: HelpRowProps) => (
  <Touchable {...generateTestID(title)} onPress={onPress} style={[styles.row, style]}>
    {icon}
    <Text style={styles.title}>{title}</Text>
    <ArrowRight />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, padding: 12 },
  title: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.SHERPA_BLUE },
});
