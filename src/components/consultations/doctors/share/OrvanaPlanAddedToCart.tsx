/*
 * Draws a white card with a tick and two lines of text: that the plan is in the cart, and that its
 * discount shows at checkout. It keeps no state and takes only a style, so whoever renders it
 * decides when it appears.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TickIcon } from '@/components/ui/icons/TickIcon';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { orvanaDoctors } from '@/config/strings/membership';

/**
 * The caller's `style` comes last in the array, so it wins over the card's own margins or colours.
 */
export const OrvanaPlanAddedToCart = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <News role="status" style={[styles.card, style]}>
    <TickIcon />
    <View style={styles.texts}>
      <Text style={styles.title}>{orvanaDoctors.orvanaPlanAddedToCart}</Text>
      <Text style={styles.detail}>{orvanaDoctors.discountInfoReflectsOnCheckout}</Text>
    </View>
  </News>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.SEARCH_UNDERLINE_COLOR,
    backgroundColor: colors.WHITE,
  },
  texts: { flex: 1, gap: 2 },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  detail: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
});
