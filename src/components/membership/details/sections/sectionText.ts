import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/components/ui/theme';

/** The texts of all sections of a membership's page. */
export const sectionText = StyleSheet.create({
  heading: { ...fonts.IBMPlexSansBold(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  body: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  action: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.APP_YELLOW },
  /** Of a plan that has ended. */
  ended: { color: colors.BORDER_BOTTOM_COLOR },
  endedIcon: { opacity: 0.5 },
});
