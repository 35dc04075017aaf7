/*
 * Draws a bordered note with a small arrow below it. The arrow is two stacked triangles: one in
 * the border colour and a slightly smaller white one over it, so that only a thin edge of the
 * first stays visible.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

type GovtGuidelinePopupProps = {
  firstText: string;
  /** Follows `firstText` in the same paragraph. */
  secondText?: string;
  firstTextStyle?: StyleProp<TextStyle>;
  /**
   * Laid over the base text style again, so a size or colour given in `firstTextStyle` does not
   * carry on into the second part.
   */
  secondTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** How far from the left edge the arrow stands. */
  pointsAt?: number;
};

/** A note that points down at what it explains. */
export const GovtGuidelinePopupForRxMedicineBilling = (props: GovtGuidelinePopupProps) => (
  <View>
    <View style={[styles.box, props.style]}>
      <Text style={[styles.text, props.firstTextStyle]}>
        {props.firstText}
        <Text style={[styles.text, props.secondTextStyle]}>{props.secondText}</Text>
      </Text>
    </View>
    <View style={[styles.triangle, styles.outline, { marginLeft: props.pointsAt ?? 24 }]}>
      <View style={[styles.triangle, styles.inside]} />
    </View>
  </View>
);

/**
 * With no width or height, the view is nothing but borders. The side borders are transparent,
 * which leaves the top one as a triangle pointing down: side 12 gives 24 wide and 12 high.
 */
const triangle = (side: number, color: string) => ({
  borderTopWidth: side,
  borderLeftWidth: side,
  borderRightWidth: side,
  borderTopColor: color,
});

/**
 * `inside` is placed from within the 12 wide borders of `outline`: left 12 - 11 = 1 centres its 22
 * in the 24, and top 12 - 13 = -1 lifts it over the box's bottom border, which opens the line
 * above the arrow.
 */
const styles = StyleSheet.create({
  box: {
    ...viewStyles.cardViewStyle,
    padding: 10,
    borderWidth: 1,
    borderColor: pharmaColors.govtNormsPopupBorder,
  },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  triangle: { width: 0, height: 0, borderLeftColor: 'transparent', borderRightColor: 'transparent' },
  outline: triangle(12, pharmaColors.govtNormsPopupBorder),
  inside: { ...triangle(11, colors.WHITE), position: 'absolute', top: -13, left: -11 },
});
