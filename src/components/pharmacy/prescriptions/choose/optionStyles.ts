import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/components/ui/theme';

/** What the ways to a prescription write below their titles. */
export const optionStyles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, flexShrink: 1, color: colors.SHERPA_BLUE },
  bold: fonts.IBMPlexSansBold(13),
  divider: { height: 1, backgroundColor: 'rgba(2, 71, 91, 0.2)' },
});
