/*
 * Draws a round badge whose size and colours can be set, with a single line of text that shrinks
 * if it does not fit.
 */
import { StyleSheet, View, type ColorValue } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type EllipseViewProps = {
  text: string;
  textColor?: ColorValue;
  circleBackgroundColor?: ColorValue;
  /**
   * Colours the border; the radius itself follows from size.
   */
  circleRadiusColor?: ColorValue;
  /** The diameter. */
  size?: number;
  showDottedBorder?: boolean;
};

/** A disc with a short text, as initials. */
export function EllipseView({
  text,
  textColor = colors.WHITE,
  circleBackgroundColor = colors.BUTTON_TEAL_BLUE,
  circleRadiusColor = colors.BUTTON_TEAL_BLUE,
  size = 25,
  showDottedBorder = false,
}: EllipseViewProps) {
  // Half the size as radius makes the square a circle: 39 gives 19.5. The const assertion keeps
  // borderStyle as its two literals, since a plain string would not fit the style's type.
  const disc = {
    width: size,
    height: size,
    borderRadius: size / 2,
    borderStyle: showDottedBorder ? 'dashed' : 'solid',
    borderColor: circleRadiusColor,
    backgroundColor: circleBackgroundColor,
  } as const;
  return (
    <View style={[styles.disc, disc]}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.text, { color: textColor }]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  text: { ...fonts.IBMPlexSansMedium(10), textAlign: 'center' },
});
