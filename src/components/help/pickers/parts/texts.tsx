/*
 * Holds two small text pieces for the pickers, a heading and a note, each with its own side
 * margins.
 */
import { StyleSheet } from 'react-native';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

export const Caption = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={2} style={styles.caption}>
    {children}
  </Text>
);

/**
 * Brings side margins of 20 and takes its text as children, whereas the component of the same name
 * in ./FailureNote takes a text prop and has no side margins.
 */
export const FailureNote = ({ children }: { children: string }) => (
  <Text style={styles.note}>{children}</Text>
);

const styles = StyleSheet.create({
  caption: {
    ...fonts.IBMPlexSansSemiBold(13),
    lineHeight: 18,
    marginTop: 16,
    marginBottom: 6,
    marginHorizontal: 20,
    color: readable.faded,
  },
  note: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 19,
    marginTop: 12,
    marginBottom: 4,
    marginHorizontal: 20,
    color: colors.SHERPA_BLUE,
  },
});
