import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

export const SectionTitle = ({ title }: { title: string }) => (
  <Text {...generateTestID(title)} role="heading" aria-level={2} style={styles.title}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
