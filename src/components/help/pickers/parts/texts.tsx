import { StyleSheet } from 'react-native';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

export const Caption = ({ children }: { children: string }) => (
  <SectionTitleHeader title={children} style={styles.caption} />
);

export const FailureNote = ({ children }: { children: string }) => (
  <Text style={styles.note}>{children}</Text>
);

const styles = StyleSheet.create({
  caption: { marginBottom: 4 },
  note: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 19,
    marginTop: 12,
    marginBottom: 4,
    marginHorizontal: 16,
    color: colors.SHERPA_BLUE,
  },
});
