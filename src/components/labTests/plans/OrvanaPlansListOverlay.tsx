/*
 * Offers membership plans in a sheet, together with what the order would cost with the chosen one.
 * `usePlanList` holds the plans and the choice, so pressing a row only moves the mark and the
 * total. The cart changes when the user confirms with the button. Both buttons close the sheet
 * through `onPressClose`, as the sheet itself does.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { PlanRow } from '@/components/shared/plans/PlanRow';
import { Button } from '@/components/ui/Button';
import { HtmlText, lightFace } from '@/components/ui/HtmlText';
import { EmptyCircleIcon } from '@/components/ui/icons/EmptyCircleIcon';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { ScrollView } from '@/components/ui/ScrollView';
import { Sheet } from '@/components/ui/Sheet';
import { Block } from '@/components/ui/shimmer/Block';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { ORVANA_PLAN_VIEWED_SOURCE } from '@/config/tables/labTestWords';
import { DiagnosticOrvanaMembershipAddedToCart } from '@/helpers/analytics/labTests/membership';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { ifKnown } from '@/helpers/text';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { setSelectedOrvanaMembershipPlan } from '@/components/shared/plans/labTestPlans';
import { PlanSavings, type PlanSavingsProps } from './PlanSavings';
import { usePlanList } from './usePlanList';
import { usePlanReader } from './usePlanReader';

/**
 * `planPrice` is left out because the sheet fills it in from the plan that is chosen at the
 * moment.
 */
type OrvanaPlansListOverlayProps = Omit<PlanSavingsProps, 'planPrice'> & {
  /**
   * Serves as the name of the sheet, its heading and the label of the radio group.
   */
  title: string;
  /** The plans that are loaded already. */
  membershipPlans: MembershipPlan[];
  /** HTML. */
  facts: string;
  /** The plan in the cart. */
  planToHighLight?: MembershipPlan;
  /**
   * Has to stop the parent from drawing the sheet, since nothing in here hides it.
   */
  onPressClose: () => void;
  /** The route that opens it. */
  source: string;
};

/**
 * Choosing a plan is reported to analytics only when the sheet was opened from one of these
 * routes. From others the plan still goes into the cart.
 */
const REPORTED: readonly string[] = [AppRoutes.Tests, AppRoutes.TestListing];

/** Lets the user choose a membership plan for the lab-test cart. Draw it only while it is open. */
export function OrvanaPlansListOverlay(props: OrvanaPlansListOverlayProps) {
  const { title, facts, source, onPressClose } = props;
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  const readerOf = usePlanReader();
  // `chosen` may be undefined, and both the total and the confirm button allow for that.
  const { plans, isLoading, chosen, choose } = usePlanList(props);

  // Closes in any case; without a chosen plan the cart stays as it was and nothing is reported.
  function select() {
    onPressClose();
    if (!chosen) return;
    setSelectedOrvanaMembershipPlan(chosen, cart);
    if (REPORTED.includes(source))
      DiagnosticOrvanaMembershipAddedToCart(readerOf(chosen), ORVANA_PLAN_VIEWED_SOURCE.CART_WIDGET);
  }
  // Leaves without putting the chosen plan in the cart. The sheet is closed before navigating, so
  // that it does not stay over the web page.
  function openBenefits() {
    const { CART_WIDGET, CART_PAGE } = ORVANA_PLAN_VIEWED_SOURCE;
    onPressClose();
    navigation.navigate(AppRoutes.CommonWebView, {
      url: AppConfig.Configuration.ORVANA_PHARMA_URL,
      source: 'Diagnostic Cart',
      orvanaEventSource: source === AppRoutes.Tests ? CART_WIDGET : CART_PAGE,
    });
  }

  // With no plan chosen its price counts as 0, so the total is the order alone: an order of 500
  // shows 500, and 699 once a plan of 199 is chosen. The loading block stands below the rows, so
  // plans that are there already can be chosen while others load.
  return (
    <Sheet darkness={0.6} name={title} onClose={onPressClose} animationType="slide" style={styles.sheet}>
      <View style={styles.header}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {title}
        </Text>
        <OrvanaLogo style={styles.logo} />
      </View>
      <PlanSavings {...props} planPrice={chosen?.currentSellingPrice ?? 0} />
      <ScrollView
        role="radiogroup"
        aria-label={title}
        bounces={false}
        style={styles.list}
        contentContainerStyle={styles.plans}
      >
        {plans.map((plan) => (
          <PlanRow
            key={plan.subPlanId}
            plan={plan}
            duration={ifKnown`${plan.durationInMonth} months`}
            isChosen={plan.currentSellingPrice === chosen?.currentSellingPrice}
            OtherMark={EmptyCircleIcon}
            onPress={() => choose(plan)}
          />
        ))}
        {isLoading && <Block height={50} width="100%" />}
      </ScrollView>
      <View style={styles.facts}>
        <HtmlText html={facts} baseStyle={factStyle} />
      </View>
      <View style={styles.buttons}>
        <TextButton title="VIEW ALL BENEFITS" onPress={openBenefits} style={styles.link} />
        <Button title="SELECT PLAN" onPress={select} style={styles.half} />
      </View>
    </Sheet>
  );
}

/**
 * A plain object, as it is handed to `HtmlText` as the base for the markup and not to a view.
 */
const factStyle = { fontFamily: lightFace, fontSize: 11, lineHeight: 16, color: colors.SHERPA_BLUE };

/**
 * The list has a fixed height, so more plans make it scroll and do not push the buttons down. The
 * button row gains 16 on either side: content 328 wide gives a row of 360 and a button of 180, and
 * the margins of 16 leave 148 for the link.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: '95%', gap: 14 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...fonts.IBMPlexSansBold(17), lineHeight: 24, color: colors.SHERPA_BLUE },
  logo: { width: 46, height: 28 },
  list: { height: 200, flexGrow: 0 },
  plans: { gap: 10 },
  facts: { padding: 10, borderRadius: 8, backgroundColor: colors.LIGHT_BLUE_BG },
  // As wide as the sheet with its edges, of which the button takes half.
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -16,
  },
  link: { marginLeft: 16 },
  half: { width: '50%', marginRight: 16 },
});
