/*
 * Shows a partner bank's plan that is in use: unlocked coupons, if there are some, above two tabs
 * for available and consumed benefits. The selected tab is local state and begins at the available
 * ones. A benefit's control hands its use to onPressBenefit, and the parent carries it out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PartnerSubscription } from '@/helpers/membership/heldPlans';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { Text } from '@/components/ui/Text';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { benefitUse, type BenefitUse } from '../benefits/model';
import { controlLabel, countedBenefits } from '../model';
import { BenefitsConsumedTab } from '../sections/BenefitsConsumedTab';
import { CardContent } from '../sections/CardContent';
import { CouponsUnlocked, type UnlockedCoupon } from '../sections/CouponsUnlocked';
import { sectionText } from '../sections/sectionText';
import { BenefitsBlock } from './BenefitsBlock';

/**
 * Serves both as the title of the first tab and as the value that the selected tab is compared
 * with, so the two cannot drift apart.
 */
const AVAILABLE = 'Benefits Available';
const tabs = [{ title: AVAILABLE }, { title: 'Benefits Consumed' }];

type ActivePlanProps = { plan: PartnerSubscription; onPressBenefit: (use: BenefitUse) => void };

export function ActivePlan({ plan, onPressBenefit }: ActivePlanProps) {
  const [tab, setTab] = useState(AVAILABLE);
  const coupons = plan.coupons as UnlockedCoupon[];
  // Leaves out benefits of type 'unlimited'; one without an attribute type is kept. If none
  // remain, the consumed tab stays empty below the tab bar.
  const counted = countedBenefits(plan);
  return (
    <>
      {coupons.length > 0 && <CouponsUnlocked coupons={coupons} />}
      <TabsComponent data={tabs} selectedTab={tab} onChange={setTab} textStyle={sectionText.heading} />
      {tab === AVAILABLE ? (
        <BenefitsBlock>
          {plan.benefits.map((benefit, at) => {
            // Empty for a missing label and for the word "null" in any letter case, and the card
            // then has no control. A label such as "Redeem" becomes "REDEEM".
            const label = controlLabel(benefit.ctaLabel);
            // benefitUse leaves the event name out, so it is added here. Without it
            // partnerBenefitClicked would return before it sends anything.
            const use = { ...benefitUse(benefit), eventName: benefit.benefitCtaAction.webEngageEvent };
            return (
              <View key={benefit._id ?? at} style={styles.card}>
                <CardContent
                  heading={benefit.headerContent}
                  bodyText={benefit.description}
                  icon={benefit.icon}
                  isActivePlan
                />
                {!!label && (
                  <Touchable
                    {...generateTestID(`button-${label}`)}
                    accessibilityLabel={`${label}${ifKnown`, ${benefit.headerContent}`}`}
                    onPress={() => onPressBenefit(use)}
                    style={styles.control}
                  >
                    <Text style={sectionText.action}>{label}</Text>
                  </Touchable>
                )}
              </View>
            );
          })}
        </BenefitsBlock>
      ) : (
        counted.length > 0 && <BenefitsConsumedTab benefitsConsumed={counted} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 10, padding: 16 },
  control: { alignSelf: 'flex-end' },
});
