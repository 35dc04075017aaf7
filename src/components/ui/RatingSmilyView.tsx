/*
 * Draws a wrapping row of faces as a radio group, one of which may be chosen. The component keeps
 * no choice itself: a press hands the rating to `onStatusChange`, and the selected face appears
 * once the caller passes that rating back as `status`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Good } from './icons/Good';
import { GoodSelected } from './icons/GoodSelected';
import { Great } from './icons/Great';
import { GreatSelected } from './icons/GreatSelected';
import { Okay } from './icons/Okay';
import { OkaySelected } from './icons/OkaySelected';
import { Poor } from './icons/Poor';
import { PoorSelected } from './icons/PoorSelected';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';

/**
 * `as const` keeps each `rating` a literal; without it `Rating` below would widen to `string` and
 * accept any word.
 */
const usualFaces = [
  { rating: 'POOR', Face: Poor, SelectedFace: PoorSelected },
  { rating: 'OKAY', Face: Okay, SelectedFace: OkaySelected },
  { rating: 'GOOD', Face: Good, SelectedFace: GoodSelected },
  { rating: 'GREAT', Face: Great, SelectedFace: GreatSelected },
] as const;

export type Rating = (typeof usualFaces)[number]['rating'];
/**
 * Other sets may bring their own drawings, but only ratings from the usual four. Each may appear
 * once in a set, as it serves as the React key.
 */
export type RatingFace = { rating: Rating; Face: typeof Poor; SelectedFace: typeof Poor };

type RatingSmilyViewProps = {
  /** From the worst to the best. */
  faces?: readonly RatingFace[];
  /**
   * Left out, no face is checked, as no rating equals undefined.
   */
  status?: Rating;
  /**
   * Called on a press of the chosen face too, with the same rating.
   */
  onStatusChange: (rating: Rating) => void;
  style?: StyleProp<ViewStyle>;
};

export function RatingSmilyView({ faces = usualFaces, status, onStatusChange, style }: RatingSmilyViewProps) {
  return (
    <View role="radiogroup" style={[styles.row, style]}>
      {faces.map(({ rating, Face, SelectedFace }) => (
        <Touchable
          key={rating}
          {...generateTestID('button-ratingSmily')}
          accessibilityLabel={rating}
          role="radio"
          aria-checked={rating === status}
          onPress={() => onStatusChange(rating)}
          style={styles.face}
        >
          {rating === status ? <SelectedFace /> : <Face />}
          <Text {...generateTestID('cardName')} accessibilityLabel={rating} style={styles.caption}>
            {rating}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 8,
    marginHorizontal: 28,
  },
  face: { alignItems: 'center' },
  caption: {
    ...fonts.IBMPlexSansSemiBold(12),
    marginTop: 4,
    color: colors.SHERPA_BLUE,
    textAlign: 'center',
  },
});
