/*
 * Shows a saved amount in rupees after a given text, or nothing when nothing is saved.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';

type SavingsTextProps = {
  text: string;
  /** What is saved, in rupees. */
  price?: number | null;
  mainViewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function SavingsText({ text, price, mainViewStyle, textStyle }: SavingsTextProps) {
  // The first test catches undefined, null, 0 and NaN, the second a price above the list price.
  // Callers can therefore pass a computed difference without checking it.
  if (!price || price < 0) return null;
  // textStyle comes after the default style and wins where both set the same property.
  return (
    <View style={mainViewStyle}>
      <Text {...generateTestID('price is')} style={[styles.text, textStyle]}>
        {text} {rupees(price)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.APP_GREEN },
});
