/*
 * Holds the spacing, card and text styles that the form page and the code page share.
 */
import { StyleSheet } from 'react-native';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

export const pageStyles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  card: { ...viewStyles.cardViewStyle, gap: 4, padding: 16 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
