/*
 * Fills the membership strip with the price and length of the plan in the cart, and with two
 * controls, one to change the plan and one to remove it. It keeps no state: both presses go
 * straight to the callbacks of the caller.
 */
import { Text } from '@/components/ui/Text';
import { Touchable } from '@/components/ui/Touchable';
import { CrossGray } from '@/components/ui/icons/CrossGray';
import { diagnosticsOrvana } from '@/config/strings/labTestCart';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { countOf } from '@/helpers/text';
import { MembershipStrip, stripStyles } from './MembershipStrip';

/**
 * The plan may be missing while the list of plans has yet to come; the strip then has no text, but
 * both controls stay.
 */
type PlanInCartProps = { plan?: MembershipPlan; onChange: () => void; onRemove: () => void };

/** The membership plan that is bought with the tests. */
export const PlanInCart = ({ plan, onChange, onRemove }: PlanInCartProps) => (
  <MembershipStrip
    text={plan && `${rupees(plan.currentSellingPrice)} for ${countOf(plan.durationInMonth ?? 0, 'month')}`}
  >
    <Touchable {...generateTestID('button-changePlan')} onPress={onChange}>
      <Text style={stripStyles.action}>{diagnosticsOrvana.changePlan}</Text>
    </Touchable>
    <Touchable
      {...generateTestID('button-removePlan')}
      accessibilityLabel="Remove the membership plan"
      onPress={onRemove}
    >
      <CrossGray style={stripStyles.cross} />
    </Touchable>
  </MembershipStrip>
);
