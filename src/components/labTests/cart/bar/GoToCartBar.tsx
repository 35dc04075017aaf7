import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ArrowUpGreen } from '@/components/ui/icons/ArrowUpGreen';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { GO_TO_CART_HEIGHT } from '@/config/tables/layout';
import { generateTestID } from '@/helpers/testId';
import { countOf } from '@/helpers/text';
import { recommendationText } from './model';

type GoToCartBarProps = {
  cartCount: number;
  /** Room for what the system draws at the bottom edge. */
  bottomInset: number;
  /** The summary stands open above the bar. */
  showCartSummary: boolean;
  /** How many tests the open summary suggests. */
  summaryRecommendationCount: number;
  onPressViewDetail: () => void;
  onPressGoToCart: () => void;
};

/** How much the lab-test cart holds, and the way on. */
export function GoToCartBar(props: GoToCartBarProps) {
  const { cartCount, showCartSummary, summaryRecommendationCount: suggested, bottomInset } = props;
  const { width } = useWindowDimensions();
  const size = { height: GO_TO_CART_HEIGHT + bottomInset, paddingBottom: bottomInset };
  return (
    <View style={[styles.bar, size, showCartSummary && styles.foot]}>
      <View style={styles.left}>
        <Text {...generateTestID('itemCount')} role="status" style={styles.count}>
          {countOf(cartCount, 'item')} added
        </Text>
        {showCartSummary && suggested > 0 ? (
          <Text style={styles.suggested}>{recommendationText(suggested)}</Text>
        ) : (
          <Touchable
            {...generateTestID('button-viewDetails')}
            onPress={props.onPressViewDetail}
            style={styles.details}
          >
            <Text style={styles.link}>View details</Text>
            <ArrowUpGreen style={styles.arrow} />
          </Touchable>
        )}
      </View>
      <Button
        title={diagnostics.goToCart.toUpperCase()}
        onPress={props.onPressGoToCart}
        style={{ width: width / 2.3 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...viewStyles.shadowStyle,
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.WHITE,
  },
  foot: { borderTopWidth: 1, borderTopColor: colors.LIGHT_BORDER_COLOR },
  left: { flexShrink: 1, gap: 2 },
  count: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 18, color: colors.SHERPA_BLUE },
  suggested: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, color: readable.green },
  details: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  link: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: readable.green },
  arrow: { width: 12, height: 12 },
});
