/*
 * Draws one button that shows the price and length of the default plan and looks different once
 * the plan is in the cart. It keeps no state: a press only calls onTogglePlans, and the look
 * follows when the parent changes isPlanPreselected.
 */
import { StyleSheet } from 'react-native';
import { MinusOrange } from '@/components/ui/icons/MinusOrange';
import { PlusIconWhite } from '@/components/ui/icons/PlusIconWhite';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

export type PlanToggleProps = {
  /** The price of the plan that is offered with one tap, in rupees. */
  defaultPlanPrice: number;
  defaultPlanMonths: number;
  /** The plan is in the cart. */
  isPlanPreselected: boolean;
  /**
   * Called without a direction for both adding and removing, so the parent must work out which is
   * meant from its own state.
   */
  onTogglePlans: () => void;
};

/** Puts the plan into the cart and takes it out. */
export function PlanToggle(props: PlanToggleProps) {
  const { defaultPlanPrice, defaultPlanMonths, isPlanPreselected: isInCart } = props;
  // Without a price or a length there is no plan to offer, so a 0 in either hides the whole
  // button.
  if (!defaultPlanPrice || !defaultPlanMonths) return null;
  const Icon = isInCart ? PlusIconWhite : MinusOrange;
  const price = `₹${defaultPlanPrice}`;
  // A price of 99 and 3 months read "₹99 for 3 months". The duration is also the test id of the
  // text, so that id changes with the months.
  const duration = `for ${defaultPlanMonths} months`;
  return (
    <Touchable
      {...generateTestID('button-plansCTA')}
      isChosen={isInCart}
      onPress={props.onTogglePlans}
      style={[styles.toggle, isInCart && styles.inCart]}
    >
      <Text {...generateTestID(duration)} style={[styles.text, isInCart && styles.onGreen]}>
        <Text style={styles.price}>{price}</Text> {duration}
      </Text>
      <Icon style={styles.icon} />
    </Touchable>
  );
}

/**
 * The styles for a plan in the cart come later in the style lists, which is why their colours win
 * over the basic ones.
 */
const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
  inCart: { backgroundColor: colors.APP_GREEN },
  text: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  price: { ...fonts.IBMPlexSansBold(13) },
  onGreen: { color: colors.WHITE },
  icon: { width: 16, height: 16 },
});
