import { StyleSheet, useWindowDimensions, type StyleProp, type TextStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { colors, fonts } from './theme';

type FloatingLabelProps = {
  label: string;
  /** The field holds something, or is about to. */
  raised: boolean;
  color?: string;
  style?: StyleProp<TextStyle>;
};

/** Lies in an empty field, and above what stands in it. */
export function FloatingLabel({ label, raised, color = colors.LIGHT_BLUE, style }: FloatingLabelProps) {
  const { fontScale } = useWindowDimensions();
  const place = { top: raised ? 0 : 12, fontSize: (raised ? 10 : 14) * fontScale };
  return (
    <Text {...generateTestID(label)} pointerEvents="none" style={[styles.label, { color }, place, style]}>
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: { ...fonts.IBMPlexSansRegular(), position: 'absolute', left: 10, opacity: 0.7 },
});
