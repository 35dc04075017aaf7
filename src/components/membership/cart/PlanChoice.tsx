import { StyleSheet, View } from 'react-native';
import { fetchOrvanaPlans } from '@/components/shared/plans/labTestPlans';
import { FailureCard } from '@/components/ui/FailureCard';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppRoutes } from '@/common/routes';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { useLoad } from '@/helpers/useLoad';
import {
  setAutoOrvanaPlanAdded,
  setDefaultOrvanaPlan,
  setOrvanaPlanSelected,
} from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { PlanRow } from '@/components/shared/plans/PlanRow';

const TITLE = 'Choose your membership plan';

function pick(plan: MembershipPlan) {
  store.dispatch(setDefaultOrvanaPlan(null));
  store.dispatch(setAutoOrvanaPlanAdded(false));
  store.dispatch(setOrvanaPlanSelected(plan));
}

/** Lets the user choose a plan if the cart has none: after a link, or after a reload in the browser. */
export function PlanChoice() {
  const client = useClient();
  const {
    state,
    answer: plans,
    retry,
  } = useLoad('SubscriptionCart_plans', () => fetchOrvanaPlans(client, AppRoutes.SubscriptionCart));

  if (state === 'loading') return <Spinner backgroundColor="transparent" />;
  if (!plans?.length)
    return (
      <View style={styles.failure}>
        <FailureCard text={common.tryAgainLater} onPress={retry} />
      </View>
    );
  return (
    <ScrollView role="radiogroup" aria-label={TITLE} contentContainerStyle={styles.plans}>
      <Text style={styles.text}>{TITLE}</Text>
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
  failure: { flex: 1, justifyContent: 'center' },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
