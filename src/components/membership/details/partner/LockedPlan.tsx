/*
 * Tells the user which first transaction unlocks a partner plan and lists its benefits as
 * inactive. The plan may be undefined, which happens when partnerPage finds neither a higher plan
 * nor a held one under the page's name. The card and headings are drawn even then, with no figure
 * after "Rs" and an empty list of benefits.
 */
import { StyleSheet, View } from 'react-native';
import type { PartnerSubscription } from '@/helpers/membership/heldPlans';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { viewStyles } from '@/components/ui/theme';
import { InactivePlanBenefits } from '../sections/InactivePlanBenefits';
import { sectionText } from '../sections/sectionText';
import { BenefitsBlock } from './BenefitsBlock';

/** A plan whose benefits begin with the first purchase. */
export const LockedPlan = ({ plan }: { plan?: PartnerSubscription }) => (
  <>
    <View style={styles.card}>
      <Text style={sectionText.heading}>Complete your first transaction to unlock your benefits</Text>
      <Text style={sectionText.heading}>How to Unlock</Text>
      <Text style={sectionText.body}>
        {`Make a single transaction worth Rs ${plan?.minTransactionValue ?? ''} or more on Virtual Consultations or Pharmacy Orders`}
      </Text>
    </View>
    <SectionName leftText="Benefits Available" isInside />
    <BenefitsBlock>
      <InactivePlanBenefits benefits={plan?.benefits ?? []} isActivePlan={false} />
    </BenefitsBlock>
  </>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 16 },
});
