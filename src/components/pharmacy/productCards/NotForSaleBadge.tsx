/*
 * Draws a half-transparent dark red pill that reads NOT FOR SALE; it keeps no state and answers no
 * press. The optional styles reach the outer box, the pill and the text, and the last two are put
 * after the built-in styles, so a caller's value wins.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type NotForSaleBadgeProps = {
  containerStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export const NotForSaleBadge = ({ containerStyle, badgeStyle, textStyle }: NotForSaleBadgeProps) => (
  <View style={containerStyle}>
    <View style={[styles.badge, badgeStyle]}>
      <Text style={[styles.text, textStyle]}>NOT FOR SALE</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: 'rgba(137, 0, 0, 0.5)',
  },
  text: { ...fonts.IBMPlexSansMedium(12), color: colors.WHITE },
});
