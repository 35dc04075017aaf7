/*
 * Draws the bar with the number of items, a way to the summary and the button to the cart, and
 * above them a line for the membership plan when one has been added. It keeps no state: everything
 * shown comes from the props, and each tap goes back through a callback. While the summary is open
 * and has suggestions, their number takes the place of the "View details" link.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ArrowUpGreen } from '@/components/ui/icons/ArrowUpGreen';
import { CrossGray } from '@/components/ui/icons/CrossGray';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsOrvana } from '@/config/strings/labTestCart';
import { diagnostics } from '@/config/strings/labTests';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { recommendationText } from './model';

type GoToCartBarProps = {
  /**
   * Chooses between the singular and the plural; the number that is shown is `itemCount`.
   */
  cartCount: number;
  /** The number of items in two digits, such as "03". */
  itemCount: string;
  /**
   * Without the inset, which is added here. It must already have room for the plan line when there
   * is one.
   */
  cartHeight: number;
  /** Room for what the system draws at the bottom edge. */
  bottomInset: number;
  /** The summary stands open above the bar. */
  showCartSummary: boolean;
  /** How many tests the open summary suggests. */
  summaryRecommendationCount: number;
  isOrvanaAddedToCart: boolean;
  /**
   * Can be missing although a plan has been added. The line then has no text, but its controls for
   * changing and removing stay.
   */
  selectedPlan?: MembershipPlan;
  onPressViewDetail: () => void;
  onPressGoToCart: () => void;
  onPressCross: () => void;
  onPressChangePlan: () => void;
};

/** What the lab-test cart holds, and the way on. */
export function GoToCartBar(props: GoToCartBarProps) {
  const { cartCount, showCartSummary, summaryRecommendationCount: suggested, bottomInset } = props;
  const { width } = useWindowDimensions();
  // The inset is added to the height and taken off again as padding, so the content keeps its full
  // room: 60 with an inset of 34 makes a bar of 94, with 60 for the content.
  const size = { height: props.cartHeight + bottomInset, paddingBottom: bottomInset };
  // The link gives way only if the summary is open and has suggestions. With the summary open but
  // none to suggest, it stays, and pressing it changes nothing. The button's width follows the
  // window: about 170 at a width of 390.
  return (
    <View style={[styles.bar, size, showCartSummary && styles.foot]}>
      {props.isOrvanaAddedToCart && <PlanLine {...props} />}
      <View style={styles.main}>
        <View style={styles.left}>
          <Text {...generateTestID('itemCount')} role="status" style={styles.count}>
            {props.itemCount} {cartCount === 1 ? diagnostics.itemAdded : diagnostics.itemsAdded}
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
    </View>
  );
}

function PlanLine({ selectedPlan, onPressChangePlan, onPressCross }: GoToCartBarProps) {
  // The text takes all the room between the logo and the controls, even when it is empty, which
  // keeps the controls at the right edge. `ifKnown` is a template tag, so it gets the duration as
  // a value before it becomes text.
  return (
    <>
      <View style={styles.plan}>
        <OrvanaLogo style={styles.logo} />
        <Text numberOfLines={1} style={styles.planText}>
          {selectedPlan &&
            `${rupees(selectedPlan.currentSellingPrice)}${ifKnown` for ${selectedPlan.durationInMonth} months`}`}
        </Text>
        <Touchable {...generateTestID('button-changePlan')} onPress={onPressChangePlan}>
          <Text style={styles.change}>{diagnosticsOrvana.changePlan}</Text>
        </Touchable>
        <Touchable
          {...generateTestID('button-removePlan')}
          accessibilityLabel="Remove the membership plan"
          onPress={onPressCross}
        >
          <CrossGray style={styles.cross} />
        </Touchable>
      </View>
      <Separator />
    </>
  );
}

/**
 * The plan line has a fixed height of 30 and `main` fills what is left, so a change to that 30 has
 * to go together with the bar height for an added plan. `left` may shrink because the button
 * beside it has a set width.
 */
const styles = StyleSheet.create({
  bar: {
    ...viewStyles.shadowStyle,
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: colors.WHITE,
  },
  foot: { borderTopWidth: 1, borderTopColor: colors.LIGHT_BORDER_COLOR },
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
  },
  left: { flexShrink: 1, gap: 2 },
  count: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 18, color: colors.SHERPA_BLUE },
  suggested: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, color: colors.APP_GREEN },
  details: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  link: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.APP_GREEN },
  arrow: { width: 12, height: 12 },
  plan: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 30, paddingHorizontal: 16 },
  logo: { width: 34, height: 18 },
  planText: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  change: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: colors.TANGERINE_YELLOW },
  cross: { width: 14, height: 14 },
});
