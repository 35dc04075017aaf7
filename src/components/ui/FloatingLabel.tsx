import { StyleSheet, useWindowDimensions, type StyleProp, type TextStyle } from 'react-native';
import { Text } from './Text';
import { colors, fonts } from './theme';

type FloatingLabelProps = {
  label: string;
  /** Lifts the label above the text: the field holds something, or has the focus. */
  raised: boolean;
  color?: string;
  style?: StyleProp<TextStyle>;
};

/** The label of a field: it lies in the empty field, and above the text in a filled one. */
export function FloatingLabel({ label, raised, color = colors.LIGHT_BLUE, style }: FloatingLabelProps) {
  const { fontScale } = useWindowDimensions();
  const place = { top: raised ? 0 : 12, fontSize: (raised ? 10 : 14) * fontScale };
  return (
    <Text pointerEvents="none" style={[styles.label, { color }, place, style]}>
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: { ...fonts.IBMPlexSansRegular(), position: 'absolute', left: 10, opacity: 0.7 },
});
