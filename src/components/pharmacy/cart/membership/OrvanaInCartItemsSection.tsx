/*
 * Shows the membership as a row among the cart's items, where its duration can be changed and the
 * membership removed. The cart in the store is the source of truth; a newly picked plan is laid
 * over it only while the change is under way. The duration in months links the two, since it
 * provides the label and finds the matching entry in the list of plans. Without plans the label
 * stands alone, with no menu.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { DeleteIcon } from '@/components/ui/icons/DeleteIcon';
import { DropdownBlueDown } from '@/components/ui/icons/DropdownBlueDown';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { plainRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { useSaving } from '@/helpers/useSaving';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { planLabel, plansOf } from './model';
import { useCartMembership } from './useCartMembership';

/** The membership among the items of the cart. */
export function OrvanaInCartItemsSection({ membershipPlans }: { membershipPlans?: MembershipPlan[] }) {
  const inCart = useSelector(pharmacyCartSelector).cartSubscriptionDetails?.planPurchaseDetails;
  const membership = useCartMembership();
  // Tracks the removal by itself, so the delete button is blocked while its own request runs and
  // not by a change of plan.
  const removal = useSaving();
  /** What the user has chosen, until the cart has answered. */
  const [chosen, setChosen] = useState<MembershipPlan>();
  // The pending choice wins over the cart, so label and menu follow the tap at once. The price
  // further down still comes from the cart and changes when the cart does.
  const months = (chosen ?? inCart)?.durationInMonth ?? undefined;
  const label = planLabel(months);
  const plans = plansOf(membershipPlans);
  // Is -1 when no plan on sale has this duration; the menu then has no key to match, and no option
  // is marked.
  const place = plans.findIndex(({ durationInMonth }) => durationInMonth === months);

  async function choose(plan: MembershipPlan) {
    setChosen(plan);
    await membership.choose(plan);
    // Clears the choice only if it is still the latest. If 3 months is picked and then 6 before
    // the first answer, the end of the first call leaves 6 in place instead of letting the label
    // jump back.
    setChosen((latest) => (latest === plan ? undefined : latest));
  }

  return (
    <View style={styles.row}>
      <OrvanaLogo resizeMode="contain" style={styles.logo} />
      <View style={styles.middle}>
        <Text style={styles.title}>{pharmacyStrings.orvanaMembership}</Text>
        {plans.length ? (
          <PlanMenu plans={plans} place={place} label={label} onChoose={(plan) => void choose(plan)} />
        ) : (
          <Text style={styles.plan}>{label}</Text>
        )}
      </View>
      <View style={styles.end}>
        <Touchable
          {...generateTestID('button-removeOrvana')}
          accessibilityLabel="Remove Orvana Membership from the cart"
          aria-disabled={removal.isBusy}
          disabled={removal.isBusy}
          onPress={() => void removal.run('', membership.remove)}
        >
          <DeleteIcon />
        </Touchable>
        <Text style={styles.price}>{plainRupees(inCart?.currentSellingPrice)}</Text>
      </View>
    </View>
  );
}

type PlanMenuProps = {
  plans: MembershipPlan[];
  /**
   * Index into `plans`, or -1 when none matches.
   */
  place: number;
  label: string;
  onChoose: (plan: MembershipPlan) => void;
};

/**
 * The menu works with string keys, so each plan's index serves as its key: picking key "1" gives
 * back `plans[1]`. The non-null assertion holds because the keys are built from the same array.
 */
const PlanMenu = ({ plans, place, label, onChoose }: PlanMenuProps) => (
  <MaterialMenu
    options={plans.map(({ durationInMonth }, index) => ({
      key: String(index),
      value: planLabel(durationInMonth),
    }))}
    selectedText={String(place)}
    itemTextStyle={styles.option}
    selectedTextStyle={styles.chosen}
    onPress={({ key }) => onChoose(plans[Number(key)]!)}
  >
    <View style={styles.menu}>
      <Text style={styles.plan}>{label}</Text>
      <DropdownBlueDown style={styles.arrow} />
    </View>
  </MaterialMenu>
);

/**
 * `middle` takes the free width, which keeps the delete button and the price at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  logo: { width: 50, height: 30 },
  middle: { flex: 1, alignItems: 'flex-start', gap: 4 },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  menu: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 24 },
  plan: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  arrow: { width: 14, height: 14 },
  option: fonts.IBMPlexSansMedium(14),
  chosen: { color: colors.APP_GREEN },
  end: { alignItems: 'flex-end', gap: 8 },
  price: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
});
