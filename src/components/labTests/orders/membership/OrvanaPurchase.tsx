/*
 * Draws a card about the Orvana membership below or beside an order of lab tests. Membership is
 * read from the cart provider and decides which of the passed amounts count. describePlan turns
 * the raw subscription into months, price and end date, and Savings puts the amounts into words.
 * The plan and the savings are independent: either is enough for the card to appear.
 */
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsOrvana } from '@/config/strings/labTestCart';
import { plainRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { describePlan, type BoughtPlan } from './model';
import { Savings } from './Savings';

type OrvanaPurchaseProps = {
  /** The plan that was bought together with the order. */
  subscriptionInfo?: BoughtPlan | null;
  /**
   * Called only by the button that comes with a bought plan.
   */
  onPressBenefits: () => void;
  /** What members saved, in rupees. */
  orvanaSavings: number;
  /** What members earn, in health credits. */
  orvanaCashback: number;
  /** What everybody else saved, in rupees. */
  cartSavings: number;
  /**
   * This style and the next three are applied after the component's own, so they override it where
   * both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
  orvanaLogoIcon?: StyleProp<ImageStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  savingContainerStyle?: StyleProp<TextStyle>;
};

/** What the membership did for an order of lab tests; nothing, if it did nothing. */
export function OrvanaPurchase({ subscriptionInfo, cartSavings, ...props }: OrvanaPurchaseProps) {
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  // Stays null or undefined when no plan was bought, and everything about the plan hangs on that.
  const plan = subscriptionInfo && describePlan(subscriptionInfo);
  // Rounded before it is compared, so 0.4 credits become 0 and do not count as an advantage, while
  // 12.6 become 13.
  const earned = Math.round(props.orvanaCashback);
  // A member with orvanaSavings 40 and cartSavings 90 is told 40; anybody else is told 90.
  const saved = isMember ? props.orvanaSavings : cartSavings;
  // Credits count for members only. The same condition is repeated where earned is passed to
  // Savings, so that others are not told of credits they do not get.
  const hasSavings = saved > 0 || (isMember && earned > 0);
  // From here on at least one of the two is present, so the card is never drawn empty.
  if (!plan && !hasSavings) return null;
  // The logo also appears for a plan whose buyer does not count as a member in the cart. The end
  // date has a condition of its own because a plan can lack one.
  return (
    <View style={[styles.card, props.containerStyle]}>
      {(plan || isMember) && <OrvanaLogo style={[styles.logo, props.orvanaLogoIcon]} resizeMode="contain" />}
      <View style={[styles.column, props.textContainerStyle]}>
        {plan && (
          <Text {...generateTestID('planPurchased')} style={styles.text}>
            {`Congrats! You have successfully purchased the ${plan.months} months (Trial) Orvana Plan for ${plainRupees(plan.price)}`}
          </Text>
        )}
        {hasSavings && (
          <Savings saved={saved} earned={isMember ? earned : 0} style={props.savingContainerStyle} />
        )}
        {plan?.validTill && (
          <Text {...generateTestID('validTill')} style={styles.text}>
            {`Valid till: ${plan.validTill}`}
          </Text>
        )}
        {plan && (
          <TextButton
            title={diagnosticsOrvana.viewAllBenefits}
            testID="viewAllBenefits"
            onPress={props.onPressBenefits}
            style={styles.link}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The column takes the width left beside the logo, so long sentences wrap there.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderLeftWidth: 6,
    borderRadius: 4,
    borderColor: colors.D4_GRAY,
    borderLeftColor: colors.TURQUOISE_LIGHT_BLUE,
  },
  logo: { width: 42, height: 23 },
  column: { flex: 1, gap: 6 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  link: { alignSelf: 'flex-end' },
});
