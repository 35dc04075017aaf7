/*
 * Font, line height and colour shared by the texts of the report, all in one blue; end only moves
 * an element to the right-hand side of a column.
 */
import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/components/ui/theme';

export const texts = StyleSheet.create({
  heading: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  name: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  end: { alignSelf: 'flex-end' },
  plain: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
