/*
 * Shows a row of stars to choose from and, below it, a face and a word for the number chosen. The
 * number is held by the parent: a press only reports the star through onChoose, and the row fills
 * once the new number comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { Emoticon1 } from '@/components/ui/icons/Emoticon1';
import { Emoticon2 } from '@/components/ui/icons/Emoticon2';
import { Emoticon3 } from '@/components/ui/icons/Emoticon3';
import { Emoticon4 } from '@/components/ui/icons/Emoticon4';
import { Emoticon5 } from '@/components/ui/icons/Emoticon5';
import { StarEmptyGreen } from '@/components/ui/icons/StarEmptyGreen';
import { StarFillGreen } from '@/components/ui/icons/StarFillGreen';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orders } from '@/config/strings/pharmacyOrders';
import { starCount } from '@/config/tables/labTestLists';
import { getReviewTag } from '@/helpers/labTests/ratings';
import { generateTestID } from '@/helpers/testId';

/**
 * The position decides which face belongs to which number of stars, so the order must stay as it
 * is.
 */
const emoticons = [Emoticon1, Emoticon2, Emoticon3, Emoticon4, Emoticon5];

type StarRowProps = { stars: number; onChoose: (stars: number) => void };

/** From one to five stars, and what they mean. */
export function StarRow({ stars, onChoose }: StarRowProps) {
  // Three stars take index 2, the third face. With 0, when nothing is chosen, the index is -1 and
  // gives undefined, which hides the face and its word.
  const Emoticon = emoticons[stars - 1];
  return (
    <View style={styles.rating}>
      <View role="radiogroup" aria-label={orders.ratingDetailHeader} style={styles.stars}>
        {starCount.map((star) => {
          // With three stars chosen, stars 1 to 3 are filled, yet only star 3 is marked as
          // checked, since a radio group has one choice.
          const isFilled = star <= stars;
          // The capital matters: JSX takes a lowercase name for a built-in element.
          const Star = isFilled ? StarFillGreen : StarEmptyGreen;
          return (
            <Touchable
              key={star}
              {...generateTestID(isFilled ? 'button-startFilled' : 'button-starEmpty')}
              accessibilityLabel={`${star} of ${starCount.length} stars`}
              role="radio"
              aria-checked={star === stars}
              onPress={() => onChoose(star)}
            >
              <Star style={styles.star} />
            </Touchable>
          );
        })}
      </View>
      {Emoticon && (
        <View testID="ratingStart" style={styles.meaning}>
          <Emoticon style={styles.emoticon} />
          <Text style={styles.tag}>{getReviewTag(stars)}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rating: { alignItems: 'center', gap: 12 },
  stars: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 18 },
  star: { width: 32, height: 32 },
  meaning: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  emoticon: { width: 24, height: 24 },
  tag: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
});
