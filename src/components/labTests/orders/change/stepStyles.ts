import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/components/ui/theme';

/** Styles that the steps of the sheet share. */
export const stepStyles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: 16 },
  foot: { paddingHorizontal: 16 },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.APP_YELLOW },
});
