/*
 * Lays out a wrapping row with a title and one pressable star icon for each entry of starCount. It
 * holds no state: a press hands that star's number to the parent through onPressRatingStar, and
 * the row itself does not change to show the choice. The same list gives the stars their numbers
 * and, by its length, the total in the accessibility label.
 */
import { StyleSheet, View } from 'react-native';
import { StarEmpty } from '@/components/ui/icons/StarEmpty';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsHomePageOrderCards } from '@/config/strings/labTests';
import { starCount } from '@/config/tables/labTestLists';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';

/**
 * Formatted once when the module loads, so renders share the string.
 */
const title = nameFormater(diagnosticsHomePageOrderCards.ratePhleboAgentCTA, 'title');

/** Asks how the collector did. */
export const OrderCardRatingSection = ({
  onPressRatingStar,
}: {
  /**
   * Gets the entry of starCount, not its index; OrderTestCard adds the order and its feedback.
   */
  onPressRatingStar: (star: number) => void;
}) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.stars}>
      {starCount.map((star) => (
        <Touchable
          key={star}
          {...generateTestID(`button-star${star}`)}
          accessibilityLabel={`${star} of ${starCount.length} stars`}
          onPress={() => onPressRatingStar(star)}
        >
          <StarEmpty style={styles.star} />
        </Touchable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.LIGHT_BLUE_BG,
  },
  title: { ...fonts.IBMPlexSansSemiBold(13), flexShrink: 1, color: colors.SHERPA_BLUE },
  stars: { flexDirection: 'row', gap: 14 },
  star: { width: 24, height: 24 },
});
