/*
 * Draws a small label with a star and a fixed text, laid over a corner of whatever contains it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { StarYellowSimple } from '@/components/ui/icons/StarYellowSimple';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';

/**
 * Applied after the tag's own style, so a given `top` or `right` replaces the 0 there; to move it
 * to the left, `right` has to be undone too.
 */
type BestSellerTagProps = {
  /** Places it elsewhere than in the card's top right corner. */
  tagContainerView?: StyleProp<ViewStyle>;
};

export const BestSellerTag = ({ tagContainerView }: BestSellerTagProps) => (
  <View style={[styles.tag, tagContainerView]}>
    <StarYellowSimple style={styles.star} />
    <Text {...generateTestID('bestSellar')} style={styles.text}>
      {diagnostics.bestSeller}
    </Text>
  </View>
);

/**
 * Being absolute, the tag takes no room in the layout and is placed against its direct parent.
 */
const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderTopRightRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: colors.ORANGE_BG,
  },
  star: { width: 10, height: 10 },
  text: { ...fonts.IBMPlexSansSemiBold(10), lineHeight: 14, color: colors.SHERPA_BLUE },
});
