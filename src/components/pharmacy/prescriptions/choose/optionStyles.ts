import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/components/ui/theme';

/** Styles of what stands below the title of an option. */
export const optionStyles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, flexShrink: 1, color: colors.SHERPA_BLUE },
  bold: fonts.IBMPlexSansBold(13),
  divider: { height: 1, backgroundColor: 'rgba(2, 71, 91, 0.2)' },
});
