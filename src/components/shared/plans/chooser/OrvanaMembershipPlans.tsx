import { InlinePlans } from './InlinePlans';
import type { OrvanaMembershipPlansProps } from './model';
import { PlansPopup } from './PlansPopup';
import { usePicker } from './usePicker';

/** Offers the plans of the membership: over a page, or as a card within a checkout. */
export function OrvanaMembershipPlans(props: OrvanaMembershipPlansProps) {
  const picker = usePicker(props);
  const View = props.isModal ? PlansPopup : InlinePlans;
  return <View picker={picker} props={props} />;
}
