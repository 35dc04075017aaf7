/*
 * Presents a partner plan that the user does not have yet: its benefits, left out if the list is
 * empty, and a collapsible text on how to unlock it. The name is put in sentence form first, so
 * "GOLD+ PLAN" reads "Gold+ plan".
 */
import { StyleSheet } from 'react-native';
import type { PartnerSubscription } from '@/helpers/membership/heldPlans';
import { ExclamationGreen } from '@/components/ui/icons/ExclamationGreen';
import { Text } from '@/components/ui/Text';
import { shownPlanName } from '../model';
import { Bullet } from '../sections/Bullet';
import { Collapsible } from '../sections/Collapsible';
import { sectionText } from '../sections/sectionText';
import { WhatWillYouGet } from '../sections/WhatWillYouGet';

/**
 * The amount is separate from the plan because partnerPage takes it from the plan one step lower,
 * or passes 0 if that has none.
 */
type HigherPlanProps = { plan: PartnerSubscription; unlockAmount: number };

/** A plan that the user can still reach. */
export const HigherPlan = ({ plan, unlockAmount }: HigherPlanProps) => (
  <>
    {plan.benefits.length > 0 && (
      <WhatWillYouGet benefits={plan.benefits} getEllipseBulletPoint={(text) => <Bullet text={text} />} />
    )}
    <Collapsible heading="How To Avail" icon={<ExclamationGreen style={styles.icon} />}>
      <Text style={sectionText.body}>
        {`Complete transactions worth Rs.${unlockAmount} or more on the Velorahub app to unlock ${shownPlanName(plan.name)} membership\u200B`}
      </Text>
    </Collapsible>
  </>
);

const styles = StyleSheet.create({ icon: { width: 20, height: 20 } });
