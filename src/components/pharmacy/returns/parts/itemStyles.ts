import { StyleSheet } from 'react-native';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

/** How the screens of a return show an item. */
export const itemStyles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    alignItems: 'flex-start',
    gap: 8,
    marginTop: 12,
    marginHorizontal: 20,
    padding: 16,
  },
  name: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
});
