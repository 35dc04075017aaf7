/*
 * Draws a small text link with an arrow and passes taps to the caller. The title is both the
 * visible text and the source of the test id, so the two change together.
 */
import { StyleSheet } from 'react-native';
import { OrangeArrowRightIcon } from '@/components/ui/icons/OrangeArrowRightIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/** Leads to more of what stands above it. */
export const MoreLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable {...generateTestID(title)} onPress={onPress} style={styles.more}>
    <Text style={styles.text}>{title}</Text>
    <OrangeArrowRightIcon style={styles.arrow} resizeMode="contain" />
  </Touchable>
);

/**
 * Aligning to the end keeps the link as narrow as its content, so the empty space beside it does
 * not react to taps.
 */
const styles = StyleSheet.create({
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 6, paddingVertical: 10 },
  text: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
  arrow: { width: 16, height: 16 },
});
