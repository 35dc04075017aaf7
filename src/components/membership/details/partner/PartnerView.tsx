/*
 * Puts the membership banner above one of three bodies, chosen by the kind that partnerPage worked
 * out. The tap handler reaches the active plan alone, as the other two bodies offer no benefit to
 * follow.
 */
import { StyleSheet, View } from 'react-native';
import type { BenefitUse } from '../benefits/model';
import type { PartnerPage } from '../model';
import { MembershipBanner } from '../sections/MembershipBanner';
import { ActivePlan } from './ActivePlan';
import { HigherPlan } from './HigherPlan';
import { LockedPlan } from './LockedPlan';

type PartnerViewProps = {
  planName: string;
  isExpired: boolean;
  /**
   * A union told apart by kind: checking it lets the compiler know that unlockAmount is there, or
   * that plan is defined.
   */
  page: PartnerPage;
  onPressBenefit: (use: BenefitUse) => void;
};

/** A plan that comes with an account at the partner bank. */
export const PartnerView = ({ planName, isExpired, page, onPressBenefit }: PartnerViewProps) => (
  <>
    <MembershipBanner membershipType={planName} isExpired={isExpired} />
    <View style={styles.sections}>
      {page.kind === 'upgrade' && <HigherPlan {...page} />}
      {page.kind === 'active' && <ActivePlan plan={page.plan} onPressBenefit={onPressBenefit} />}
      {page.kind === 'inactive' && <LockedPlan plan={page.plan} />}
    </View>
  </>
);

const styles = StyleSheet.create({ sections: { gap: 16, padding: 20 } });
