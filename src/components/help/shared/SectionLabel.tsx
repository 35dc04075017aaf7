/*
 * Renders a title as a second-level heading with space around it, so that screen readers can tell
 * the parts of a page apart.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** Over a part of a page. */
export const SectionLabel = ({ title }: { title: string }) => (
  <Text role="heading" aria-level={2} style={styles.label}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  label: {
    ...fonts.IBMPlexSansSemiBold(13),
    lineHeight: 18,
    marginTop: 16,
    marginBottom: 8,
    color: colors.TEXT_LIGHT_BLUE,
  },
});
