/*
 * Loads the plans on offer and shows one of four views: a spinner, a failure card with a retry, a
 * note for members, or the list of plans. A tap on a plan goes straight to the Redux store; no
 * callback or local state carries the choice, so other code learns of it from there.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { BankPaymentNote } from '@/components/shared/payment/BankPaymentNote';
import { fetchOrvanaPlans } from '@/components/shared/plans/labTestPlans';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { SectionName } from '@/components/ui/SectionName';
import { AppRoutes } from '@/common/routes';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { goods } from '@/helpers/payments/bankPayments';
import { useLoad } from '@/helpers/useLoad';
import {
  setAutoOrvanaPlanAdded,
  setDefaultOrvanaPlan,
  setOrvanaPlanSelected,
} from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { PlanRow } from '@/components/shared/plans/PlanRow';

/**
 * Serves as the visible heading and as the accessible name of the radio group.
 */
const TITLE = 'Choose your membership plan';

/**
 * Clears the default plan and the mark of an automatic addition before it stores the choice, so
 * that neither remains beside what the user has picked.
 */
function pick(plan: MembershipPlan) {
  store.dispatch(setDefaultOrvanaPlan(null));
  store.dispatch(setAutoOrvanaPlanAdded(false));
  store.dispatch(setOrvanaPlanSelected(plan));
}

/** Lets the user choose a plan if the cart has none: after a link, or after a reload in the browser. */
export function PlanChoice() {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const {
    state,
    answer: plans,
    retry,
  } = useLoad('SubscriptionCart_plans', () => fetchOrvanaPlans(client, AppRoutes.SubscriptionCart));

  // Has to come first: while no answer is there, the next check would take the wait for a failure.
  if (state === 'loading') return <Spinner backgroundColor="transparent" />;
  // An empty list is truthy and passes this check, so having no plans to offer is not treated as a
  // failure.
  if (!plans) return <FailureCard text={common.tryAgainLater} onPress={retry} />;
  if (!plans.length)
    return (
      <BankPaymentNote things={[goods.membership]} style={styles.note}>
        <EmptyState
          title="You are a member already"
          text="Your membership is for the whole family. You can renew it when it is about to end."
          button="VIEW MEMBERSHIP"
          onPress={() => navigation.navigate(AppRoutes.MyMembership)}
        />
      </BankPaymentNote>
    );
  // The rows are drawn as not chosen throughout, because a choice is handed to the store and not
  // kept here.
  return (
    <ScrollView role="radiogroup" aria-label={TITLE} contentContainerStyle={styles.plans}>
      <SectionName leftText={TITLE} isInside />
      {plans.map((plan) => (
        <PlanRow
          key={plan.subPlanId}
          plan={plan}
          isChosen={false}
          OtherMark={RadioButtonUnselectedIcon}
          onPress={() => pick(plan)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  plans: { gap: 12, padding: 20 },
  note: { margin: 16 },
});
