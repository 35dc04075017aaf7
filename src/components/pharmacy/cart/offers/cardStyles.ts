import { StyleSheet } from 'react-native';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

/** Shared by the cards of coupons and health credits. */
export const cardStyles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, padding: 14 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  mark: { width: 20, height: 20, resizeMode: 'contain' },
  texts: { flex: 1, minWidth: 90, gap: 2 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  saving: { ...fonts.IBMPlexSansSemiBold(13), color: colors.APP_GREEN },
  faded: { opacity: 0.5 },
});
